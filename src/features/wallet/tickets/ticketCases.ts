import { defineCase, getCurrentPreferredLanguage, TicketGQL } from '@/api';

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
