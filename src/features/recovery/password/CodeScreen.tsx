import { handOver, NavigationService, useRouteParams } from '@/core';
import { AuthScreen, Text } from '@/common-ui';
import { CodeEntry } from '@/domain/one-time-codes/CodeEntry';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { deliverResetCode, verifyResetCode } from '../resetCases';
import { translate } from '../texts';
import { earnedProof } from './earnedProof';
import { useWay } from './ways';

/** The second step: the code that came by e-mail or as a text message. */
export default function CodeScreen() {
  const { contact, remainingTime } = useRouteParams<'forgotPasswordVerifyCodeScreen'>();
  const { ground, hasLogo, early, countsEarlierCode, askAgain, newPassword } = useWay();
  const entry = useCodeEntry({
    remainingTime,
    isOnColor: ground.isOnColor,
    early,
    countsEarlierCode,
    send: () => askAgain((proof) => deliverResetCode({ ...contact, ...proof })),
    check: (otp) => verifyResetCode({ ...contact, otp }),
    onRight(nonce) {
      const proof = { ...contact, nonce };
      earnedProof.keep(proof);
      handOver('newPassword', proof);
      // The code is spent: back from there leads to the contact.
      NavigationService.replace(newPassword);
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
            <Text variants="bodyLargeBold" color={ground.look.text}>
              {contact.phoneNumber}
            </Text>
          </>
        )
      }
      ground={ground}
      hasLogo={hasLogo}
      testID="verify-code"
    >
      <CodeEntry
        entry={entry}
        testIDs={{ input: 'verify-code_input', resend: 'verify-code_resend_button' }}
      />
    </AuthScreen>
  );
}
