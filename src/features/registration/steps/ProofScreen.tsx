import { useRoute } from '@react-navigation/native';
import { NavigationService, useRouteParams } from '@/core';
import { AuthScreen, authLook, isColorful, Text } from '@/common-ui';
import { CodeEntry } from '@/domain/one-time-codes/CodeEntry';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { newcomer } from '../newcomer';
import { translate } from '../texts';
import { proofs } from './proofs';

/** Where it is changed what was typed, from any of the later steps. */
export const backToContacts = () =>
  NavigationService.navigateWithoutAuthentication('verifyEmailPhoneScreen');

/** Takes the code that proves the e-mail address, and after that the phone's. */
export default function ProofScreen() {
  const { remainingTime } = useRouteParams<'confirmOtpOfEmailScreen'>();
  const route = useRoute().name as keyof typeof proofs;
  const entry = useCodeEntry({ remainingTime, isOnColor: isColorful, ...proofs[route] });
  const { email, phone } = newcomer.get();
  const address =
    route === 'confirmOtpOfEmailScreen' ? email : `${phone.callingCode} ${phone.phoneNumber}`;
  return (
    <AuthScreen
      title={translate('verificationCode.enterVerificationCode')}
      description={
        <>
          {`${translate('verificationCode.enterVerificationCodeSentTo')} `}
          <Text variants="bodyLargeBold" color={authLook.text}>
            {address}
          </Text>
        </>
      }
      onBack={backToContacts}
      testID="confirm-otp"
    >
      <CodeEntry
        entry={entry}
        testIDs={{ input: 'confirm-otp_input', resend: 'verification_code_resend_button' }}
      />
    </AuthScreen>
  );
}
