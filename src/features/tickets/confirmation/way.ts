import { accepted, noTotal } from '@/domain/paying/outcomes';
import type { CardWay } from '@/domain/paying/useCardPayment';
import { type ChosenTicket, type FilledOrder, priceOf } from '../order';
import { getOrderedTickets, orderTicket } from '../ticketCases';

type Figures = { tickets: readonly ChosenTicket[]; total: number };
type Receipt = { total?: unknown; fee?: unknown };

export const buyTickets = (order: FilledOrder): CardWay<Figures, Receipt> => ({
  async quote({ card }) {
    const outcome = await getOrderedTickets(order);
    if (outcome.kind !== 'accepted') return outcome;
    const tickets = outcome.result;
    const total = priceOf(tickets);
    if (total === undefined) return noTotal;
    return accepted({ choices: { card }, figures: { tickets, total } });
  },
  settles: ({ total }) => [total],
  pay: ({ choices: { card }, figures: { tickets } }, pin) =>
    orderTicket({ order, tickets, card, pin }),
  telling: () => ({ useServerMessage: true }),
});
