import { EventKeys } from '@/core';
import { useEventInFront, useItemsList } from '@/common-ui';
import { heldOrder, noteStatus, threadId } from './heldOrders';
import { getOrderDetail, getOrderList } from './orderCases';

type Moved = { orderNumber: string };

/** The member's orders, which say how far they are as soon as a push message does. */
export function useMyOrders() {
  useEventInFront<Moved>(EventKeys.orderListScreenFetching, ({ orderNumber }) =>
    noteStatus(orderNumber, 'COMPLETE'),
  );
  useEventInFront<Moved>(EventKeys.orderDetailScreenFetching, ({ orderNumber }) => {
    const order = heldOrder(orderNumber);
    if (order && order.orderStatus !== 'COMPLETE') void getOrderDetail({ orderNumber });
  });
  return useItemsList({ threadId, ask: getOrderList, filters: { pageSize: 20 } });
}
