import { categories } from '../flow/bill';
import type { BillFlow } from '../flow/billFlow';
import { byKindAndAge } from '../flow/cardOrder';
import { payAsTyped } from '../flow/ways';
import { translate } from '../texts';
import { conductAlivPayment } from './mobileCases';

const way = payAsTyped({
  clientName: categories.mobile,
  pay: (order, walletPin) => conductAlivPayment({ ...order, walletPin }),
  facts: ({ bill: { number } }) => ({
    orderNumber: { name: translate('aliv.accountNumber'), value: number },
  }),
});

export const mobile: BillFlow = {
  startsWithAmount: true,
  noAmount: translate('validationMessages.standard070', { fieldName: translate('aliv.amount') }),
  memoLength: 30,
  customer: {
    opens: 'billPayAlivCustomerInfo',
    link: translate('aliv.viewMore'),
    testID: 'viewMoreInfo',
  },
  confirmation: 'billPayAlivConfirmation',
  sortCards: byKindAndAge,
  way: (payment) => ({
    ...way(payment),
    telling: () => ({ isPaymentFlow: true }),
  }),
  result: 'paymentStatusNewScreen',
};
