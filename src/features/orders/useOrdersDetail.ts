import { showError } from '@/api';
import { useRouteParams } from '@/core';
import { useItemDetail } from '@/common-ui';
import { getOrderDetail } from './orderCases';

/** The order that the screen was opened for, as far as it is now. */
export function useOrdersDetail() {
  const { orderNumber } = useRouteParams<'ordersDetailScreen'>();
  return useItemDetail({
    threadId: `order/${orderNumber}`,
    ask: () => getOrderDetail({ orderNumber }),
    renewOn: ['return', 'orderDetailScreenFetching'],
    tell: showError,
  });
}
