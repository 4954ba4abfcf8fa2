import { useRef } from 'react';
import { ErrorCodeString, getInlineMessage, type Outcome, showError } from '@/api';
import { NavigationService, PopupManager, useHandedOver } from '@/core';
import { sayUntilSignIn, useDisAppear, useForm } from '@/common-ui';
import { reasonOf } from '@/features/sign-in/offers';
import { resetPassword } from '../resetCases';
import { translate } from '../texts';
import { earnedProof } from './earnedProof';
import { useWay } from './ways';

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
  const { ground, problemOf, saysAtField } = useWay();
  const form = useForm({
    initial: { password: '' },
    validate: ({ password }) => ({ password: problemOf(password) }),
    ...ground.tells,
    async onSubmit({ password }) {
      const outcome = await resetPassword({ nonce: '', ...proof, password });
      const objection = objectionOf(outcome);
      if (objection) {
        ground.refuse(form, 'password', objection);
        return;
      }
      // It is good for one use, which this may have been.
      if (outcome.kind !== 'notSent') earnedProof.forget();
      if (outcome.kind === 'accepted' && outcome.result === 'SUCCESS') {
        sayUntilSignIn(translate('forgotPassword.resetPassword.done'));
        NavigationService.endAtSignIn();
        return;
      }
      // That use may have been the try whose answer was lost.
      if (isAnswerLost.current && outcome.kind === 'refused') {
        NavigationService.endAtSignIn();
        const message = translate('forgotPassword.resetPassword.maybeDone');
        PopupManager.instance?.show({ message });
        return;
      }
      if (outcome.kind === 'refused' && saysAtField) {
        ground.refuse(form, 'password', reasonOf(outcome, getInlineMessage('standard007')));
        return;
      }
      isAnswerLost.current ||= outcome.kind === 'unknown';
      showError(outcome, { useServerMessage: true });
    },
  });
  return form;
}
