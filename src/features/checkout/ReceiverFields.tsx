import { type Form, FormField, PhoneNumberInput, TextInputBase } from '@/common-ui';
import type { Receiver } from './shipping';
import { translate } from './texts';

type ReceiverFieldsProps<Values extends Receiver> = { form: Form<Values>; testID: string };

/** Who takes an order, and under which number to reach them. */
export function ReceiverFields<Values extends Receiver>({
  form: whole,
  testID,
}: ReceiverFieldsProps<Values>) {
  // These fields are the same whatever else the form holds.
  const form = whole as object as Form<Receiver>;
  return (
    <>
      <FormField form={form} name="fullName">
        {({ input }) => (
          <TextInputBase.WithLabel
            {...input}
            label={translate('buyProduct.deliveryInformation.fullName')}
            placeholder={translate('buyProduct.deliveryInformation.placeHolderFullName')}
            autoCapitalize="words"
            autoComplete="name"
            testID={`${testID}_input_fullName`}
          />
        )}
      </FormField>
      <FormField form={form} name="phoneNumber">
        {({ input }) => (
          <PhoneNumberInput
            {...input}
            label={translate('buyProduct.deliveryInformation.phoneNumber')}
            defaultCode={form.get().values.alpha2Code}
            onChangeCountry={({ callingCodes, alpha2Code }) => {
              form.set('callingCodes', callingCodes ?? '');
              form.set('alpha2Code', alpha2Code ?? '');
            }}
            testID={`${testID}_input_phoneNumber`}
          />
        )}
      </FormField>
    </>
  );
}
