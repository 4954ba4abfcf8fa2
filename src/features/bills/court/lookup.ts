import { getInlineMessage } from '@/api';
import {
  authSelectors,
  convertToNumberSafely,
  MigrateLegacyDataUtils,
  setPreviousCourtCaseNumber,
  store,
} from '@/core';
import { accepted } from '@/domain/paying/outcomes';
import { type Bill, categories } from '../flow/bill';
import type { Lookup } from '../flow/lookup';
import { money } from '../flow/told';
import { translate } from '../texts';
import { getOrdersByCaseNumber } from './courtCases';

export const courtLookup: Lookup = {
  known: authSelectors.getPreviousCourtCaseNumber,
  remember: setPreviousCourtCaseNumber,
  takeOver: (id) => MigrateLegacyDataUtils.syncIOSCourtPay(id, store),
  label: translate('payBillCourt.orderInfo.caseNumber'),
  placeholder: translate('payBillCourt.check.caseNumberInput.placeholder'),
  // Without a code, nobody has judged the number.
  wrong: (code) => (code ? getInlineMessage('standard133') : undefined),
  async find(caseNumber, biller, onFound) {
    const outcome = await getOrdersByCaseNumber({ caseNumber, clientName: categories.court });
    if (outcome.kind !== 'accepted') return outcome;
    onFound?.();
    const bills = outcome.result.map(({ name, amount, order_number }): Bill => {
      const orderNumber = order_number ? String(order_number) : '';
      return {
        kind: 'court',
        biller,
        number: caseNumber,
        order: { caseNumber, orderNumber: orderNumber || '-1' },
        name: name ?? '',
        facts: {
          caseNumber: {
            name: translate('payBillCourt.orderInfo.caseNumber'),
            value: caseNumber,
          },
          orderNumber: {
            name: translate('payBillCourt.orderInfo.orderNumber'),
            value: orderNumber,
          },
          orderTotal: {
            name: translate('payBillCourt.orderInfo.orderTotal'),
            value: Number(amount) ? money(amount) : '',
            isAmount: true,
          },
        },
        due: convertToNumberSafely(amount),
      };
    });
    return accepted({ opens: 'payBillCourtSelectOrderScreen', params: { bills } });
  },
};
