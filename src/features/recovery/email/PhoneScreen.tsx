import { useNavigation } from '@react-navigation/native';
import { showError } from '@/api';
import { NavigationService, PhoneUtils, translate as translateCommon } from '@/core';
import {
  AuthFooter,
  AuthScreen,
  authTells,
  FormField,
  isColorful,
  onAuthGround,
  PhoneNumberInput,
  useForm,
  useFormState,
} from '@/common-ui';
import { codeAsked, untilNextCode } from '@/domain/one-time-codes/askForCode';
import { phoneProblem } from '@/domain/one-time-codes/contactProblems';
import { usePhoneCountry } from '@/domain/one-time-codes/usePhoneCountry';
import { sendMessageForAccountCase } from '@/features/sign-in/offers';
import { translate } from '../texts';

/** Who has forgotten the e-mail address is known by the phone. */
export default function PhoneScreen() {
  const { callingCode, input: country } = usePhoneCountry();
  const navigation = useNavigation();
  const form = useForm({
    initial: { phoneNumber: '' },
    validate: ({ phoneNumber }) => ({
      phoneNumber: phoneProblem(callingCode, phoneNumber, isColorful),
    }),
    ...authTells,
    async onSubmit({ phoneNumber }) {
      const phone = PhoneUtils.joinCallingCode(callingCode, phoneNumber.trim());
      const asked = codeAsked(await sendMessageForAccountCase({ phone }));
      if (!navigation.isFocused() || asked.kind === 'givenUp') return;
      if (asked.kind === 'refused') return showError(asked.outcome, { useServerMessage: true });
      // The first code has its time to arrive.
      const remainingTime = asked.remainingTime || untilNextCode;
      NavigationService.navigateWithoutAuthentication('confirmOtpForgotScreen', {
        phone,
        remainingTime,
      });
    },
  });
  const isEmpty = useFormState(form, ({ values }) => !values.phoneNumber);
  return (
    <AuthScreen
      title={translate('verifyPhone.enterPhoneNumber')}
      description={translate('verifyPhone.enterPhoneNumberDescription')}
      hasLogo
      testID="verify-phone"
      footer={
        <AuthFooter
          form={form}
          text={translateCommon('next')}
          disabled={isEmpty}
          testID="btn-next"
        />
      }
    >
      <FormField form={form} name="phoneNumber">
        {({ input }) => (
          <PhoneNumberInput
            {...onAuthGround(input)}
            {...country}
            autoFocus
            placeholder={translate('verifyPhone.enterPhoneNumber')}
            testID="verify-phone"
          />
        )}
      </FormField>
    </AuthScreen>
  );
}
