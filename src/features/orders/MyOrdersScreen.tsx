import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Header, LightTheme, VerticalList } from '@/common-ui';
import { NothingBought } from '@/domain/orders/NothingBought';
import { MyOrderItem, MyOrderItemSkeleton } from './MyOrderItem';
import { translate } from './texts';
import { useMyOrders } from './useMyOrders';

const testID = 'my_orders_screen';

/** What the member has bought, and how far each order is. */
export default function MyOrdersScreen() {
  const orders = useMyOrders();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('myOrders.title') }}
      testID={testID}
    >
      <VerticalList
        list={orders}
        keyExtractor={({ orderNumber }, index) => orderNumber ?? String(index)}
        renderItem={({ item, index }) => (
          <MyOrderItem order={item} testID={`${testID}_item_${index}`} />
        )}
        renderSkeleton={() => <MyOrderItemSkeleton />}
        skeletonCount={3}
        ListEmptyComponent={
          <NothingBought text={translate('myOrders.emptyList')} testID={testID} />
        }
        style={styles.area}
        contentContainerStyle={styles.list}
        testID={`${testID}_flat_list`}
      />
    </Container>
  );
}

const { colors, sizes } = LightTheme;

const styles = StyleSheet.create({
  area: { backgroundColor: colors.transparent },
  list: { padding: scaled(sizes.horizontalPadding) },
});
