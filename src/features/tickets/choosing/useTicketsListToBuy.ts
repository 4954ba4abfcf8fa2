import { useEffect, useState } from 'react';
import { NavigationService, store, useRouteParams } from '@/core';
import { Toast, useFetchingList, useLatest } from '@/common-ui';
import { wantedOf } from '@/domain/merchants/contentGroups';
import { randomUUID } from '@/platform/uuid';
import { removeUserInformationBuyTicket } from '../buyer/buyTicketSlice';
import type { Ticket } from '../order';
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
  const list = useFetchingList({ ask: getTicketsList, filters: group });
  const [quantities, setQuantities] = useState<Partial<Record<string, number>>>({});
  const quantityOf = ({ id }: Ticket) => quantities[String(id)] ?? 0;

  useEffect(() => () => void store.dispatch(removeUserInformationBuyTicket()), []);

  return {
    list,
    quantities,
    quantityOf,
    choose: useLatest(({ id }: Ticket, quantity: number) =>
      setQuantities((before) => ({ ...before, [String(id)]: Math.min(quantity, mostTickets) })),
    ),
    buy() {
      const tickets = list.items
        .filter(quantityOf)
        .map((ticket) => ({ ...ticket, quantity: quantityOf(ticket) }))
        .sort((one, other) => Number(one.id) - Number(other.id));
      if (!tickets.length)
        return Toast.globalToast?.show(translate('ticket.ticketsListToBuy.invalidMessage'));
      const order = { id: randomUUID(), group, tickets };
      NavigationService.navigate('userInformationBuyTicketScreen', { order });
    },
  };
}
