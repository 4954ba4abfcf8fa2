import { itemsListOf } from '@/common-ui';
import type { Order } from './orderCases';

/** The name of the member's list of orders. */
export const threadId = 'myOrders';
const held = itemsListOf<Order>(threadId);

export const heldOrder = (orderNumber: string) =>
  held.getItems().find((order) => order.orderNumber === orderNumber);

/** Has the list say how far an order is, without asking for its pages again. */
export function noteStatus(orderNumber: string, orderStatus: Order['orderStatus']) {
  if (!orderStatus || heldOrder(orderNumber)?.orderStatus === orderStatus) return;
  held.changeItem((order) => order.orderNumber === orderNumber, { orderStatus });
}
