import { money, mutation, numbers, query, texts, values } from '../registry';
import { wantedPage } from './records/lists';
import { locale } from './records/locale';

export const GiftCardGQL = {
  GetGiftCardByIdQuery: query('getGiftCardById', {
    input: 'GetGiftCardByIdInput',
    inputFields: texts('idGiftItem', 'isGiftPlim'),
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace', 'code', 'message'],
    result: {
      ...texts('currency', 'imgCard', 'displayName', 'description', 'usageInstructions'),
      mainTermsAndConditions: 'text',
      ...values('idGiftItem', 'fkUser', 'isGiftPlim', 'minValue', 'maxValue', 'originalDiscount'),
      discount: 'value',
      locale,
    },
  }),
  GetGiftCardRedemptionHistory: mutation('getGiftCardRedemptionHistory', {
    input: 'GetGiftCardRedemptionHistoryInput',
    inputFields: {
      ...wantedPage,
      ...numbers('startTimestamp', 'endTimeStamp', 'userId'),
      type: 'text',
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      number: 'number',
      size: 'number',
      totalPages: 'number',
      content: [
        {
          ...texts('referenceId', 'nameCategory'),
          ...values('timestamp', 'transactionDate', 'id'),
          ...money('amount'),
          destPlimInfo: texts('name', 'imageMedium'),
          giftCardReportInfo: { giftcardId: 'value', giftcardName: 'text' },
          source: { amount: 'money', name: 'text', email: 'text', userId: 'value' },
        },
      ],
    },
  }),
};
