import { money, mutation, numbers, query, texts, values } from '../registry';
import { listPage, wantedPage } from './records/lists';

export const TicketGQL = {
  LoadTicketList: query('loadTicketList', {
    input: 'LoadTicketListInput!',
    inputFields: { ...wantedPage, ...texts('lang?', 'status?', 'type?') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { ...listPage, data: [{ id: 'value', ...texts('title', 'imageUrl', 'eventTime') }] },
  }),
  LoadTicketDetail: query('loadTicketDetail', {
    input: 'LoadTicketDetailInput!',
    inputFields: texts('idTicket', 'lang?'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      id: 'value',
      ...texts('title', 'ticketNumber'),
      postDataInfos: [{ ...texts('title', 'value', 'title_key'), ordinal: 'value' }],
      ticketSettingDTO: {
        ...texts('ticketName', 'eventPlace'),
        ...values('startDate', 'endDate'),
        ...texts('termAndCondition', 'description'),
      },
    },
  }),
  GetTicketSettingFieldList: query('getTicketSettingFieldList', {
    input: 'GetTicketSettingFieldListInput',
    inputFields: { ticketSettingId: 'number', 'lang?': 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [
      {
        id: 'value',
        ...texts('label', 'type'),
        ...values('minLength', 'maxLength', 'require', 'regex'),
        ticketFieldDataDTOs: [values('displayName', 'value', 'defaultValue', 'sortNum')],
        sortNum: 'value',
        ...texts('titleIndex', 'messageError'),
      },
    ],
  }),
  OrderTicket: mutation('orderTicket', {
    movesMoney: true,
    input: 'OrderTicketInput',
    inputFields: {
      userId: 'number',
      'cardToken?': 'text',
      visitors: [{ fields: [{ ticketFieldTypeId: 'value', type: 'text', value: 'text' }] }],
      ticketOrderPayments: [numbers('ticketSettingId', 'quantity')],
      walletPin: 'text',
      storeId: 'number',
    },
    envelope: ['statusCode', 'status', 'message'],
    result: {
      urlImgMerchant: 'text',
      ...values('orderId'),
      ...money('totalPrice'),
      businessName: 'text',
      ...values('orderCode', 'referenceId', 'transactionId', 'userFee'),
    },
  }),
};
