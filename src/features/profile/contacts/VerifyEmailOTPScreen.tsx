import { NavigationService, useRouteParams } from '@/core';
import { useIsMounted } from '@/common-ui';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { verifyOTP } from '../profileCases';
import { CodeScreen } from './CodeScreen';
import { goOnWithPhone, reportProof, sendCode } from './proofs';

export default function VerifyEmailOTPScreen() {
  const { email, phone, remainingTime } = useRouteParams<'verifyEmailOTPScreen'>();
  const isMounted = useIsMounted();
  const entry = useCodeEntry({
    remainingTime,
    early: 'sends',
    send: () => sendCode({ email }),
    check: (otp) => verifyOTP({ email, otp }),
    async onRight(nonceEmail) {
      if (!phone) NavigationService.goBack();
      reportProof({ nonceEmail });
      if (phone) await goOnWithPhone(phone, isMounted);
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
