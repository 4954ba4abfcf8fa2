import { NavigationService, useRouteParams } from '@/core';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { verifyOTP } from '../profileCases';
import { CodeScreen } from './CodeScreen';
import { goOnWithPhone, reportProof, sendCode } from './proofs';

export default function VerifyEmailOTPScreen() {
  const { email, phone, remainingTime } = useRouteParams<'verifyEmailOTPScreen'>();
  const entry = useCodeEntry({
    remainingTime,
    send: () => sendCode({ email }),
    async check(otp) {
      const outcome = await verifyOTP({ email, otp });
      if (outcome.kind !== 'accepted') return outcome;
      if (!phone) NavigationService.goBack();
      reportProof({ nonceEmail: outcome.result });
      if (phone) await goOnWithPhone(phone);
      return outcome;
    },
  });
  return (
    <CodeScreen
      title="otpVerification.emailVerification"
      description="otpVerification.enterEmailCode"
      address={email}
      entry={entry}
      testID="VerifyEmailOTPScreen"
    />
  );
}
