import { useEffect, useState } from 'react';
import { NavigationService, store, useRouteParams } from '@/core';
import { Toast, useItemsList, useLatest, useOnceDrawn } from '@/common-ui';
import { wantedOf } from '@/domain/merchants/contentGroups';
import { randomUUID } from '@/platform/uuid';
import { removeUserInformationBuyTicket } from '../buyer/buyTicketSlice';
import type { ChosenTicket, Ticket } from '../order';
import { translate } from '../texts';
import { getTicketsList } from '../ticketCases';

/** Of one kind of ticket, in one order. */
export const mostTickets = 9999;

/** The tickets that a merchant sells, and how many of each the member wants. */
export function useTicketsListToBuy() {
  const tile = useRouteParams<'ticketsListToBuyScreen'>();
  const group = {
    ...wantedOf(tile),
    latitude: tile.latitude,
    longitude: tile.longitude,
    orderBy: 'NEW_TO_OLD',
    orderDirection: 'DESC',
    pageSize: 20,
  };
  const list = useItemsList({ ask: getTicketsList, filters: group });
  // One for each press would open two forms for a double tap.
  const [id] = useState(randomUUID);
  const [chosen, setChosen] = useState<Record<string, ChosenTicket>>({});
  const quantityOf = ({ id }: Ticket) => chosen[String(id)]?.quantity ?? 0;
  // After the list was loaded anew, its later pages are still to come.
  const mayBeListed = (ticket: Ticket) =>
    list.pagination.nextPageIndex > 0 || list.items.some(({ id }) => id === ticket.id);

  useEffect(() => () => void store.dispatch(removeUserInformationBuyTicket()), []);

  return {
    list,
    chosen,
    quantityOf,
    /** Each of several quick taps counts, also where a busy phone hands them over at once. */
    choose: useLatest((ticket: Ticket, change: (quantity: number) => number) =>
      setChosen((before) => {
        const id = String(ticket.id);
        const wanted = change(before[id]?.quantity ?? 0);
        const quantity = Math.min(Math.max(wanted, 0), mostTickets);
        return { ...before, [id]: { ...ticket, quantity } };
      }),
    ),
    buy: useOnceDrawn(() => {
      const tickets = Object.values(chosen)
        .filter((ticket) => ticket.quantity && mayBeListed(ticket))
        .sort((one, other) => Number(one.id) - Number(other.id));
      if (!tickets.length)
        return Toast.globalToast?.show(translate('ticket.ticketsListToBuy.invalidMessage'));
      const order = { id, group, tickets };
      NavigationService.navigate('userInformationBuyTicketScreen', { order });
    }),
  };
}
