import { StyleSheet } from 'react-native';
import { convertToNumberSafely, scaled } from '@/core';
import { Content, LightTheme } from '@/common-ui';
import { SelectPaymentMethodWidget } from '@/domain/cards/SelectPaymentMethodWidget';
import { DiscountDrawers } from '@/domain/discounts/DiscountDrawers';
import { CouponType } from '@/domain/coupons/coupon';
import { currencyOf, priceOfCart } from '@/domain/orders/cart';
import { ProductInformation } from '@/domain/orders/ProductInformation';
import { Cashback } from '@/domain/paying/Cashback';
import { type ActionOrder, OrderSummary } from '@/domain/paying/OrderSummary';
import { YouWillPay } from '@/domain/paying/YouWillPay';
import { ShippingMethod } from './ShippingMethod';
import { useOrder } from './useOrder';

const drawers = {
  couponRedeem: 'coupons',
  giftCardsRedeem: 'giftCards',
  pointsRedeem: 'points',
} as const satisfies Record<ActionOrder, unknown>;

const testID = 'order_confirmation';

/** What is bought, how it is sent, what pays it and what it comes to. */
export function Order(given: Parameters<typeof useOrder>[0]) {
  const { cart, shipping, paymentCards } = given;
  const { choices, figures, isAsking, isPaying, points, ...order } = useOrder(given);
  const { offered, chosen } = shipping;
  const currency = currencyOf(cart);
  return (
    <>
      <Content scrollEnabled contentContainerStyle={styles.body}>
        <ShippingMethod
          shippingTypeSelect={chosen.shippingType}
          shippingInformation={shipping.summary}
          isDisablePickup={!offered?.isPickup || isPaying}
          isDisableDelivery={!offered?.isDelivery || isPaying}
          onSelected={(type) => !isPaying && shipping.choose(type)}
        />
        <ProductInformation productInfo={cart} testID={`${testID}_product_information`} />
        <SelectPaymentMethodWidget
          cardList={paymentCards.cards}
          itemSelected={choices.card}
          onSelected={(card) => order.choose({ card })}
          touchable={!isPaying}
          isShowSeparator={false}
          testID={`${testID}_payment_method`}
        />
        <OrderSummary
          subTotal={priceOfCart(cart)}
          taxTotal={convertToNumberSafely(cart.vat)}
          unitCurrency={currency}
          hasFee={!!figures?.fee}
          fee={figures?.fee}
          hasCoupon
          couponsValue={figures?.couponDiscount}
          isCouponBuyXGetX={choices.coupon?.couponType === CouponType.CampaignTypeBuyXGetY}
          hasGiftCard
          giftCardsValue={figures?.giftCardDiscount}
          hasRedeemPoints
          redeemPointsValue={figures?.pointDiscount}
          // Points that are worth nothing would be given away.
          isDisabledPointRedemption={!points.rate || figures?.isDisabledPointRedemption}
          total={figures?.grandTotal}
          loading={isAsking}
          onPress={(action) => order.setOpenDrawer(drawers[action])}
          testID={`${testID}_order_summary`}
        />
        <Cashback point={order.cashback} testID={`${testID}_cashback`} />
      </Content>
      <YouWillPay
        total={figures?.grandTotal}
        currencyUnit={currency}
        loadingTotal={isAsking}
        loadingPayment={isPaying}
        onProcessPayment={() => void order.pay()}
        testID={testID}
      />
      {order.openDrawer && (
        <DiscountDrawers
          open={order.openDrawer}
          onDismiss={() => order.setOpenDrawer('none')}
          merchantId={Number(cart.merchant?.fkUser) || -1}
          chosen={choices}
          total={figures?.grandTotal ?? 0}
          points={points}
          products={cart.cartItems ?? []}
          onChoose={order.choose}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  body: {
    gap: scaled(LightTheme.space[3]),
    padding: scaled(LightTheme.sizes.horizontalPadding),
  },
});
