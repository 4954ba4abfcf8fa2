import { showError } from '@/api';
import { NavigationService, useRouteParams } from '@/core';
import { AuthScreen, authLook, isColorful, sayUntilSignIn, Text, useDisAppear } from '@/common-ui';
import { codeAsked } from '@/domain/one-time-codes/askForCode';
import { CodeEntry } from '@/domain/one-time-codes/CodeEntry';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import {
  doVerifyCase,
  recoverEmailByPhoneCase,
  sendMessageForAccountCase,
} from '@/features/sign-in/offers';
import { translate } from '../texts';

/** The address is never shown here: it is sent to the phone that has proved to be the member's. */
async function sendEmail(phone: string, otpCode: string) {
  const outcome = await recoverEmailByPhoneCase({ phone, otpCode });
  showError(outcome, { useServerMessage: true });
  if (outcome.kind === 'accepted' && outcome.result)
    sayUntilSignIn(translate('verifyPhone.success'));
  NavigationService.endAtSignIn();
}

export default function CodeScreen() {
  const { phone, remainingTime } = useRouteParams<'confirmOtpForgotScreen'>();
  useDisAppear(undefined, [recoverEmailByPhoneCase]);
  const entry = useCodeEntry({
    length: 4,
    remainingTime,
    isOnColor: isColorful,
    send: async () => codeAsked(await sendMessageForAccountCase({ phone })),
    check: (otpCode) => doVerifyCase({ phoneNumber: phone, otpCode }),
    onRight: (result, otpCode) => result?.nonce && sendEmail(phone, otpCode),
  });
  return (
    <AuthScreen
      title={translate('verificationCode.enterVerificationCode')}
      description={
        <>
          {`${translate('verificationCode.enterVerificationCodeSentTo')} `}
          <Text variants="bodyLargeBold" color={authLook.text}>
            {phone}
          </Text>
        </>
      }
      testID="confirm-otp-forgot"
    >
      <CodeEntry
        entry={entry}
        testIDs={{ input: 'confirm-otp-forgot_input', resend: 'verification_code_resend_button' }}
      />
    </AuthScreen>
  );
}
