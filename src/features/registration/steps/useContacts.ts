import { useState } from 'react';
import { showError } from '@/api';
import { AppConfig, type CountryCode, NavigationService, PhoneUtils } from '@/core';
import { authTells, useForm, useIsMounted } from '@/common-ui';
import { askForCode } from '@/domain/one-time-codes/askForCode';
import { emailProblem, phoneProblem } from '@/domain/one-time-codes/contactProblems';
import { newcomer, useForgottenNewcomer } from '../newcomer';
import { deliverOtp } from '../registrationCases';

/** Who joins, with the code that proves the e-mail address under way at the end. */
export function useContacts() {
  useForgottenNewcomer();
  const [country, setCountry] = useState<CountryCode>();
  const callingCode = country?.callingCodes ?? `+${AppConfig.COUNTRY_CALLING_CODE}`;
  const isMounted = useIsMounted();
  const form = useForm({
    initial: { email: '', phoneNumber: '' },
    validate: ({ email, phoneNumber }) => ({
      email: emailProblem(email),
      phoneNumber: phoneProblem(callingCode, phoneNumber),
    }),
    ...authTells,
    async onSubmit(typed) {
      const email = typed.email.trim();
      const phoneNumber = typed.phoneNumber.trim();
      const international = PhoneUtils.joinCallingCode(callingCode, phoneNumber);
      const asked = await askForCode((proof) =>
        deliverOtp({ email, phoneNumber: international, ...proof }),
      );
      if (!isMounted() || asked.kind === 'givenUp') return;
      if (asked.kind === 'refused') return showError(asked.outcome, { useServerMessage: true });
      const alpha2Code = country?.alpha2Code ?? AppConfig.DEFAULT_ALPHA2CODE;
      newcomer.tell({ email, phone: { alpha2Code, callingCode, phoneNumber } });
      const { remainingTime } = asked;
      NavigationService.navigateWithoutAuthentication('confirmOtpOfEmailScreen', { remainingTime });
    },
  });
  return { form, setCountry };
}
