import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import type { TextVariant } from '../../text';
import type { Focusable } from '../field';
import type { Messages } from '../field/FieldMessages';
import type { AnyStatus } from '../field/status';
import type { Amount } from './amount';

export type AmountInputProps = Omit<TextInputProps, 'value' | 'style' | 'onChangeText'> &
  Messages & {
    /** A decimal text or a number. The number 0 shows as nothing entered. */
    value?: Amount;
    /** Hears the new amount as a decimal text; null when it is cleared. */
    onChangeValue?: (amount: string | null) => void;
    /** As every field's: hears the new amount as a decimal text, "" when it is cleared. */
    onChangeText?: (amount: string) => void;
    getInputRef?: (field: Focusable | null) => void;
    status?: AnyStatus;
    disabled?: boolean;
    /** False: whole amounts only. */
    forceDecimalDigits?: boolean;
    precision?: number;
    delimiter?: string;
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
