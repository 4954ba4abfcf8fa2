import { defineCase, getCurrentPreferredLanguage, ScanQrGQL, TicketGQL } from '@/api';
import type { PageAsked } from '@/common-ui';

/** The tickets that the member holds. */
export const loadTicketList = defineCase('wallet/loadTicketList', TicketGQL.LoadTicketList, {
  takes: ({ result }) => ({
    items: result?.data ?? [],
    totalItems: result?.total,
    totalPages: result?.totalPages ?? 0,
  }),
});

/** Of every kind, for what is still to come and for what was, in the language of the application. */
export const loadAllTickets = (page: PageAsked) =>
  loadTicketList({
    ...page,
    lang: getCurrentPreferredLanguage()['ISO 639-1'].split('-')[0] || 'en',
    status: 'All',
    type: 'All',
  });

/** The same as the older operation tells them, with their events. What it is given goes out as it is. */
export const getListEventTicket = defineCase(
  'payment/getListEventTicket',
  ScanQrGQL.getTicketEventForUserQuery,
  { takes: ({ result }) => result ?? [] },
);
