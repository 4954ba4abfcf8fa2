import { useState } from 'react';
import { getInlineMessage, showError } from '@/api';
import { AppConfig, NavigationService, PhoneUtils } from '@/core';
import {
  authTells,
  isColorful,
  isValidEmail,
  toastDanger,
  useForm,
  useIsMounted,
} from '@/common-ui';
import { askForCode } from '@/domain/one-time-codes/askForCode';
import { type Contact, deliverResetCode } from '../resetCases';
import { translate } from '../texts';
import { type Channel, useWay } from './ways';

const { joinCallingCode, validateFormat, validateLength } = PhoneUtils;
const invalidEmail = () => getInlineMessage('standard031');

function emailProblem(email: string) {
  if (!email.trim()) return getInlineMessage('standard001', { fieldName: translate('email') });
  return !isValidEmail(email.trim()) && invalidEmail();
}

function phoneProblem(callingCode: string, number: string) {
  const fieldName = translate('phoneNumber');
  if (!number.trim()) return getInlineMessage('standard070', { fieldName });
  const isRight = validateFormat(callingCode, number) && validateLength(callingCode, number);
  return !isRight && getInlineMessage('standard108', { fieldName });
}

/** Asks where the code is to go, and has it sent there. */
export function useContact() {
  const way = useWay();
  const [channel, setChannel] = useState<Channel>(way.channels[0]);
  const [callingCode, setCallingCode] = useState(`+${AppConfig.COUNTRY_CALLING_CODE}`);
  const isMounted = useIsMounted();

  const form = useForm({
    initial: { email: '', phoneNumber: '' },
    validate: ({ email, phoneNumber }) =>
      channel === 'email'
        ? { email: emailProblem(email) }
        : { phoneNumber: phoneProblem(callingCode, phoneNumber) },
    ...authTells,
    async onSubmit({ email, phoneNumber }) {
      const contact: Contact =
        channel === 'email'
          ? { email: email.trim() }
          : { phoneNumber: joinCallingCode(callingCode, phoneNumber.trim()) };
      const asked = await askForCode((proof) => deliverResetCode({ ...contact, ...proof }));
      if (!isMounted() || asked.kind === 'givenUp') return;
      if (asked.kind === 'refused') return showError(asked.outcome, { useServerMessage: true });
      // A code without any time was never sent: nobody has registered with this address.
      if (asked.kind === 'sent' && !asked.remainingTime && channel === 'email') {
        if (isColorful) toastDanger(invalidEmail());
        else form.refuse('email', invalidEmail());
        return;
      }
      const { remainingTime } = asked;
      NavigationService.navigateWithoutAuthentication(way.code, { contact, remainingTime });
    },
  });
  return { way, form, channel, setChannel, setCallingCode };
}
