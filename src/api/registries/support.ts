import { query, texts } from '../registry';

export const SupportControllerGQL = {
  getSupportInfo: query('getSupportInfo', {
    input: 'GetSupportInfoInput',
    inputFields: { category: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { content: [{ ...texts('key', 'value', 'category', 'type'), id: 'value' }] },
  }),
};
