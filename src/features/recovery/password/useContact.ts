import { useEffect, useState } from 'react';
import { showError } from '@/api';
import { handOver, NavigationService, PhoneUtils, useRouteParams } from '@/core';
import { sayOnColor, useForm, useIsMounted } from '@/common-ui';
import { askForCode } from '@/domain/one-time-codes/askForCode';
import {
  emailProblem,
  invalidEmail,
  invalidPhone,
  phoneProblem,
} from '@/domain/one-time-codes/contactProblems';
import { usePhoneCountry } from '@/domain/one-time-codes/usePhoneCountry';
import { type Contact, deliverResetCode } from '../resetCases';
import { earnedProof } from './earnedProof';
import { type Channel, useWay } from './ways';

/** Asks where the code is to go, and has it sent there. */
export function useContact() {
  const way = useWay();
  const { email: known = '' } = useRouteParams<'forgotPasswordScreen'>();
  const [channel, setChannel] = useState<Channel>(way.channels[0]);
  const { callingCode, input: country } = usePhoneCountry();
  const isMounted = useIsMounted();
  useEffect(() => earnedProof.forget, []);

  /** Whoever comes back with the same address has proved it, and enters no other code. */
  function goOnWithProof(contact: Contact) {
    const proof = way.keepsProof && earnedProof.of(contact);
    if (!proof) return false;
    handOver('newPassword', proof);
    NavigationService.navigateWithoutAuthentication(way.newPassword);
    return true;
  }

  const form = useForm({
    initial: { email: known, phoneNumber: '' },
    validate: ({ email, phoneNumber }) =>
      channel === 'email'
        ? { email: emailProblem(email, way.malformed) }
        : { phoneNumber: phoneProblem(callingCode, phoneNumber) },
    ...way.ground.tells,
    async onSubmit({ email, phoneNumber }) {
      const contact: Contact =
        channel === 'email'
          ? { email: email.trim() }
          : { phoneNumber: PhoneUtils.joinCallingCode(callingCode, phoneNumber.trim()) };
      if (goOnWithProof(contact)) return;
      const asked = await askForCode((proof) => deliverResetCode({ ...contact, ...proof }));
      if (!isMounted() || asked.kind === 'givenUp') return;
      if (asked.kind === 'refused') return showError(asked.outcome, { useServerMessage: true });
      // A code without any time was never sent: nobody has registered with this address.
      if (asked.kind === 'sent' && !asked.remainingTime) {
        if (channel === 'email') way.ground.refuse(form, 'email', invalidEmail());
        else way.ground.refuse(form, 'phoneNumber', invalidPhone());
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
