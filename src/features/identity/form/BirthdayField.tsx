import { DateTimePicker, FormField, IconDatePickerComponent, type Form } from '@/common-ui';
import { translate } from '../texts';

type Born = { birthday: Date | undefined };

export const BirthdayField = <Values extends Born>({ form }: { form: Form<Values> }) => (
  <FormField form={form as object as Form<Born>} name="birthday">
    {({ input }) => (
      <DateTimePicker
        {...input}
        icon={IconDatePickerComponent.DATE_OF_BIRTH}
        label={translate('kyc.generalInformation.dob')}
        placeholder={translate('kyc.generalInformation.plDob')}
        testID="kyc_birthday"
      />
    )}
  </FormField>
);
