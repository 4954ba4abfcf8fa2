import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, Header, LightTheme, RefreshControl } from '@/common-ui';
import { Failed } from '@/common-ui/lists/insteadOfRows';
import { OrderDetailSkeleton } from './OrderDetailSkeleton';
import { OrderSections } from './OrderSections';
import { translate } from './texts';
import { useOrdersDetail } from './useOrdersDetail';

/** How far an order is, and the code for which it is handed over. */
export default function OrdersDetailScreen() {
  const { item, isWaiting, manualRefreshing, getItem } = useOrdersDetail();

  function body() {
    if (item) return <OrderSections order={item} />;
    return isWaiting ? <OrderDetailSkeleton /> : <Failed retry={() => getItem()} />;
  }
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('myOrders.orderDetails') }}
      testID="orders-detail-screen"
    >
      <Content
        scrollEnabled
        contentContainerStyle={styles.body}
        refreshControl={
          <RefreshControl refreshing={manualRefreshing} onRefresh={() => getItem()} />
        }
      >
        {body()}
      </Content>
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: scaled(LightTheme.space[3]) },
});
