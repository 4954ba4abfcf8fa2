import type { CardRecord } from '@/domain/cards/cardRecord';
import { accepted, refused, untold } from '@/domain/paying/outcomes';
import type { PaymentWay } from '@/domain/paying/usePaying';
import { type ChosenTicket, type FilledOrder, priceOf } from '../order';
import { translate } from '../texts';
import { getOrderedTickets, orderTicket } from '../ticketCases';

type Choices = { card?: CardRecord };
type Figures = { tickets: readonly ChosenTicket[]; total: number };
type Receipt = { total: number; fee: number };

export const buyTickets = (order: FilledOrder): PaymentWay<Choices, Figures, Receipt> => ({
  async quote({ card }) {
    if (!card) return refused(translate('ticketConfirmation.noCard'));
    const outcome = await getOrderedTickets(order);
    if (outcome.kind !== 'accepted') return outcome;
    const tickets = outcome.result;
    const total = priceOf(tickets);
    if (total === undefined) return untold;
    return accepted({ choices: { card }, figures: { tickets, total } });
  },
  pay: ({ choices: { card = {} }, figures: { total } }, pin) =>
    orderTicket({ order, total, card, pin }),
  telling: ({ choices: { card } }) => ({ card, useServerMessage: true }),
});
