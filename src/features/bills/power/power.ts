import { withCheckedPin } from '@/common-ui';
import { categories } from '../flow/bill';
import type { BillFlow } from '../flow/billFlow';
import { byKind } from '../flow/cardOrder';
import { money } from '../flow/told';
import { payAsTyped } from '../flow/ways';
import { translate } from '../texts';
import { conductBplBill } from './powerCases';

const way = payAsTyped({
  clientName: categories.power,
  pay: (order) => conductBplBill({ ...order, beneficiaryAmount: order.amount }),
  facts: ({ bill: { number, owed } }, paid) => ({
    accountNumber: { name: translate('bplBill.payBillSuccess.accountNumber'), value: number },
    ...(owed !== undefined && {
      balanceRemaining: {
        name: translate('bplBill.payBillSuccess.balanceRemaining'),
        value: money(owed - paid),
      },
    }),
  }),
});

export const power: BillFlow = {
  startsWithAmount: true,
  memoLength: 25,
  customer: {
    opens: 'bplBillInformationDetailsScreen',
    link: translate('bplBill.paymentDetails.viewMore'),
    testID: 'view_more',
    labelID: 'title',
  },
  confirmation: 'bplBillConfirmationScreen',
  sortCards: byKind,
  // The payment takes no PIN: it is checked beforehand.
  way: (payment) => ({ ...way(payment), confirm: withCheckedPin }),
  result: 'bplBillPaymentSuccess',
  isOver: () => true,
};
