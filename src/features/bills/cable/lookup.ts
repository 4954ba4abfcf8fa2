import { getInlineMessage } from '@/api';
import {
  authSelectors,
  convertToNumberSafely,
  MigrateLegacyDataUtils,
  setPreviousBahamasCable,
  store,
} from '@/core';
import { accepted } from '@/domain/paying/outcomes';
import { type Bill, categories } from '../flow/bill';
import type { Lookup } from '../flow/lookup';
import { moneyIfTold } from '../flow/told';
import { translate } from '../texts';
import { getBahamasCableBillDetails } from './cableCases';

export const cableLookup: Lookup = {
  known: authSelectors.getPreviousBahamasCable,
  remember: setPreviousBahamasCable,
  takeOver: (id) => MigrateLegacyDataUtils.syncIOSCableBahamasAccountNumber(id, store),
  label: translate('bahamasCable.checkBill.accountNumber'),
  placeholder: translate('bahamasCable.checkBill.plAccountNumber'),
  isOfDigits: true,
  required: translate('bahamasCable.checkBill.accRequired'),
  wrong: (code) =>
    code === 'invalid_account_number' ? getInlineMessage('standard132') : undefined,
  async find(typed, biller, onFound) {
    const clientName = biller.billPayCategory || categories.cable;
    const outcome = await getBahamasCableBillDetails({ clientName, orderNumber: typed });
    if (outcome.kind !== 'accepted') return outcome;
    onFound?.();
    const { name, amount, disconnected, order_number } = outcome.result;
    const number = String(order_number ?? '');
    const status = disconnected ? 'disconnected' : 'connected';
    const bill: Bill = {
      kind: 'cable',
      biller,
      number,
      order: { orderNumber: number },
      name: name ?? '',
      facts: {
        accountNumber: {
          name: translate('bahamasCable.checkBill.accountNumber'),
          value: number,
        },
        status: {
          name: translate('bahamasCable.paymentDetails.status'),
          value: translate(`bahamasCable.paymentDetails.${status}`),
        },
        balance: {
          name: translate('bahamasCable.paymentDetails.balance'),
          value: moneyIfTold(amount),
          isAmount: true,
        },
      },
      due: convertToNumberSafely(amount),
      // The service comes back for all that is owed.
      start: disconnected ? 'fixed' : undefined,
    };
    return accepted({ opens: 'bahamasCablePaymentDetailsScreen', params: { bill } });
  },
};
