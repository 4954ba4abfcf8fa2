import { useState } from 'react';
import { isValidEmail } from '../../helpers/texts';
import { Box } from '../../box';
import { Button } from '../../button';
import { PasswordCheckList, ShowPasswordButton } from '../password-check-list';
import { TextInputBase, typing } from '../text-input-base';
import { FormField, useForm, useFormState } from '.';

export default { title: 'Inputs/Form' };

export function SignIn() {
  const [isHidden, setHidden] = useState(true);
  const form = useForm({
    initial: { email: '', password: '' },
    validate: ({ email, password }) => ({
      email: !isValidEmail(email) && 'Please enter your email, such as ann@example.com.',
      password: !password && 'Please enter your password.',
    }),
    onSubmit: () => new Promise((resolve) => setTimeout(resolve, 1500)),
  });
  const isSubmitting = useFormState(form, (state) => state.isSubmitting);
  return (
    <Box gap={16}>
      <FormField form={form} name="email">
        {({ input }) => (
          <TextInputBase {...typing.email} placeholder="Email" testID="email" {...input} />
        )}
      </FormField>
      <FormField form={form} name="password">
        {({ input }) => (
          <PasswordCheckList
            placeholder="Password"
            testID="password"
            secure={isHidden}
            right={<ShowPasswordButton secure={isHidden} onPress={() => setHidden(!isHidden)} />}
            {...input}
          />
        )}
      </FormField>
      <Button text="Sign In" loading={isSubmitting} onPress={form.submit} />
    </Box>
  );
}
