import { showError } from '@/api';
import { NavigationService, useHandedOver } from '@/core';
import {
  AuthFooter,
  AuthScreen,
  authTells,
  FormField,
  isColorful,
  NewPasswordInput,
  newPasswordProblem,
  onAuthGround,
  toastSuccess,
  useForm,
} from '@/common-ui';
import { resetPassword } from '../resetCases';
import { translate } from '../texts';

/** The last step: the new password, set by the proof of a right code. */
export default function NewPasswordScreen() {
  const proof = useHandedOver('newPassword');
  const form = useForm({
    initial: { password: '' },
    validate: ({ password }) => ({ password: newPasswordProblem(password) }),
    ...authTells,
    async onSubmit({ password }) {
      const outcome = await resetPassword({ nonce: '', ...proof, password });
      const isSet = outcome.kind === 'accepted' && outcome.result === 'SUCCESS';
      if (!isSet) return showError(outcome, { useServerMessage: true });
      toastSuccess(translate('forgotPassword.resetPassword.done'));
      NavigationService.navigateWithoutAuthentication('signInScreen');
    },
  });
  return (
    <AuthScreen
      title={translate('forgotPassword.resetPassword.title')}
      description={translate('forgotPassword.resetPassword.content')}
      testID="reset-password"
      // All that it has to be stands above a small phone's keyboard.
      hasLogo={false}
      footer={
        <AuthFooter
          form={form}
          text={translate('forgotPassword.resetPassword.title')}
          testID="btn-reset-password"
        />
      }
    >
      <FormField form={form} name="password">
        {({ input }) => (
          <NewPasswordInput
            {...onAuthGround(input)}
            autoFocus
            isOnColor={isColorful}
            testID="reset-password_text_input_password"
            testIDs={{ eye: 'reset-password_password_check_list_icon_button' }}
          />
        )}
      </FormField>
    </AuthScreen>
  );
}
