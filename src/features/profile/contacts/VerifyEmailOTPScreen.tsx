import { useNavigation } from '@react-navigation/native';
import { NavigationService, useRouteParams } from '@/core';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { verifyOTP } from '../profileCases';
import { CodeScreen } from './CodeScreen';
import { goOnWithPhone, reportProof, sendCode } from './proofs';

export default function VerifyEmailOTPScreen() {
  const { email, phone, remainingTime } = useRouteParams<'verifyEmailOTPScreen'>();
  const navigation = useNavigation();
  const entry = useCodeEntry({
    remainingTime,
    early: 'sends',
    send: () => sendCode({ email }),
    check: (otp) => verifyOTP({ email, otp }),
    async onRight(nonceEmail) {
      if (!phone) NavigationService.goBack();
      reportProof({ nonceEmail });
      if (phone) await goOnWithPhone(phone, navigation.isFocused);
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
