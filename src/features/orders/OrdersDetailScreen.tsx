import { RecordScreen } from '@/common-ui';
import { OrderDetailSkeleton } from './OrderDetailSkeleton';
import { OrderSections } from './OrderSections';
import { translate } from './texts';
import { useOrdersDetail } from './useOrdersDetail';

/** How far an order is, and the code for which it is handed over. */
export default function OrdersDetailScreen() {
  return (
    <RecordScreen
      title={translate('myOrders.orderDetails')}
      detail={useOrdersDetail()}
      skeleton={<OrderDetailSkeleton />}
      testID="orders-detail-screen"
    >
      {(order) => <OrderSections order={order} />}
    </RecordScreen>
  );
}
