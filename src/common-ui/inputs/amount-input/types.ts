import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import type { TextVariant } from '../../text';
import type { Focusable } from '../field';
import type { Messages } from '../field/FieldMessages';
import type { AnyStatus } from '../field/status';
import type { Leaving } from '../field/types';
import type { Amount } from './amount';

export type AmountInputProps = Omit<TextInputProps, 'value' | 'style' | 'onChangeText' | 'onBlur'> &
  Leaving &
  Messages & {
    /** A decimal text or a number. The number 0 shows as nothing entered. */
    value?: Amount;
    /**
     * Hears the new amount as a decimal text; null when it is cleared. Every caller takes the amount from here.
     */
    onChangeValue: (amount: string | null) => void;
    /** Hears what the field shows, such as "1,234.50", when it is first drawn and at each change. */
    onChangeText?: (shown: string) => void;
    getInputRef?: (field: Focusable | null) => void;
    status?: AnyStatus;
    disabled?: boolean;
    /** False: whole amounts only. */
    forceDecimalDigits?: boolean;
    precision?: number;
    delimiter?: string;
    /** The decimal mark as it is shown. What is reported has a point. */
    separator?: string;
    maxValue?: number;
    minValue?: number;
    currency?: string;
    focus?: boolean;
    variant?: TextVariant;
    /** At the right end: "Max", or a unit. */
    rightlabel?: string;
    onRightLabelPress?: () => void;
    disabledRightLabel?: boolean;
    rightLabelStyle?: StyleProp<TextStyle>;
    leftAmountStyle?: StyleProp<TextStyle>;
    textInputStyle?: StyleProp<TextStyle>;
    overlayStyle?: StyleProp<ViewStyle>;
    style?: StyleProp<ViewStyle>;
  };
