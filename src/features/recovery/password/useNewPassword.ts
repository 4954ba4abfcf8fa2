import { useRef } from 'react';
import { ErrorCodeString, type Outcome, showError } from '@/api';
import { NavigationService, PopupManager, useHandedOver } from '@/core';
import {
  authTells,
  newPasswordProblem,
  refuseOnAuthGround,
  sayUntilSignIn,
  useDisAppear,
  useForm,
} from '@/common-ui';
import { resetPassword } from '../resetCases';
import { translate } from '../texts';

/** What the server has against the password itself. */
function objectionOf(outcome: Outcome<unknown>) {
  if (outcome.kind !== 'refused' || !('statusCode' in outcome.failure)) return undefined;
  const { statusCode, code, message } = outcome.failure;
  const isMeant = [statusCode, code].map(String).includes(ErrorCodeString.PASSWORD_INVALID);
  return isMeant ? message : undefined;
}

/** Sets the new password by the proof of a right code. */
export function useNewPassword() {
  const proof = useHandedOver('newPassword');
  const isAnswerLost = useRef(false);
  useDisAppear(undefined, [resetPassword]);
  const form = useForm({
    initial: { password: '' },
    validate: ({ password }) => ({ password: newPasswordProblem(password) }),
    ...authTells,
    async onSubmit({ password }) {
      const outcome = await resetPassword({ nonce: '', ...proof, password });
      const objection = objectionOf(outcome);
      if (objection) {
        refuseOnAuthGround(form, 'password', objection);
        return;
      }
      if (outcome.kind === 'accepted' && outcome.result === 'SUCCESS') {
        sayUntilSignIn(translate('forgotPassword.resetPassword.done'));
        NavigationService.endAtSignIn();
        return;
      }
      // The proof is good for one use, which may have been the try whose answer was lost.
      if (isAnswerLost.current && outcome.kind === 'refused') {
        NavigationService.endAtSignIn();
        const message = translate('forgotPassword.resetPassword.maybeDone');
        PopupManager.instance?.show({ message });
        return;
      }
      isAnswerLost.current ||= outcome.kind === 'unknown';
      showError(outcome, { useServerMessage: true });
    },
  });
  return form;
}
