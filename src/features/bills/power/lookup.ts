import { getInlineMessage } from '@/api';
import { authSelectors, setPreviousBplBillNumber } from '@/core';
import { accepted } from '@/domain/paying/outcomes';
import { categories } from '../flow/bill';
import type { Lookup } from '../flow/lookup';
import { translate } from '../texts';
import { getBplBillDetails } from './powerCases';

const unknownNumbers: unknown[] = ['invalid_account_number', 'invalid_location_number'];

export const powerLookup: Lookup = {
  known: authSelectors.getPreviousBplBillNumber,
  remember: setPreviousBplBillNumber,
  label: translate('bplBill.checkBill.accountNumber'),
  isWhole: (number) => /^\d+-\d+$/.test(number),
  wrong: (code) => (unknownNumbers.includes(code) ? getInlineMessage('standard132') : undefined),
  async find(number, biller, onFound) {
    const [orderNumber = '', location = ''] = number.split('-');
    const clientName = biller.billPayCategory || categories.power;
    const outcome = await getBplBillDetails({ clientName, orderNumber, location });
    if (outcome.kind !== 'accepted') return outcome;
    onFound?.();
    const { orderNumber: known, locationNumber, amount: due } = outcome.result;
    return accepted({
      opens: 'bplBillCheckMethodScreen',
      params: { selectedMerchant: biller, account: { orderNumber: known, locationNumber, due } },
    });
  },
};
