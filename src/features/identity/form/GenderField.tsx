import { FormField, type Form } from '@/common-ui';
import { Gender, GenderField as GenderChoice } from '@/domain/profile/GenderField';

type Told = { gender: number };

export const GenderField = <Values extends Told>({ form }: { form: Form<Values> }) => (
  <FormField form={form as object as Form<Told>} name="gender">
    {({ input, set }) => (
      <GenderChoice
        values={Gender}
        value={input.value}
        onChange={set}
        disabled={input.status === 'Disabled'}
        testID="kyc"
      />
    )}
  </FormField>
);
