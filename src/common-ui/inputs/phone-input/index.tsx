import { useState } from 'react';
import { View } from 'react-native';
import { AppConfig } from '@/core';
import { concatTestID } from '../../helpers/testAttributes';
import { ClearButton } from '../field/ClearButton';
import { FieldLabel } from '../field/FieldLabel';
import { statusOf } from '../field/status';
import { TextInputBase, type NativeField, type TextInputBaseProps } from '../text-input-base';
import { translate } from '../texts';
import { CountryButton } from './CountryButton';
import { CountryPicker } from './CountryPicker';
import { PhoneInputStatusEnum } from './status';
import { usePhoneNumber, type PhoneNumberHandlers } from './usePhoneNumber';

export { CountryPicker } from './CountryPicker';
export { PhoneInputStatusEnum } from './status';

export type PhoneNumberInputProps = Omit<TextInputBaseProps, 'status' | 'onChangeText'> &
  PhoneNumberHandlers & {
    /** The two-letter code of the country that the field starts with. */
    defaultCode?: string;
    /** A `PhoneInputStatusEnum`, or the status that a form gives its fields. */
    status?: string;
    disabled?: boolean;
    label?: string;
    labelColor?: string;
    /** False: the country can't be changed. */
    enablePickCallingCode?: boolean;
    /** Whether `onChangeCountry` also hears of the country that the field starts with. */
    firstUpdateChangeCountry?: boolean;
    getCurrentRef?: (field: NativeField | null) => void;
  };

/** The one field for phone numbers. Its caller holds the number; the field itself, the country. */
export function PhoneNumberInput({
  defaultCode = AppConfig.DEFAULT_ALPHA2CODE,
  value,
  status = PhoneInputStatusEnum.NORMAL,
  disabled = false,
  label,
  labelColor,
  enablePickCallingCode = true,
  firstUpdateChangeCountry = false,
  onChangeText,
  onChangeFormattedText,
  onChangeCountry,
  getCurrentRef,
  getInputRef,
  onFocus,
  onBlur,
  testID = 'phone',
  ...rest
}: PhoneNumberInputProps) {
  const [isFocused, setFocused] = useState(false);
  const phone = usePhoneNumber({
    defaultCode,
    value,
    enablePickCallingCode,
    firstUpdateChangeCountry,
    onChangeText,
    onChangeFormattedText,
    onChangeCountry,
    getField(field) {
      getInputRef?.(field);
      getCurrentRef?.(field);
    },
  });

  const look = statusOf(status, disabled);
  const isLocked = look === 'Readonly' || look === 'Disabled';
  const part = (role: string) => concatTestID(testID, role);

  return (
    <View style={column} testID={testID}>
      {!!label && (
        <FieldLabel
          label={label}
          labelStyle={labelColor && { color: labelColor }}
          testID={testID}
        />
      )}
      <View testID={part('phone_input_container')}>
        <View testID={part('phone_input_box')}>
          <TextInputBase
            keyboardType="number-pad"
            autoComplete="tel-national"
            textContentType="telephoneNumber"
            accessibilityLabel={label || rest.placeholder}
            placeholder={translate('inputs.phoneExample')}
            descriptionFirst
            messageIDOf={(kind) => part(`${kind}_message`)}
            {...rest}
            status={look}
            value={phone.number}
            onChangeText={phone.enter}
            onFocus={(event) => {
              onFocus?.(event);
              setFocused(true);
            }}
            onBlur={() => {
              onBlur?.();
              setFocused(false);
            }}
            getInputRef={phone.attach}
            clearButtonMode="never"
            InputLeftElement={
              <CountryButton
                country={phone.country}
                isGrey={isLocked}
                isLocked={isLocked || !enablePickCallingCode}
                color={rest.themeConfigs?.colors.text}
                onPress={phone.openPicker}
                testID={testID}
              />
            }
            InputRightElement={
              isFocused &&
              !isLocked &&
              !!phone.number && (
                <ClearButton onPress={() => phone.enter('')} testID={part('clear_button')} />
              )
            }
            testID={part('phone_input')}
          />
        </View>
      </View>
      {phone.isPicking && (
        <CountryPicker
          visible
          setVisible={phone.onPickerClosed}
          countrySelected={phone.country}
          setCountrySelected={phone.pick}
          testID={part('country_drawer')}
        />
      )}
    </View>
  );
}

const column = { width: '100%' } as const;
