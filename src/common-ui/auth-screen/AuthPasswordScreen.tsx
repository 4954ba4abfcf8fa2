import type { ComponentProps } from 'react';
import { AuthScreen } from '.';
import { type Form, FormField } from '../inputs/form';
import { NewPasswordInput } from '../inputs/password-check-list/NewPasswordInput';
import { AuthFooter } from './AuthFooter';
import { authGround } from './look';

type AuthPasswordScreenProps = Omit<ComponentProps<typeof AuthScreen>, 'children' | 'footer'> & {
  form: Form<{ password: string }>;
  /** What submits it. */
  button: { text: string; testID: string };
  placeholder?: string;
  /** Of the password, above what it has to be. */
  explanation?: readonly string[];
};

/** The step that asks for a new password, on the way to a sign-in. */
export const AuthPasswordScreen = ({
  form,
  button,
  placeholder,
  explanation,
  ground = authGround,
  ...screen
}: AuthPasswordScreenProps) => (
  <AuthScreen
    {...screen}
    ground={ground}
    footer={<AuthFooter form={form} ground={ground} {...button} />}
  >
    <FormField form={form} name="password">
      {({ input }) => (
        <NewPasswordInput
          {...ground.field(input)}
          placeholder={placeholder}
          explanation={explanation}
          autoFocus
          isOnColor={ground.isOnColor}
          testID={`${screen.testID}_text_input_password`}
          testIDs={{
            eye: `${screen.testID}_password_check_list_icon_button`,
            demands: `${screen.testID}_sub_title`,
          }}
        />
      )}
    </FormField>
  </AuthScreen>
);
