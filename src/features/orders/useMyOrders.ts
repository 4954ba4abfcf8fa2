import { useEffect } from 'react';
import { onChange } from '@/api';
import { useItemsList } from '@/common-ui';
import { heldOrder, noteStatus, threadId } from './heldOrders';
import { getOrderDetail, getOrderList } from './orderCases';

const hearHandedOver = () =>
  onChange(['orderListScreenFetching'], ({ orderNumber }) => noteStatus(orderNumber, 'COMPLETE'));

const hearMoved = () =>
  onChange(['orderDetailScreenFetching'], ({ orderNumber }) => {
    const order = heldOrder(orderNumber);
    if (order && order.orderStatus !== 'COMPLETE') void getOrderDetail({ orderNumber });
  });

/** The member's orders, which say how far they are as soon as a push message does. */
export function useMyOrders() {
  useEffect(hearHandedOver, []);
  useEffect(hearMoved, []);
  return useItemsList({ threadId, ask: getOrderList, filters: { pageSize: 20 } });
}
