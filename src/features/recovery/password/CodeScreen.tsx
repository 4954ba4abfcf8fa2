import { useRoute } from '@react-navigation/native';
import { handOver, NavigationService, useRouteParams } from '@/core';
import { AuthScreen, authLook, isColorful, Text } from '@/common-ui';
import { askForCode } from '@/domain/one-time-codes/askForCode';
import { CodeEntry } from '@/domain/one-time-codes/CodeEntry';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { deliverResetCode, verifyResetCode } from '../resetCases';
import { translate } from '../texts';
import { newPasswordAfter } from './ways';

/** The second step: the code that came by e-mail or as a text message. */
export default function CodeScreen() {
  const { contact, remainingTime } = useRouteParams<'forgotPasswordVerifyCodeScreen'>();
  const next = newPasswordAfter[useRoute().name as keyof typeof newPasswordAfter];
  const entry = useCodeEntry({
    remainingTime,
    isOnColor: isColorful,
    send: () => askForCode((proof) => deliverResetCode({ ...contact, ...proof })),
    check: (otp) => verifyResetCode({ ...contact, otp }),
    onRight(nonce) {
      handOver('newPassword', { ...contact, nonce });
      // The code is spent: back from there leads to the contact.
      NavigationService.replace(next);
    },
  });
  return (
    <AuthScreen
      title={translate('verificationCode.enterVerificationCode')}
      description={
        'email' in contact ? (
          translate('verificationCode.enterVerificationCodeSentToYourEmail')
        ) : (
          <>
            {`${translate('verificationCode.enterVerificationCodeSentTo')} `}
            <Text variants="bodyLargeBold" color={authLook.text}>
              {contact.phoneNumber}
            </Text>
          </>
        )
      }
      testID="verify-code"
    >
      <CodeEntry
        entry={entry}
        testIDs={{ input: 'verify-code_input', resend: 'verify-code_resend_button' }}
      />
    </AuthScreen>
  );
}
