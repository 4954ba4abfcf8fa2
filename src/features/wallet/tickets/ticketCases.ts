import { defineCase, getCurrentPreferredLanguage, ScanQrGQL, TicketGQL } from '@/api';

/** The tickets that the member holds. */
export const loadTicketList = defineCase('wallet/loadTicketList', TicketGQL.LoadTicketList, {
  input: (page: { pageIndex: number; pageSize: number }) => ({
    ...page,
    lang: getCurrentPreferredLanguage()['ISO 639-1'].split('-')[0] || 'en',
    status: 'All',
    type: 'All',
  }),
  takes: ({ result }) => ({
    items: result?.data ?? [],
    totalItems: result?.total,
    totalPages: result?.totalPages ?? 0,
  }),
});

/** The same as the older operation tells them, with their events. What it is given goes out as it is. */
export const getListEventTicket = defineCase(
  'payment/getListEventTicket',
  ScanQrGQL.getTicketEventForUserQuery,
  { takes: ({ result }) => result ?? [] },
);
