import { FormField, type Form } from '@/common-ui';
import { GenderField as Field } from '@/domain/profile/GenderField';
import { Gender } from './gender';

type Told = { gender: number };

export const GenderField = <Values extends Told>({ form }: { form: Form<Values> }) => (
  <FormField form={form as object as Form<Told>} name="gender">
    {({ input, set }) => (
      <Field
        values={Gender}
        value={input.value}
        onChange={set}
        disabled={input.status === 'Disabled'}
        testID="kyc_gender"
      />
    )}
  </FormField>
);
