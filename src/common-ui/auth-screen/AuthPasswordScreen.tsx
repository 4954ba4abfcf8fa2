import type { ComponentProps } from 'react';
import { AuthScreen } from '.';
import { type Form, FormField } from '../inputs/form';
import { NewPasswordInput } from '../inputs/password-check-list/NewPasswordInput';
import { AuthFooter } from './AuthFooter';
import { authGround } from './look';

type AuthPasswordScreenProps = Omit<
  ComponentProps<typeof AuthScreen>,
  'children' | 'footer' | 'hasLogo'
> & {
  form: Form<{ password: string }>;
  /** What submits it. */
  button: { text: string; testID: string };
};

/** The step that asks for a new password, on the way to a sign-in. */
export const AuthPasswordScreen = ({
  form,
  button,
  ground = authGround,
  ...screen
}: AuthPasswordScreenProps) => (
  <AuthScreen
    {...screen}
    ground={ground}
    // All that it has to be stands above a small phone's keyboard.
    hasLogo={false}
    footer={<AuthFooter form={form} ground={ground} {...button} />}
  >
    <FormField form={form} name="password">
      {({ input }) => (
        <NewPasswordInput
          {...ground.field(input)}
          autoFocus
          isOnColor={ground.isOnColor}
          testID={`${screen.testID}_text_input_password`}
          testIDs={{ eye: `${screen.testID}_password_check_list_icon_button` }}
        />
      )}
    </FormField>
  </AuthScreen>
);
