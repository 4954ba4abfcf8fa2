import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { getInlineMessage, showError, statusCodeOf } from '@/api';
import { NavigationService, regex, useRouteParams } from '@/core';
import { isValidEmail, useForm } from '@/common-ui';
import { translate } from '../texts';
import { powerBillOf } from './powerBill';
import { confirmBPLCustomers } from './powerCases';

export const contacts = ['email', 'phoneNumber'] as const;
export type Contact = (typeof contacts)[number];

const mismatches: unknown[] = ['phone_not_match', 'email_not_match'];

function problemOf(contact: Contact, value: string, isValid: boolean): string | false {
  const fieldName = translate(`bplBill.checkBill.${contact}`);
  if (!value) return translate('validationMessages.standard070', { fieldName });
  return !isValid && getInlineMessage('standard002', { fieldName });
}

/** That the member is the customer, by a contact that the biller has of him. */
export function useCustomerCheck() {
  const { selectedMerchant, account } = useRouteParams<'bplBillCheckMethodScreen'>();
  const navigation = useNavigation();
  const [contact, setContact] = useState<Contact>('email');
  // After one refusal, contacts can't be tried out: the bill has to be looked up again.
  const [isOver, setOver] = useState(false);

  const form = useForm({
    initial: { email: '', phoneNumber: '', internationalNumber: '' },
    validate: ({ email, phoneNumber, internationalNumber }) => ({
      [contact]:
        contact === 'email'
          ? problemOf(contact, email, isValidEmail(email))
          : problemOf(contact, phoneNumber, regex.phoneNumberInput.test(internationalNumber)),
    }),
    async onSubmit({ [contact]: value }) {
      const outcome = await confirmBPLCustomers({
        orderNumber: account.orderNumber ?? '',
        locationNumber: account.locationNumber ?? '',
        [contact]: value,
      });
      if (!navigation.isFocused()) return;
      if (outcome.kind === 'accepted') {
        const bill = powerBillOf(outcome.result, selectedMerchant);
        return NavigationService.navigate('bplBillPaymentDetailsScreen', { bill });
      }
      if (outcome.kind === 'refused') setOver(true);
      if (mismatches.includes(statusCodeOf(outcome)))
        form.refuse(contact, getInlineMessage('standard134'));
      else showError(outcome, { useServerMessage: true });
    },
  });
  return {
    selectedMerchant,
    form,
    contact,
    chooseContact(one: Contact) {
      // What the biller said of it is over.
      form.set(one, form.get().values[one]);
      setContact(one);
    },
    isOver,
  };
}
