import { useState, type ReactNode } from 'react';
import { AppService } from '@/core';
import { Text } from '../../text';
import { LightTheme } from '../../theme';
import { Touchable } from '../../touchable';
import { AppVectorIcons, type Glyph } from '../../vector-icons';
import type { FieldProps, Focusable } from '../field';
import { statusOf, type AnyStatus } from '../field/status';
import { TextInputBase } from '../text-input-base';
import { finishedAmount, finishedPoints, typedAmount } from './entries';
import { translate } from '../texts';

/** The plain field, for a sheet: that keeps clear of the keyboard by itself. */
export { TextInput as BottomSheetTextInput } from 'react-native';

export const InputVariants = {
  TEXT_INPUT: 'textInput',
  DROPDOWN: 'dropdown',
  TIME_PICKER: 'timePicker',
  DATE_PICKER: 'datePicker',
  PHONE_NUMBER_INPUT: 'phoneNumberInput',
  AMOUNT_INPUT: 'amountInput',
  POINT_INPUT: 'pointInput',
} as const;
export type InputVariant = (typeof InputVariants)[keyof typeof InputVariants];

export type TextInputProps = Omit<FieldProps, 'status' | 'variants' | 'getInputRef'> & {
  variant?: InputVariant;
  status?: AnyStatus;
  getInputRef?: (field: Focusable | null) => void;
  disabled?: boolean;
  secure?: boolean;
  /** Several lines. */
  area?: boolean;
  label?: string;
  isOptional?: boolean;
  moreInfo?: boolean;
  left?: ReactNode;
  /** Stands in place of the clear button. */
  right?: ReactNode;
  /** A press on a field that isn't typed into. */
  onPressCallback?: (value?: string) => void;
  onMaxButtonPress?: () => void;
  allowDecimal?: boolean;
  focus?: boolean;
  /** With `focus`: without waiting for the screen to have arrived. */
  forceFocus?: boolean;
};

const pickers: { [Variant in InputVariant]?: Glyph['name'] } = {
  dropdown: 'menu-down',
  datePicker: 'calendar-month-outline',
  timePicker: 'clock-time-five-outline',
};

/** The same field in the words of older forms: one property names what is typed or chosen in it. */
export function TextInput({
  variant = 'textInput',
  status = 'normal',
  disabled = false,
  secure,
  area,
  label,
  isOptional,
  moreInfo,
  left,
  right,
  onPressCallback,
  onMaxButtonPress,
  allowDecimal = true,
  focus = false,
  forceFocus,
  onClearButtonPress,
  ...rest
}: TextInputProps) {
  const { value, onChangeText, onFocus, onBlur } = rest;
  const [isFocused, setFocused] = useState(false);
  const field: FieldProps = {
    status: statusOf(status, disabled),
    descriptionFirst: true,
    multiline: area,
    ...(area && { style: { height: 84, paddingVertical: 10 } }),
    ...rest,
  };
  const labelled = { label, isShowOptional: isOptional, isShowMoreInfoIcon: moreInfo };

  const glyph = pickers[variant];
  if (glyph)
    return (
      <TextInputBase.Dropdown
        {...labelled}
        {...field}
        getInputRef={rest.getInputRef}
        editable={disabled}
        onPressCallback={() => onPressCallback?.(value)}
        iconRight={(look) => (
          <AppVectorIcons
            {...look}
            {...({ type: 'MaterialCommunityIcons', name: glyph } as Glyph)}
          />
        )}
      />
    );

  function finish(finished: (text?: string) => string) {
    return () => {
      onChangeText?.(finished(value));
      onBlur?.();
    };
  }
  const own: FieldProps = {
    secureTextEntry: secure,
    autoFocus: focus,
    focusAtOnce: forceFocus,
    InputLeftElement: left,
    InputRightElement: right,
    clearButtonMode: right ? 'never' : 'while-editing',
    onClear() {
      onClearButtonPress?.();
      onChangeText?.('');
    },
    ...field,
  };
  if (variant === 'amountInput')
    Object.assign(own, {
      keyboardType: allowDecimal ? 'decimal-pad' : 'phone-pad',
      placeholder: rest.placeholder ?? (allowDecimal ? '0.00' : '0'),
      style: [{ fontSize: fontSizes.h4, fontFamily: styles.h4.fontFamily }, rest.style],
      InputLeftElement: <Currency />,
      onChangeText: (text: string) => onChangeText?.(typedAmount(text)),
      onBlur: finish(finishedAmount),
    });
  if (variant === 'pointInput')
    Object.assign<FieldProps, FieldProps>(own, {
      keyboardType: allowDecimal ? 'decimal-pad' : 'number-pad',
      clearButtonMode: 'never',
      InputRightElement: <MaxButton isFocused={isFocused} onPress={onMaxButtonPress} />,
      onFocus(event) {
        setFocused(true);
        onFocus?.(event);
      },
      onBlur() {
        setFocused(false);
        finish(finishedPoints)();
      },
    });
  return label ? <TextInputBase.WithLabel {...labelled} {...own} /> : <TextInputBase {...own} />;
}

const { colors, fontSizes, styles } = LightTheme;

const Currency = () => (
  <Text variants="h4" color={colors.placeholder} style={{ fontFamily: styles.body1.fontFamily }}>
    {AppService.instance.currency}
  </Text>
);

const MaxButton = ({ isFocused, onPress }: { isFocused: boolean; onPress?: () => void }) => (
  <Touchable onPress={onPress} reach={12}>
    <Text variants="bodyLarge" color={isFocused ? colors.primary : colors.black60}>
      {translate('inputs.max')}
    </Text>
  </Touchable>
);
