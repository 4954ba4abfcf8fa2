import {
  ErrorCodeString,
  getInlineMessage,
  sessionsEnded,
  showError,
  statusCodeOf,
  withHandleSessionTimeOut,
} from '@/api';
import { AppConfig, memberId, NavigationService, sessionId } from '@/core';
import {
  newPasswordProblem,
  sayUntilSignIn,
  toastSuccess,
  useDisAppear,
  useForm,
  useWhenInFront,
} from '@/common-ui';
import { changePasswordCase, keepSignedIn } from '@/features/sign-in/offers';
import { sayUnconfirmed } from '../sayUnconfirmed';
import { type TextKey, translate } from '../texts';

const missing = (name: TextKey) =>
  getInlineMessage('standard001', { fieldName: translate(name).toLowerCase() });

function problemOfNew(password: string, current: string) {
  if (!password) return missing('changePassword.newPassword');
  return newPasswordProblem(password) || (password === current && getInlineMessage('standard061'));
}

/** The new password holds, and the server gave nothing to go on with. */
async function signInAnew() {
  await withHandleSessionTimeOut();
  sayUntilSignIn(translate('changePassword.signInAnew'));
  NavigationService.navigate('securityScreen');
}

/** A new password in the old one's place. The member stays signed in. */
export function useChangePassword() {
  const whenInFront = useWhenInFront();
  useDisAppear(undefined, [changePasswordCase]);
  const form = useForm({
    initial: { currentPassword: '', newPassword: '' },
    validate: ({ currentPassword, newPassword }) => ({
      currentPassword: !currentPassword && missing('changePassword.currentPassword'),
      newPassword: problemOfNew(newPassword, currentPassword),
    }),
    async onSubmit({ currentPassword, newPassword }): Promise<void> {
      const outcome = await changePasswordCase({
        idUser: memberId(),
        sessionID: sessionId(),
        oldPassword: currentPassword,
        newPassword,
        keyStore: AppConfig.SERVER_KEYSTORE,
      });
      if (statusCodeOf(outcome) === ErrorCodeString.OLD_PASSWORD_NOT_MATCH)
        return form.refuse('currentPassword', getInlineMessage('standard032'));
      if (outcome.kind === 'unknown') return sayUnconfirmed('changePassword');
      if (outcome.kind !== 'accepted') return showError(outcome);
      const { accessToken, refreshToken } = outcome.result.result?.[0] ?? {};
      const session = sessionsEnded();
      await keepSignedIn({ token: accessToken, refreshToken });
      if (session !== sessionsEnded()) return;
      if (!accessToken) return signInAnew();
      toastSuccess(getInlineMessage('urm004'));
      whenInFront(() => NavigationService.navigate('securityScreen'));
    },
  });
  return form;
}
