import type { StoreDetailGQL, TicketGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { roundMoney } from '@/core';
import type { ContentAsked } from '@/domain/merchants/contentCase';
import { toldPrice } from '@/domain/paying/figures';

type OrderInput = NonNullable<(typeof TicketGQL.OrderTicket)['asked']>;

/** A ticket that is for sale. */
export type Ticket = ResultOf<typeof StoreDetailGQL.CategoriesQuery.GetTicketsListQuery>[number];
export type ChosenTicket = Ticket & { quantity: number };
/** What the buyer has told of one field. */
export type VisitorField = OrderInput['visitors'][number]['fields'][number];

/** Tickets of one merchant, on their way from the list to their payment. */
export type TicketOrder = {
  id: string;
  /** Where they are listed. */
  group: Omit<ContentAsked, 'pageIndex'>;
  tickets: readonly ChosenTicket[];
};
export type FilledOrder = TicketOrder & { visitor: readonly VisitorField[] };

/** What the tickets come to. Nothing as long as the price of one isn't known. */
export function priceOf(tickets: readonly ChosenTicket[]): number | undefined {
  let sum = 0;
  for (const { price, quantity } of tickets) sum += (toldPrice(price) ?? NaN) * quantity;
  return Number.isNaN(sum) ? undefined : roundMoney(sum);
}
