import { NavigationService, useRouteParams } from '@/core';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { verifyOTP } from '../profileCases';
import { CodeScreen } from './CodeScreen';
import { reportProof, sendCode } from './proofs';

export default function VerifyPhoneOTPScreen() {
  const { phone, remainingTime } = useRouteParams<'verifyPhoneOTPScreen'>();
  const entry = useCodeEntry({
    remainingTime,
    early: 'sends',
    send: () => sendCode({ phoneNumber: phone }),
    check: (otp) => verifyOTP({ phoneNumber: phone, otp }),
    onRight(noncePhone) {
      NavigationService.goBack();
      reportProof({ noncePhone });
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
