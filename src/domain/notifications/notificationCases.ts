import { defineCase, NotificationGQL } from '@/api';
import { AppCounterActions, store } from '@/core';

/** Counts the notifications that the member hasn't read, for the bell and the application's icon. */
export const getNumberUnreadMessage = defineCase(
  'notification/getNumberUnreadMessage',
  NotificationGQL.GetNumberUnreadMessageQuery,
  {
    counts: 'latest',
    isBackground: true,
    takes: ({ result }) => result ?? 0,
    applies(notificationUnread) {
      store.dispatch(AppCounterActions.updateNotificationUnread({ notificationUnread }));
    },
  },
);
