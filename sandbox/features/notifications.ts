import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { holds, pageOf } from '../pages';
import { kept } from '../world/kept';
import type { Member } from '../world/members';

type Notification = {
  id: number;
  type: number;
  title: string;
  content: string;
  isRead: boolean;
  at: number;
};

const kinds: [type: number, title: string, content: string][] = [
  [12, 'Payment completed', 'You paid at Harbour Coffee.'],
  [5, 'Money received', 'Ben Knowles sent you BSD 15.00.'],
  [7, 'A coupon for you', 'Conch Kitchen has a coupon for you.'],
  [10, 'Your order is on its way', 'Palm Grocers has sent your order.'],
  [14, 'Points earned', 'You have earned points at Blue Hole Divers.'],
];

const create = ({ idUsers }: Member, index: number): Notification => {
  const [type, title, content] = kinds[index % kinds.length]!;
  const at = Date.now() - index * 3_600_000;
  return { id: idUsers * 1_000 + 999 - index, type, title, content, isRead: index >= 2, at };
};

/** The newest first, the first two unread. */
const notificationsOf = kept((member: Member) =>
  Array.from({ length: member.isBusy ? 300 : 5 }, (_, index) => create(member, index)),
);

const pushSettingsOf = kept((_: Member) => ({
  messages: 1,
  tradeAccept: 1,
  tradePlim: 1,
  offer: 1,
  reward: 0,
}));

declare module '../control' {
  interface MemberChange {
    unreadNotifications?: number;
  }
}
whenChanged({
  /** Leaves the newest so many unread, whatever the list held. */
  unreadNotifications(member, unread) {
    const notifications = notificationsOf(member);
    while (notifications.length < unread) notifications.push(create(member, notifications.length));
    notifications.forEach((notification, index) => (notification.isRead = index >= unread));
  },
});

const notificationRecord = (notification: Notification) => ({
  ...notification,
  isRead: Number(notification.isRead),
  isSeen: Number(notification.isRead),
  createdDate: notification.at,
});

const isAmong = (types: unknown) => {
  const wanted = String(types || '0').split(',');
  return ({ type }: Notification) => wanted.includes('0') || wanted.includes(String(type));
};

answerMembers({
  getNumberUnreadMessage: ({ input, member }) =>
    notificationsOf(member)
      .filter(isAmong(input.types))
      .filter(({ isRead }) => !isRead).length,
  getAllNotification({ input, member }) {
    const wanted = notificationsOf(member)
      .filter(isAmong(input.type))
      .filter(({ title, content }) => holds(`${title} ${content}`, input.searchText));
    return pageOf(wanted, input).map(notificationRecord);
  },
  getSettingPushNotification: ({ member }) => [pushSettingsOf(member)],
  setPushNotificationSetting: ({ input, member }) => [Object.assign(pushSettingsOf(member), input)],
  markAsRead({ input, member }) {
    const notification = notificationsOf(member).find(({ id }) => id === Number(input.id));
    if (notification) notification.isRead = true;
    return notification?.id;
  },
  markAsReadAll({ input, member }) {
    const read = notificationsOf(member).filter(isAmong(input.types));
    read.forEach((notification) => (notification.isRead = true));
    return read.map(notificationRecord);
  },
});
