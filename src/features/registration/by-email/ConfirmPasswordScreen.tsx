import { useState } from 'react';
import { translate as translateCommon, useRouteParams } from '@/core';
import {
  AuthFooter,
  authLook,
  AuthScreen,
  authTells,
  firstFailure,
  FormField,
  onAuthGround,
  PasswordCheckList,
  ShowPasswordButton,
  useForm,
} from '@/common-ui';
import { newcomer } from '../newcomer';
import { translate } from '../texts';
import { flows } from './flows';

/** The new password once more, so that no slip of a finger locks anybody out. */
export default function ConfirmPasswordScreen() {
  const { type = 'REGISTRATION' } = useRouteParams<'confirmPasswordScreen'>();
  const [secure, setSecure] = useState(true);
  const form = useForm({
    initial: { password: '' },
    validate: ({ password }) => ({
      password: firstFailure({
        value: password,
        rules: ['notEmpty', 'matchValueCaseNewPassword'],
        matchValue: newcomer.get().password,
      }),
    }),
    ...authTells,
    onSubmit: flows[type].finish,
  });
  return (
    <AuthScreen
      title={translate('password.confirmPassword')}
      description={translate('password.remind')}
      testID="confirm_password"
      footer={
        <AuthFooter form={form} text={translateCommon('next')} testID="btn-confirm-password" />
      }
    >
      <FormField form={form} name="password">
        {({ input }) => (
          <PasswordCheckList
            {...onAuthGround(input)}
            autoFocus
            autoComplete="new-password"
            placeholder={translate('password.plPassword')}
            secure={secure}
            right={
              <ShowPasswordButton
                secure={secure}
                color={authLook.quiet}
                onPress={() => setSecure(!secure)}
                testID="confirm_password_eye"
              />
            }
            testID="confirm_password_input"
          />
        )}
      </FormField>
    </AuthScreen>
  );
}
