import { itemsListOf } from '@/common-ui';
import type { Order } from './orderCases';

/** The name of the member's list of orders. */
export const threadId = 'myOrders';
const held = itemsListOf<Order>(threadId);

export const heldOrder = (orderNumber: string) =>
  held.getItems().find((order) => order.orderNumber === orderNumber);

/** The newest question about each order: what answers an older one, or one from before other news, is too old. */
const newest = new Map<string, object>();

export const noteQuestion = (question: { orderNumber: string }) =>
  void newest.set(question.orderNumber, question);
export const isNewestQuestion = (question: { orderNumber: string }) =>
  newest.get(question.orderNumber) === question;

/** Has the list say how far an order is, without asking for its pages again. */
export function noteStatus(orderNumber: string, orderStatus: Order['orderStatus']) {
  newest.delete(orderNumber);
  if (!orderStatus || heldOrder(orderNumber)?.orderStatus === orderStatus) return;
  held.changeItem((order) => order.orderNumber === orderNumber, { orderStatus });
}
