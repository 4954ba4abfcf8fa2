import type { Place } from '@/core';
import type { BuilderName } from '@/icons';
import { newsOfRewards } from '@/domain/points/rewardCases';
import type { NotificationRecord } from './notificationCases';
import type { TextKey } from './texts';

type Kind = {
  icon: BuilderName;
  /** Where a press leads, for those that are about something of their own. */
  opens?: (data: NotificationRecord['data']) => Place | undefined;
};

const order: Kind = {
  icon: 'orderIconCustom',
  opens: (data) =>
    data?.orderNumber
      ? { opens: 'ordersDetailScreen', params: { orderNumber: String(data.orderNumber) } }
      : undefined,
};
const transaction: Kind = { icon: 'transactionIconCustom' };
const connection: Kind = { icon: 'connectionPeopleIconCustom' };
const promotion: Kind = { icon: 'partyIconCustom' };
const update: Kind = { icon: 'accountSettingIconCustom' };

/** By the server's number of their type; the numbers of pushes are others. */
const kinds: Partial<Record<number, Kind>> = {
  0: transaction,
  1: connection,
  2: connection,
  3: connection,
  4: connection,
  5: transaction,
  6: { ...promotion, opens: () => ({ opens: 'WalletTab', params: { screen: 'giftCards' } }) },
  7: promotion,
  8: promotion,
  9: promotion,
  10: order,
  12: transaction,
  13: transaction,
  14: { ...update, opens: newsOfRewards },
  15: transaction,
  39: order,
  41: order,
  47: order,
  50: order,
  57: {
    ...update,
    opens: (data) =>
      data?.ticketId
        ? { opens: 'ticketDetailScreen', params: { id: String(data.ticketId) } }
        : undefined,
  },
  105: order,
};

export const kindOf = ({ type }: NotificationRecord): Kind => kinds[Number(type)] ?? update;

/** What the list can be narrowed to: the types of each, as the server takes them. */
export const filters: { title: TextKey; types: string }[] = [
  { title: 'notification.filter.all_noti', types: '0' },
  { title: 'notification.filter.payment', types: '12,13' },
  { title: 'notification.filter.money_received', types: '5' },
  { title: 'notification.filter.gift_card', types: '6,8,9' },
  { title: 'notification.filter.received_coupon', types: '7' },
  { title: 'notification.filter.point_awarded', types: '4' },
  { title: 'notification.filter.kyc', types: '11' },
  { title: 'notification.filter.connection_requests', types: '1,2,3,4' },
];
