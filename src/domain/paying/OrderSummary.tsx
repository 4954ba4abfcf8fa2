import { memo } from 'react';
import { moneyOf, unknownFigure } from '@/core';
import { concatTestID, HStack, LightTheme, Loading, Panel, PanelLine, Text } from '@/common-ui';
import { OrderItemSelect } from './OrderItemSelect';
import { type TextKey, translate } from './texts';

/** What a touch on a row of the summary asks for. */
export const ActionOrder = {
  pointsRedeem: 'pointsRedeem',
  giftCardsRedeem: 'giftCardsRedeem',
  couponRedeem: 'couponRedeem',
} as const;
export type ActionOrder = keyof typeof ActionOrder;

type OrderSummaryProps = {
  subTotal?: number;
  taxTotal?: number;
  hasTax?: boolean;
  fee?: number;
  hasFee?: boolean;
  couponsValue?: number;
  hasCoupon?: boolean;
  isCouponBuyXGetX?: boolean;
  giftCardsValue?: number;
  hasGiftCard?: boolean;
  redeemPointsValue?: number;
  hasRedeemPoints?: boolean;
  isDisabledPointRedemption?: boolean;
  /** What was taken off is there to be read; what wasn't has no row. */
  isPaid?: boolean;
  /** Stands below the points that were redeemed. */
  pointsUsed?: string;
  /** Nothing while it isn't known. */
  total?: number;
  loading?: boolean;
  unitCurrency?: string;
  onPress?: (action: ActionOrder) => void;
  testID?: string;
};

/** What an order costs, line by line, with what can be taken off it. */
export const OrderSummary = memo(function OrderSummary(props: OrderSummaryProps) {
  const { hasTax = true, loading, unitCurrency, onPress, testID = '' } = props;
  const line = (isShown: boolean | undefined, title: TextKey, amount = 0, name: string) =>
    isShown && (
      <OrderItemSelect
        title={translate(title)}
        amount={amount}
        unitCurrency={unitCurrency}
        testID={concatTestID(testID, name)}
      />
    );
  const choice = (
    isShown: boolean | undefined,
    title: TextKey,
    amount = 0,
    action: ActionOrder,
    more: { testID: string; disabled?: boolean; isCouponBuyXGetX?: boolean },
  ) =>
    (props.isPaid ? amount > 0 : isShown) && (
      <OrderItemSelect
        {...more}
        hasSelect={!props.isPaid}
        showValuePoint
        title={translate(title)}
        amount={amount}
        loading={loading}
        unitCurrency={unitCurrency}
        onPress={() => onPress?.(action)}
      />
    );
  return (
    <Panel testID={testID}>
      <Text variants="h6" testID={concatTestID(testID, 'label')}>
        {translate('order.orderSummary')}
      </Text>
      {line(true, 'payment.paymentConfirm.subTotal', props.subTotal, 'sub_total')}
      {line(hasTax, 'order.tax', props.taxTotal, 'tax')}
      {line(props.hasFee, 'payment.paymentConfirm.fee', props.fee, 'fee')}
      {choice(
        props.hasCoupon,
        'payment.paymentConfirm.coupon',
        props.couponsValue,
        'couponRedeem',
        {
          testID: concatTestID(testID, 'coupon'),
          isCouponBuyXGetX: props.isCouponBuyXGetX,
        },
      )}
      {choice(
        props.hasGiftCard,
        'payment.paymentConfirm.giftCards',
        props.giftCardsValue,
        'giftCardsRedeem',
        { testID: concatTestID(testID, 'gift_cards') },
      )}
      {choice(
        props.hasRedeemPoints,
        'payment.paymentConfirm.pointRedemption',
        props.redeemPointsValue,
        'pointsRedeem',
        {
          testID: concatTestID(testID, 'point_redemption'),
          disabled: props.isDisabledPointRedemption,
        },
      )}
      {!!props.pointsUsed && (
        <Text variants="body" color={LightTheme.colors.secondaryText}>
          {props.pointsUsed}
        </Text>
      )}
      <PanelLine />
      <HStack justifyContent="space-between">
        <Text variants="bodyLargeBold" testID={concatTestID(testID, 'total_text')}>
          {translate('order.orderTotal')}
        </Text>
        {loading ? (
          <Loading size="small" color={LightTheme.colors.primary} />
        ) : (
          <Text variants="bodyLargeBold" testID={concatTestID(testID, 'total_value')}>
            {props.total === undefined ? unknownFigure : moneyOf(props.total, unitCurrency)}
          </Text>
        )}
      </HStack>
    </Panel>
  );
});
