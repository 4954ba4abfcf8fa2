import { useEffect, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { getInlineMessage, showError } from '@/api';
import { handOver, NavigationService, PhoneUtils, useRouteParams } from '@/core';
import { sayOnColor, useForm } from '@/common-ui';
import { askForCode } from '@/domain/one-time-codes/askForCode';
import { emailProblem, invalidEmail, phoneProblem } from '@/domain/one-time-codes/contactProblems';
import { usePhoneCountry } from '@/domain/one-time-codes/usePhoneCountry';
import { reasonOf } from '@/features/sign-in/offers';
import { type Contact, deliverResetCode } from '../resetCases';
import { earnedProof } from './earnedProof';
import { type Channel, useWay } from './ways';

/** Asks where the code is to go, and has it sent there. */
export function useContact() {
  const way = useWay();
  const { email: known = '' } = useRouteParams<'forgotPasswordScreen'>();
  const [channel, setChannel] = useState<Channel>(way.channels[0]);
  const { callingCode, input: country } = usePhoneCountry();
  const navigation = useNavigation();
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
    async onSubmit({ email, phoneNumber }): Promise<void> {
      const contact: Contact =
        channel === 'email'
          ? { email: email.trim() }
          : { phoneNumber: PhoneUtils.joinCallingCode(callingCode, phoneNumber.trim()) };
      if (goOnWithProof(contact)) return;
      const asked = await askForCode((proof) => deliverResetCode({ ...contact, ...proof }));
      if (!navigation.isFocused() || asked.kind === 'givenUp') return;
      if (asked.kind === 'refused' && !way.saysAtField)
        return showError(asked.outcome, { useServerMessage: true });
      const isNobody = way.isNobodyWithoutTime && asked.kind === 'sent' && !asked.remainingTime;
      if (isNobody) return way.ground.refuse(form, 'email', invalidEmail());
      if (asked.kind === 'refused') {
        const reason = reasonOf(asked.outcome, getInlineMessage('standard007'));
        return way.ground.refuse(form, 'email', reason);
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
