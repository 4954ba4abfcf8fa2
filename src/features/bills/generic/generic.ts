import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';
import type { BillFlow } from '../flow/billFlow';
import { fromCashCard } from './fromCashCard';
import { fromOtherCard } from './fromOtherCard';

const isCashCard = ({ accountType }: CardRecord) => accountType === AccountType.DEFAULT_CASH_CARD;

/** A bill that is paid as the member types it: nobody knows what is owed. */
export const generic: BillFlow = {
  hasOwnNumber: true,
  writesAsTenant: true,
  confirmation: 'payBillConfirmationScreen',
  way(payment) {
    const [cashCard, otherCard] = [fromCashCard(payment), fromOtherCard(payment)];
    const wayOf = ({ card }: { card: CardRecord }) => (isCashCard(card) ? cashCard : otherCard);
    return {
      quote: (choices) => wayOf(choices).quote(choices),
      settles: ({ subtotal = payment.amount, total }) => [subtotal, total],
      pay: (quote, pin) => wayOf(quote.choices).pay(quote, pin),
      telling: (quote) => wayOf(quote.choices).telling?.(quote) ?? {},
    };
  },
  result: 'payBillSuccessScreen',
  isOver: isCashCard,
};
