import { NavigationService } from '@/core';
import {
  AuthFooter,
  AuthScreen,
  authTells,
  FormField,
  isColorful,
  NewPasswordInput,
  newPasswordProblem,
  onAuthGround,
  useForm,
} from '@/common-ui';
import { newcomer } from '../newcomer';
import { translate } from '../texts';
import { backToContacts } from './ProofScreen';

/** Both addresses are proved: the password comes next. It is sent with the last step. */
export default function PasswordScreen() {
  const form = useForm({
    initial: { password: newcomer.get().password },
    validate: ({ password }) => ({ password: newPasswordProblem(password) }),
    ...authTells,
    onSubmit({ password }) {
      newcomer.tell({ password });
      NavigationService.navigateWithoutAuthentication('setPinScreen');
    },
  });
  return (
    <AuthScreen
      title={translate('registration.titleSetYourPassword')}
      description={translate('registration.subTitleSetYourPassword')}
      onBack={backToContacts}
      testID="set_your_password"
      footer={
        <AuthFooter
          form={form}
          text={translate('registration.buttonSetYourPassword')}
          testID="btn-set-password"
        />
      }
    >
      <FormField form={form} name="password">
        {({ input }) => (
          <NewPasswordInput
            {...onAuthGround(input)}
            autoFocus
            isOnColor={isColorful}
            testID="set_your_password_text_input_password"
            testIDs={{ eye: 'set_your_password_password_check_list_icon_button' }}
          />
        )}
      </FormField>
    </AuthScreen>
  );
}
