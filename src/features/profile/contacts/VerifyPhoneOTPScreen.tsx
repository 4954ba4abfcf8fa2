import { NavigationService, useRouteParams } from '@/core';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { verifyOTP } from '../profileCases';
import { CodeScreen } from './CodeScreen';
import { reportProof, sendCode } from './proofs';

export default function VerifyPhoneOTPScreen() {
  const { phone, remainingTime } = useRouteParams<'verifyPhoneOTPScreen'>();
  const entry = useCodeEntry({
    remainingTime,
    send: () => sendCode({ phoneNumber: phone }),
    async check(otp) {
      const outcome = await verifyOTP({ phoneNumber: phone, otp });
      if (outcome.kind !== 'accepted') return outcome;
      NavigationService.goBack();
      reportProof({ noncePhone: outcome.result });
      return outcome;
    },
  });
  return (
    <CodeScreen
      title="otpVerification.phoneVerification"
      description="otpVerification.enterPhoneCode"
      address={phone}
      entry={entry}
      testID="VerifyPhoneOTPScreen"
    />
  );
}
