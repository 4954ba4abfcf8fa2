import { StyleSheet } from 'react-native';
import { scaledSize } from '@/core';
import {
  type Form,
  FormField,
  PhoneNumberInput,
  TextInputBase,
  type TextInputBaseProps,
  typing,
} from '@/common-ui';
import { translate } from '../texts';
import { type Answers, type BuyerField, isPhone, maxLengthOf, nameOf, originOf } from './fields';

const testID = 'user_information_buy_product';

type BuyerInputProps = { form: Form<Answers>; field: BuyerField };

/** The input for one thing that the server wants to know. */
export function BuyerInput({ form, field }: BuyerInputProps) {
  const kind = field.titleIndex ?? '';
  const label = field.label ?? '';
  const words = {
    label,
    placeholder: translate('userInformationBuyTicket.enterField', { fieldName: label }),
  };
  const origin = originOf(field);
  return (
    <FormField form={form} name={nameOf(field)}>
      {({ input }) =>
        isPhone(field) ? (
          <PhoneNumberInput
            {...input}
            {...words}
            defaultCode={form.get().values[origin.alpha2Code]}
            onChangeCountry={({ callingCodes, alpha2Code }) => {
              form.set(origin.callingCodes, callingCodes ?? '');
              form.set(origin.alpha2Code, alpha2Code ?? '');
            }}
            testID={`${testID}_input_phoneNumber`}
          />
        ) : (
          <TextInputBase.WithLabel
            {...helps[kind]}
            {...input}
            {...words}
            maxLength={maxLengthOf(field)}
            testID={`${testID}_${kind}`}
          />
        )
      }
    </FormField>
  );
}

const styles = StyleSheet.create({
  lines: { height: scaledSize.verticalScale(68), paddingVertical: 14 },
});

/** How the device helps with what is typed, by what the field is for. */
const helps: Partial<Record<string, Partial<TextInputBaseProps>>> = {
  FIRST_NAME: typing.givenName,
  LAST_NAME: typing.familyName,
  EMAIL: typing.email,
  ADDRESS: { ...typing.address, multiline: true, style: styles.lines },
  NUMBER: { keyboardType: 'numeric' },
  ALPHA2CODE: { autoCapitalize: 'characters' },
};
