import { useState } from 'react';
import { NavigationService, useRouteParams } from '@/core';
import { AuthScreen, isColorful } from '@/common-ui';
import { codeAsked } from '@/domain/one-time-codes/askForCode';
import { CodeEntry } from '@/domain/one-time-codes/CodeEntry';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { sendOtpToEmailCase, verifyEmailByOtpCase } from '@/features/sign-in/offers';
import { steadyNow } from '@/platform/clock';
import { translate } from '../texts';
import { emailProof } from './emailProof';
import { nameOf } from './flows';

/** In seconds. */
const untilNextCode = 120;

/** Nothing where a code is still to be sent. */
function timeLeft() {
  const { nextCodeAt } = emailProof.get();
  return nextCodeAt && Math.max(0, Math.round((nextCodeAt - steadyNow()) / 1_000));
}

/** Takes the short code that proves the e-mail address. */
export default function CodeScreen() {
  const { type = 'REGISTRATION' } = useRouteParams<'enterOtpScreen'>();
  const { email } = emailProof.get();
  const [remainingTime] = useState(timeLeft);
  const entry = useCodeEntry({
    length: 4,
    remainingTime,
    isOnColor: isColorful,
    early: 'waits',
    async send() {
      const outcome = await sendOtpToEmailCase({ email, name: nameOf(email) });
      const asked = codeAsked(outcome, untilNextCode);
      if (asked.kind === 'sent') emailProof.expectCode(asked.remainingTime);
      return asked;
    },
    check: (otpCode) => verifyEmailByOtpCase({ email, otpCode }),
    onRight() {
      emailProof.prove();
      NavigationService.replace('setPasswordScreen', { type });
    },
  });
  return (
    <AuthScreen
      title={translate('enterOtp.title')}
      description={translate('enterOtp.subTitle')}
      testID="enter-otp"
    >
      <CodeEntry
        entry={entry}
        waiting={{
          text: translate('enterOtp.resendIn'),
          unit: ` ${translate('enterOtp.second')}`,
        }}
        testIDs={{ input: 'enter-otp_input', resend: 'enter-otp_resend_button' }}
      />
    </AuthScreen>
  );
}
