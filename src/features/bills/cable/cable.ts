import { categories } from '../flow/bill';
import type { BillFlow } from '../flow/billFlow';
import { byKindAndAge } from '../flow/cardOrder';
import { payAsTyped } from '../flow/ways';
import { translate } from '../texts';
import { conductBahamasCable } from './cableCases';

export const cable: BillFlow = {
  startsWithAmount: true,
  confirmation: 'bahamasCableConfirmationScreen',
  sortCards: byKindAndAge,
  way: payAsTyped({
    clientName: categories.cable,
    pay: (order, walletPin) =>
      conductBahamasCable({ ...order, beneficiaryAmount: order.amount, walletPin }),
    facts: ({ bill: { number } }) => ({
      accountNumber: { name: translate('bahamasCable.checkBill.accountNumber'), value: number },
    }),
  }),
  result: 'bahamasCablePaymentSuccess',
  isOver: () => true,
};
