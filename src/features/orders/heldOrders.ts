import { store } from '@/core';
import { itemActions, type ItemRoot, itemSelectors } from '@/common-ui/lists/itemSlice';
import type { PagedList } from '@/common-ui/lists/pages';
import type { Order } from './orderCases';

/** The name of the member's list of orders. */
export const threadId = 'myOrders';

const heldOrders = () =>
  itemSelectors.getListThread(store.getState<ItemRoot>(), threadId) as PagedList<Order>;

export const heldOrder = (orderNumber: string) =>
  heldOrders().items.find((order) => order.orderNumber === orderNumber);

/** Has the list say how far an order is, without asking for its pages again. */
export function noteStatus(orderNumber: string, orderStatus: Order['orderStatus']) {
  const list = heldOrders();
  if (!orderStatus || heldOrder(orderNumber)?.orderStatus === orderStatus) return;
  const items = list.items.map((order) =>
    order.orderNumber === orderNumber ? { ...order, orderStatus } : order,
  );
  store.dispatch(itemActions.setListThread({ threadId, list: { ...list, items } }));
}
