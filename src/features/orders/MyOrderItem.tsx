import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { convertToNumberSafely, NavigationService, scaled } from '@/core';
import { LightTheme, Panel, PanelLine, SkeletonPlaceholder, Text, Touchable } from '@/common-ui';
import { getConfigOrderStatus } from '@/domain/orders/orderStatus';
import { ProductInformationItem } from '@/domain/orders/ProductInformationItem';
import type { Order } from './orderCases';
import { translate } from './texts';

function itemsOf({ products }: Order) {
  const quantity = (products ?? []).reduce(
    (sum, product) => sum + convertToNumberSafely(product.quantity),
    0,
  );
  return quantity === 1
    ? translate('myOrders.oneItem')
    : translate('myOrders.multiItems', { quantity });
}

/** An order in the list: who sells it, how far it is, and the first of what was bought. */
export const MyOrderItem = memo(function MyOrderItem({
  order,
  testID,
}: {
  order: Order;
  testID: string;
}) {
  const { merchanName, orderStatus, grandTotalFormat, products } = order;
  const orderNumber = order.orderNumber ?? '';
  const { title, textColor } = getConfigOrderStatus(orderStatus, LightTheme);
  const product = products?.[0];
  return (
    <Touchable
      onPress={() => NavigationService.navigate('ordersDetailScreen', { orderNumber })}
      testID={testID}
    >
      <Panel>
        <View style={styles.row}>
          <Text
            variants="bodyLargeBold"
            numberOfLines={1}
            style={styles.merchant}
            testID={`${testID}_merchant_name`}
          >
            {merchanName}
          </Text>
          <Text variants="bodyBold" color={textColor} testID={`${testID}_status`}>
            {title}
          </Text>
        </View>
        <PanelLine />
        {product && (
          <ProductInformationItem
            cartItem={{
              title: product.name,
              urlImage: product.imageUrl,
              productVariantAttributes: product.productVariantAttributes,
              listSelectedOption: product.attributes,
              discountPrice: product.unitPrice || product.price,
              quantity: product.quantity,
            }}
            idOf={(part) => `${testID}_${part}`}
          />
        )}
        <PanelLine />
        <View style={[styles.row, styles.foot]}>
          <View style={styles.total}>
            <Text variants="body" color={colors.secondaryText}>
              {translate('payment.paymentConfirm.total')}
            </Text>
            <Text
              variants="bodyLargeBold"
              color={colors.primary}
              numberOfLines={1}
              testID={`${testID}_price`}
            >
              {grandTotalFormat}
            </Text>
          </View>
          <Text variants="body" testID={`${testID}_quantity`}>
            {itemsOf(order)}
          </Text>
        </View>
      </Panel>
    </Touchable>
  );
});

const { Item } = SkeletonPlaceholder;

/** In place of a card. */
export const MyOrderItemSkeleton = () => (
  <Panel>
    <SkeletonPlaceholder style={styles.bars}>
      <Item width={120} height={20} />
      <Item width="100%" height={1} />
      <Item flexDirection="row" gap={12}>
        <Item width={64} height={64} />
        <Item flex={1} gap={8}>
          <Item width="100%" height={20} />
          <Item width={120} height={20} />
        </Item>
      </Item>
      <Item flexDirection="row" justifyContent="space-between">
        <Item width={64} height={20} />
        <Item width={160} height={20} />
      </Item>
    </SkeletonPlaceholder>
  </Panel>
);

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(space[3]) },
  foot: { alignItems: 'flex-end' },
  total: { flexShrink: 1 },
  merchant: { maxWidth: '70%' },
  bars: { gap: scaled(space[3]) },
});
