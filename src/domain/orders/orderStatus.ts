import { type AppTheme, withIconResizeHOC } from '@/common-ui';
import { translate, type TextKey } from './texts';

type Ways = [pickup: TextKey, delivery: TextKey];
type Look = {
  label: TextKey;
  textColor: 'info100' | 'success100' | 'warning100';
  title: Ways;
  subTitle: Ways;
  backgroundColor: 'info8' | 'success8' | 'warning8';
  icon: 'checkDoneCircleSuccess' | 'orderApprove' | 'preparingOrder' | 'schedule';
};

const either = (key: TextKey): Ways => [key, key];

const looks = {
  NEW: {
    label: 'myOrders.status.new',
    textColor: 'warning100',
    title: either('myOrders.detailStatus.new'),
    subTitle: either('myOrders.detailStatus.subTitleNew'),
    backgroundColor: 'warning8',
    icon: 'schedule',
  },
  PREPARING: {
    label: 'myOrders.status.preparing',
    textColor: 'warning100',
    title: either('myOrders.detailStatus.preparing'),
    subTitle: [
      'myOrders.detailStatus.subTitlePreparingPickup',
      'myOrders.detailStatus.subTitlePreparingDelivery',
    ],
    backgroundColor: 'warning8',
    icon: 'preparingOrder',
  },
  READY: {
    label: 'myOrders.status.ready',
    textColor: 'info100',
    title: ['myOrders.detailStatus.readyPickup', 'myOrders.detailStatus.readyDelivery'],
    subTitle: [
      'myOrders.detailStatus.subTitleReadyPickup',
      'myOrders.detailStatus.subTitleReadyDelivery',
    ],
    backgroundColor: 'info8',
    icon: 'orderApprove',
  },
  SHIPPING: {
    label: 'myOrders.status.shipping',
    textColor: 'info100',
    title: either('myOrders.detailStatus.shipping'),
    subTitle: either('myOrders.detailStatus.subTitleShipping'),
    backgroundColor: 'info8',
    icon: 'orderApprove',
  },
  COMPLETE: {
    label: 'myOrders.status.completed',
    textColor: 'success100',
    title: either('myOrders.detailStatus.completed'),
    subTitle: [
      'myOrders.detailStatus.subTitleCompletedPickup',
      'myOrders.detailStatus.subTitleCompletedDelivery',
    ],
    backgroundColor: 'success8',
    icon: 'checkDoneCircleSuccess',
  },
} satisfies Record<string, Look>;

/** A status that this version doesn't know counts as new. */
const lookOf = (status: string | null | undefined): Look =>
  new Map<unknown, Look>(Object.entries(looks)).get(status) ?? looks.NEW;

/** What an order's status says in a list. */
export function getConfigOrderStatus(status: string | null | undefined, { colors }: AppTheme) {
  const { label, textColor } = lookOf(status);
  return { title: translate(label), textColor: colors[textColor] };
}

/** What it says above the order itself. `date` is when a completed one was handed over. */
export function getConfigOrderDetailStatus(
  status: string | null | undefined,
  { colors, components }: AppTheme,
  date: string,
  isPickup = false,
) {
  const { title, subTitle, backgroundColor, icon } = lookOf(status);
  const way = isPickup ? 0 : 1;
  return {
    title: translate(title[way]),
    subTitle: translate(subTitle[way], { date }),
    backgroundColor: colors[backgroundColor],
    icon: withIconResizeHOC(components.icons[icon], { s: 32 }),
  };
}
