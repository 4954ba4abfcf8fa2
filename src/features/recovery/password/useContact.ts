import { useState } from 'react';
import { showError } from '@/api';
import { NavigationService, PhoneUtils, useRouteParams } from '@/core';
import { authTells, refuseOnAuthGround, sayOnColor, useForm, useIsMounted } from '@/common-ui';
import { askForCode } from '@/domain/one-time-codes/askForCode';
import {
  emailProblem,
  invalidEmail,
  invalidPhone,
  phoneProblem,
} from '@/domain/one-time-codes/contactProblems';
import { usePhoneCountry } from '@/domain/one-time-codes/usePhoneCountry';
import { type Contact, deliverResetCode } from '../resetCases';
import { type Channel, useWay } from './ways';

/** Asks where the code is to go, and has it sent there. */
export function useContact() {
  const way = useWay();
  const { email: known = '' } = useRouteParams<'forgotPasswordScreen'>();
  const [channel, setChannel] = useState<Channel>(way.channels[0]);
  const { callingCode, input: country } = usePhoneCountry();
  const isMounted = useIsMounted();

  const form = useForm({
    initial: { email: known, phoneNumber: '' },
    validate: ({ email, phoneNumber }) =>
      channel === 'email'
        ? { email: emailProblem(email, way.malformed) }
        : { phoneNumber: phoneProblem(callingCode, phoneNumber) },
    ...authTells,
    async onSubmit({ email, phoneNumber }) {
      const contact: Contact =
        channel === 'email'
          ? { email: email.trim() }
          : { phoneNumber: PhoneUtils.joinCallingCode(callingCode, phoneNumber.trim()) };
      const asked = await askForCode((proof) => deliverResetCode({ ...contact, ...proof }));
      if (!isMounted() || asked.kind === 'givenUp') return;
      if (asked.kind === 'refused') return showError(asked.outcome, { useServerMessage: true });
      // A code without any time was never sent: nobody has registered with this address.
      if (asked.kind === 'sent' && !asked.remainingTime) {
        if (channel === 'email') refuseOnAuthGround(form, 'email', invalidEmail());
        else refuseOnAuthGround(form, 'phoneNumber', invalidPhone());
        return;
      }
      const { remainingTime } = asked;
      NavigationService.navigateWithoutAuthentication(way.code, { contact, remainingTime });
    },
  });
  return {
    way,
    form,
    channel,
    choose(other: Channel) {
      setChannel(other);
      // Nobody has been in its field yet.
      form.touch(other === 'email' ? 'email' : 'phoneNumber', false);
      sayOnColor();
    },
    country,
  };
}
