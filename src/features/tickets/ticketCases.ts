import {
  defineCase,
  defineMoneyCase,
  getCurrentPreferredLanguage,
  invoke,
  StoreDetailGQL,
  TicketGQL,
} from '@/api';
import { type AuthRoot, authSelectors, store } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { ChosenTicket, FilledOrder, Ticket } from './order';
import { translate } from './texts';

const { GetTicketsListQuery } = StoreDetailGQL.CategoriesQuery;

/** The tickets that a merchant sells, for members and guests. */
export const getTicketsList = defineCase('ticket/getTicketsList', GetTicketsListQuery, {
  isCheckSessionLogin: false,
  takes: ({ result }) => result ?? [],
});

/** The tickets of an order as they are sold at this moment. */
async function askOrdered({ group, tickets }: FilledOrder): Promise<ChosenTicket[]> {
  const sold = new Map<string, Ticket>();
  const isSold = ({ id }: Ticket) => sold.has(String(id));
  for (let pageIndex = 1, isLast = false; !isLast && !tickets.every(isSold); pageIndex += 1) {
    const { result } = await invoke(GetTicketsListQuery, { ...group, pageIndex });
    const before = sold.size;
    for (const ticket of result ?? []) sold.set(String(ticket.id), ticket);
    // Some servers give the last page again for every later one.
    isLast = (result?.length ?? 0) < group.pageSize || sold.size === before;
  }
  return tickets.map(({ id, title, quantity }) => {
    const ticket = sold.get(String(id));
    if (!ticket) throw { message: translate('ticketConfirmation.notSold', { title }) };
    return { ...ticket, quantity };
  });
}
export const getOrderedTickets = defineCase('ticket/getOrderedTickets', askOrdered);

/** What the server wants to know of a buyer. */
export const getTicketSettingFieldList = defineCase(
  'ticket/getTicketSettingFieldList',
  TicketGQL.GetTicketSettingFieldList,
  {
    input: () => ({ ticketSettingId: 1, lang: getCurrentPreferredLanguage()['ISO 639-1'] }),
    takes: ({ result }) => result ?? [],
  },
);

type Bought = {
  order: FilledOrder;
  tickets: readonly ChosenTicket[];
  card: CardRecord;
  pin: string;
};

export const orderTicket = defineMoneyCase('ticket/orderTicket', TicketGQL.OrderTicket, {
  input({ order, tickets, card, pin }: Bought) {
    const account = authSelectors.getAccountInformation(store.getState<AuthRoot>());
    return {
      userId: account?.userId ?? -1,
      cardToken: card.tokenValue,
      visitors: [{ fields: order.visitor }],
      ticketOrderPayments: tickets.map(({ id, quantity }) => ({
        ticketSettingId: Number(id),
        quantity,
      })),
      walletPin: pin,
      storeId: order.group.fkUser,
    };
  },
  takes: ({ result }) => ({ total: result?.totalPrice, fee: result?.userFee }),
});

/** A ticket that the member holds. */
export const getTicketDetail = defineCase('ticket/getTicketDetail', TicketGQL.LoadTicketDetail, {
  input: ({ id = '-1' }: { id?: string }) => ({
    idTicket: id,
    lang: getCurrentPreferredLanguage()['ISO 639-1'].split('-')[0]?.toUpperCase(),
  }),
  takes({ result }) {
    if (!result) throw new Error('There is no such ticket');
    return result;
  },
});
