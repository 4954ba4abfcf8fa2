import { AccountType } from '@/domain/cards/vocabulary';
import type { BillFlow, Choices } from '../flow/billFlow';
import { fromCashCard } from './fromCashCard';
import { fromOtherCard } from './fromOtherCard';

const isFromCashCard = ({ card }: Choices) => card?.accountType === AccountType.DEFAULT_CASH_CARD;

/** A bill that is paid as the member types it: nobody knows what is owed. */
export const generic: BillFlow = {
  hasOwnNumber: true,
  confirmation: 'payBillConfirmationScreen',
  way(payment) {
    const [cashCard, otherCard] = [fromCashCard(payment), fromOtherCard(payment)];
    const wayOf = (choices: Choices) => (isFromCashCard(choices) ? cashCard : otherCard);
    return {
      quote: (choices) => wayOf(choices).quote(choices),
      pay: (quote, pin) => wayOf(quote.choices).pay(quote, pin),
      telling: (quote) => wayOf(quote.choices).telling?.(quote) ?? {},
    };
  },
  result: 'payBillSuccessScreen',
  isOver: isFromCashCard,
};
