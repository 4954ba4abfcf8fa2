import { showError } from '@/api';
import { EventKeys, useRouteParams } from '@/core';
import { EGetItemsListStatus, useAppear, useEventInFront, useItemDetail } from '@/common-ui';
import { getOrderDetail } from './orderCases';

/** The order that the screen was opened for, as far as it is now. */
export function useOrdersDetail() {
  const { orderNumber } = useRouteParams<'ordersDetailScreen'>();
  const detail = useItemDetail({
    threadId: `order/${orderNumber}`,
    ask: () => getOrderDetail({ orderNumber }),
    tell: showError,
  });
  useAppear(() => detail.getItem(EGetItemsListStatus.BackgroundRefreshing));
  useEventInFront(EventKeys.orderDetailScreenFetching, () => detail.getItem());
  return detail;
}
