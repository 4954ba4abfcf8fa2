import { useNavigation } from '@react-navigation/native';
import { showError } from '@/api';
import { NavigationService, PhoneUtils } from '@/core';
import { authTells, isColorful, useForm } from '@/common-ui';
import { askForCode } from '@/domain/one-time-codes/askForCode';
import { emailProblem, phoneProblem } from '@/domain/one-time-codes/contactProblems';
import { usePhoneCountry } from '@/domain/one-time-codes/usePhoneCountry';
import { newcomer, useForgottenNewcomer } from '../newcomer';
import { deliverOtp } from '../registrationCases';

/** Who joins, with the code that proves the e-mail address under way at the end. */
export function useContacts() {
  useForgottenNewcomer();
  const { alpha2Code, callingCode, input: country } = usePhoneCountry();
  const navigation = useNavigation();
  const form = useForm({
    initial: { email: '', phoneNumber: '' },
    validate: ({ email, phoneNumber }) => ({
      email: emailProblem(email, isColorful ? 'standard002' : 'standard031'),
      phoneNumber: phoneProblem(callingCode, phoneNumber, isColorful),
    }),
    ...authTells,
    async onSubmit(typed) {
      const email = typed.email.trim();
      const phoneNumber = typed.phoneNumber.trim();
      const international = PhoneUtils.joinCallingCode(callingCode, phoneNumber);
      const asked = await askForCode((proof) =>
        deliverOtp({ email, phoneNumber: international, ...proof }),
      );
      if (!navigation.isFocused() || asked.kind === 'givenUp') return;
      if (asked.kind === 'refused') return showError(asked.outcome, { useServerMessage: true });
      newcomer.tell({ email, phone: { alpha2Code, callingCode, phoneNumber } });
      const { remainingTime } = asked;
      NavigationService.navigateWithoutAuthentication('confirmOtpOfEmailScreen', { remainingTime });
    },
  });
  return { form, country };
}
