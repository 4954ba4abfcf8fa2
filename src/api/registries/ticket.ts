import { query, texts } from '../registry';
import { listPage, wantedPage } from './records/lists';

export const TicketGQL = {
  LoadTicketList: query('loadTicketList', {
    input: 'LoadTicketListInput!',
    inputFields: { ...wantedPage, ...texts('lang', 'status', 'type') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { ...listPage, data: [{ id: 'value', ...texts('title', 'imageUrl', 'eventTime') }] },
  }),
};
