import { withPin } from '@/common-ui';
import type { BillFlow } from '../flow/billFlow';
import { byKind } from '../flow/cardOrder';
import { money } from '../flow/told';
import { payAsTyped } from '../flow/ways';
import { translate } from '../texts';
import { conductBplBill } from './powerCases';

export const powerCategory = 'power-limited';

const way = payAsTyped({
  clientName: powerCategory,
  pay: (order) => conductBplBill({ ...order, beneficiaryAmount: order.amount }),
  facts: ({ bill: { number, owed } }, paid) => ({
    accountNumber: { name: translate('bplBill.payBillSuccess.accountNumber'), value: number },
    balanceRemaining: {
      name: translate('bplBill.payBillSuccess.balanceRemaining'),
      value: owed === undefined ? '' : money(owed - paid),
    },
  }),
});

/** The payment takes no PIN: it is checked beforehand. */
const withCheckedPin: typeof withPin = (operation, options) =>
  withPin(operation, { ...options, isCheckedFirst: true });

export const power: BillFlow = {
  startsWithAmount: true,
  memoLength: 25,
  customer: {
    opens: 'bplBillInformationDetailsScreen',
    link: translate('bplBill.paymentDetails.viewMore'),
  },
  confirmation: 'bplBillConfirmationScreen',
  sortCards: byKind,
  way: (payment) => ({ ...way(payment), confirm: withCheckedPin }),
  result: 'bplBillPaymentSuccess',
  isOver: () => true,
};
