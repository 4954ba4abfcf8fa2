import { mutation, query, texts, values } from '../registry';
import { wantedPage } from './records/lists';

/** Each is 0 or 1. */
const pushSettings = {
  messages: 'number',
  tradePlim: 'number',
  tradeAccept: 'number',
  reward: 'number',
  offer: 'number',
} as const;

export const NotificationGQL = {
  GetAllNotificationQuery: query('getAllNotification', {
    input: 'GetAllNotificationInput!',
    inputFields: { ...wantedPage, fkUser: 'number', ...texts('searchText', 'type') },
    envelope: ['statusCode', 'status'],
    result: [
      {
        ...texts('title', 'content', 'memo'),
        ...values('id', 'type', 'isRead', 'isSeen', 'createdDate'),
        data: values('orderNumber', 'ticketId'),
      },
    ],
  }),
  MarkAsReadMutation: mutation('markAsRead', {
    input: 'MarkAsReadInput',
    inputFields: { id: 'value' },
    envelope: ['statusCode', 'status'],
    result: 'whole',
  }),
  MarkAsReadAllMutation: mutation('markAsReadAll', {
    input: 'MarkAsReadAllInput',
    inputFields: { 'types?': 'text' },
    envelope: ['statusCode', 'status'],
    result: [values('id', 'isRead', 'isSeen')],
  }),
  GetSettingPushNotificationQuery: query('getSettingPushNotification', {
    input: 'GetSettingPushNotificationInput',
    inputFields: { fkUser: 'number' },
    envelope: ['statusCode', 'status'],
    result: [pushSettings],
  }),
  GetNumberUnreadMessageQuery: query('getNumberUnreadMessage', {
    input: 'GetNumberUnreadMessageInput!',
    inputFields: { 'types?': 'text' },
    envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
    result: 'number',
  }),
  SetPushNotificationSetting: mutation('setPushNotificationSetting', {
    input: 'SetPushNotificationSetting',
    inputFields: { ...pushSettings, fkUser: 'number' },
    envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
    result: [{ ...pushSettings, fkUser: 'value' }],
  }),
};
