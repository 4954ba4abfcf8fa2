import { useEffect, useRef, useState } from 'react';
import { showError } from '@/api';
import { allowInSettings, NavigationService, useStateThread } from '@/core';
import { useAppear, useAppStateChange, useDebounce, useItemsList } from '@/common-ui';
import { getNumberUnreadMessage } from '@/domain/notifications/notificationCases';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { filters, kindOf } from '../kinds';
import {
  getNotificationList,
  markAsRead,
  markAsReadAll,
  type NotificationRecord,
} from '../notificationCases';

const read = { isRead: 1, isSeen: 1 };
const idOf = ({ id }: NotificationRecord) => Number(id);
export const isUnread = ({ isRead }: NotificationRecord) => !Number(isRead);

/** Whether the system lets the application show messages; it is asked where it still may be. */
function usePermission() {
  const [isGranted, setGranted] = useState<boolean>();
  const isAsking = useRef(false);
  const learn = (status: PermissionStatus) =>
    setGranted(status === 'granted' || status === 'limited');
  async function ask() {
    // Android's question takes the application out of the front: coming back from it asks nothing anew.
    if (isAsking.current) return;
    isAsking.current = true;
    learn(await permissions.request('notifications').finally(() => (isAsking.current = false)));
  }
  useAppear(() => void ask());
  // The member may come back from the system's settings.
  useAppStateChange((next) => next === 'active' && void ask());
  useEffect(
    () =>
      permissions.subscribe('notifications', () => {
        void permissions.check('notifications').then(learn);
      }),
    [],
  );
  return { isGranted, allow: () => void allowInSettings('notifications').then(learn) };
}

/** Whoever looks at the newest ones has the bell count them too: not all of them were pushed here. */
async function askAndCount(asked: Parameters<typeof getNotificationList>[0]) {
  const outcome = await getNotificationList(asked);
  if (asked.pageIndex === 1 && !asked.searchText) void getNumberUnreadMessage();
  return outcome;
}

export function useNotifications() {
  const permission = usePermission();
  const [searchText, search] = useState('');
  const { state: type = filters[0]!.types, setState: filter } = useStateThread<string>({
    threadId: 'notificationFilter',
  });
  const list = useItemsList({
    threadId: 'notifications',
    ask: askAndCount,
    idOf,
    filters: { searchText: useDebounce(searchText), type, pageSize: 20 },
    renewOn: ['return'],
  });

  return {
    permission,
    // In whatever order they come.
    list: { ...list, items: [...list.items].sort((one, other) => idOf(other) - idOf(one)) },
    searchText,
    search,
    type,
    filter,
    async readAll() {
      const outcome = await markAsReadAll();
      showError(outcome);
      if (outcome.kind !== 'accepted') return;
      list.changeItem(isUnread, read);
      void getNumberUnreadMessage();
    },
    async open(notification: NotificationRecord) {
      const { id } = notification;
      const place = kindOf(notification).opens?.(notification.data);
      if (place) NavigationService.navigate(place.opens, place.params);
      if (!isUnread(notification) || !id) return;
      list.changeItem((other) => other.id === id, read);
      const outcome = await markAsRead({ id });
      // What the server still counts as unread looks unread.
      if (outcome.kind !== 'accepted')
        list.changeItem((other) => other.id === id, { isRead: 0, isSeen: 0 });
      if (outcome.kind === 'refused') showError(outcome);
      void getNumberUnreadMessage();
    },
  };
}
