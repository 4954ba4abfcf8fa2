import { StyleSheet, View } from 'react-native';
import { convertToNumberSafely, formatTimestamp, scaled, toMoneyString } from '@/core';
import { copyWithToast, IconButton, LightTheme, Panel, Text } from '@/common-ui';
import { getConfigOrderDetailStatus } from '@/domain/orders/orderStatus';
import { ProductInformation } from '@/domain/orders/ProductInformation';
import { ShippingInformation } from '@/domain/orders/ShippingInformation';
import { CashierCode } from '@/domain/paying/CashierCode';
import { OrderSummary } from '@/domain/paying/OrderSummary';
import type { OrderDetail } from './orderCases';
import { translate } from './texts';

const time = 'MM/DD/YYYY hh:mm A';
const writtenOut = (value: unknown, format = time) =>
  formatTimestamp((value as string | number | null | undefined) ?? null, { format });

const isPickup = ({ deliverOption }: OrderDetail) => deliverOption === 'PICKUP';

/** Whoever hands the goods over wants to see the code: the store, or the shipper at the door. */
export const isHandedOverByCode = (order: OrderDetail) =>
  isPickup(order)
    ? order.orderStatus === 'READY'
    : order.orderStatus === 'SHIPPING' &&
      order.deliverOption === 'DELIVERY' &&
      order.deliveryInfo?.receiveMethod === 'SCAN_QR_CODE';

function Status({ order }: { order: OrderDetail }) {
  const { title, subTitle, backgroundColor, icon } = getConfigOrderDetailStatus(
    order.orderStatus,
    LightTheme,
    writtenOut(order.completeOrderTime),
    isPickup(order),
  );
  return (
    <View style={[styles.status, { backgroundColor }]} collapsable={false} aria-live="polite">
      {icon}
      <View style={styles.texts}>
        <Text variants="bodyLargeBold">{title}</Text>
        <Text variants="body">{subTitle}</Text>
      </View>
    </View>
  );
}

function Shipping({ order }: { order: OrderDetail }) {
  const { deliveryInfo } = order;
  const isDelivery = order.deliverOption === 'DELIVERY';
  const way = isPickup(order) ? 'pickupInformation' : 'deliveryInformation';
  return (
    <Panel>
      <Text variants="h6">{translate(`buyProduct.${way}.title`)}</Text>
      <ShippingInformation
        hideOnPress
        shippingInformation={{
          name: deliveryInfo?.receiverName ?? '',
          phone: deliveryInfo?.receiverPhone ?? '',
          date: isDelivery ? '' : writtenOut(deliveryInfo?.deliveryDateTime, `dddd, ${time}`),
          address:
            (isDelivery ? deliveryInfo?.receiverAddress : deliveryInfo?.businessLocation) ?? '',
        }}
        isLeaveAtDoor={deliveryInfo?.receiveMethod === 'LEAVE_AT_DOOR'}
        testID="shipping_info_id"
      />
    </Panel>
  );
}

function pointsUsed(points: number) {
  if (points === 1) return translate('myOrders.pointUsed');
  const quantity = toMoneyString(points, { forceDecimalDigits: false });
  return points > 0 ? translate('myOrders.pointsUsed', { quantity }) : undefined;
}

export function OrderSections({ order }: { order: OrderDetail }) {
  const number = convertToNumberSafely;
  const { products, locale, qrCode, orderNumber } = order;
  return (
    <>
      <Status order={order} />
      {isHandedOverByCode(order) && (
        <Panel style={styles.code}>
          <CashierCode code={qrCode ? { text: qrCode } : undefined} isReadable testID="hand_over" />
        </Panel>
      )}
      <Shipping order={order} />
      <ProductInformation
        productInfo={{
          merchant: { plimName: order.merchanName },
          locale,
          cartItems: products?.map((product) => ({
            title: product.name,
            urlImage: product.imageUrl,
            productVariantAttributes: product.productVariantAttributes,
            listSelectedOption: product.attributes,
            discountPrice: product.unitPrice,
            quantity: product.qty,
          })),
        }}
        testID="orders-detail-screen_product_information"
      />
      <OrderSummary
        isPaid
        subTotal={number(order.toltal)}
        taxTotal={number(order.tax)}
        hasFee={number(order.consumerFee) > 0}
        fee={number(order.consumerFee)}
        couponsValue={number(order.amountCouponUsed)}
        giftCardsValue={number(order.amountGiftCardUsed)}
        redeemPointsValue={number(order.pointRedemption)}
        pointsUsed={pointsUsed(number(order.pointUsed))}
        total={number(order.grandTotal)}
        unitCurrency={locale?.currency ?? undefined}
        testID="orders-detail-screen_order_summary"
      />
      <Panel>
        <Text variants="h6">{translate('myOrders.orderDetails')}</Text>
        <View style={styles.row}>
          <Text variants="bodyLarge">{translate('myOrders.orderNumber')}</Text>
          <Text
            variants="bodyLarge"
            numberOfLines={1}
            ellipsizeMode="head"
            style={styles.number}
            testID="orders-detail-screen_number"
          >
            {orderNumber}
          </Text>
          <IconButton
            icon={components.icons.copyTransactionCustom}
            iconColor={colors.primary}
            accessibilityLabel={translate('myOrders.copyOrderNumber')}
            size={24}
            isFixSize
            style={styles.copy}
            onPress={() => copyWithToast(orderNumber ?? '', translate('myOrders.copied'))}
            testID="orders-detail-screen_copy"
          />
        </View>
        <View style={styles.row}>
          <Text variants="bodyLarge">{translate('myOrders.orderTime')}</Text>
          <Text variants="bodyLarge" style={styles.end}>
            {writtenOut(order.transactionDate)}
          </Text>
        </View>
      </Panel>
    </>
  );
}

const { colors, components, radius, space } = LightTheme;

const styles = StyleSheet.create({
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    padding: scaled(space[4]),
    borderRadius: scaled(radius.lg),
  },
  texts: { flex: 1 },
  code: { paddingVertical: scaled(space[6]) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[2]) },
  number: { flex: 1, textAlign: 'right' },
  copy: { margin: 0 },
  end: { marginLeft: 'auto' },
});
