import { StyleSheet } from 'react-native';
import { AppService } from '@/core';
import { isCreditCard } from '@/domain/cards/cardRecord';
import type { Discount } from '@/domain/discounts/DiscountDrawers';
import { OrderItemSelect } from '@/domain/paying/OrderItemSelect';
import { LightTheme, Panel, PanelLine } from '@/common-ui';
import { translate } from '@/domain/paying/texts';
import type { MerchantChoices, MerchantFigures } from '../way';

type PaymentDetailProps = {
  choices: MerchantChoices;
  /** Nothing while there are none for these choices. */
  figures?: MerchantFigures;
  isAsking: boolean;
  discountPercent?: number | null;
  /** Whether the merchant takes points, and whether some can be spent. */
  points: { isAccepted: boolean; isDisabled: boolean };
  onChoose: (discount: Discount) => void;
  testID: string;
};

/** What a payment comes to, line by line, with what can be taken off it. */
export function PaymentDetail(props: PaymentDetailProps) {
  const { choices, figures, isAsking, discountPercent, points, onChoose, testID } = props;
  const line = (name: string, title: string, amount: number | undefined, more: object = {}) => (
    <OrderItemSelect
      title={title}
      amount={amount}
      loading={amount === undefined}
      hasDecimals
      titleTestID={`${testID}_${name}_title`}
      valueTestID={`${testID}_${name}_value`}
      {...more}
    />
  );
  const choice = (
    extra: Discount,
    name: 'coupon' | 'gift_card' | 'point',
    discount = 0,
    disabled?: boolean,
  ) => (
    <OrderItemSelect
      hasSelect
      title={translate(`payment.paymentConfirm.${titles[extra]}`)}
      amount={discount}
      hasDecimals
      maxValueSelect={choices.amount}
      disabled={disabled}
      loading={isAsking}
      onPress={() => onChoose(extra)}
      titleTestID={`${testID}_${name}_title`}
      valueTestID={`${testID}_${name}_${discount ? 'value' : 'select_title'}`}
      testID={`${testID}_${name}`}
    />
  );
  // What was there keeps its place while new figures are on their way.
  const hasFigures = isAsking || !!figures;
  const { card } = choices;
  const hasFee = isAsking ? !!card && isCreditCard(card) : !!figures?.fee;
  return (
    <Panel testID="payment_confirm_summary">
      {line('sub_total', translate('payment.paymentConfirm.subTotal'), choices.amount)}
      <PanelLine />
      {!!discountPercent &&
        hasFigures &&
        line(
          'merchant_discount',
          translate('payment.paymentConfirm.merchantDiscount', { percent: discountPercent }),
          figures?.merchantDiscount,
          {
            unitCurrency: `-${AppService.instance.currency}`,
            titleTestID: `${testID}_merchant_discount_percent`,
          },
        )}
      {choice('coupons', 'coupon', figures?.couponDiscount)}
      {choice('giftCards', 'gift_card', figures?.giftCardDiscount)}
      {points.isAccepted && choice('points', 'point', figures?.pointDiscount, points.isDisabled)}
      {hasFigures && <PanelLine />}
      {hasFee && line('fee', translate('payment.paymentConfirm.fee'), figures?.fee)}
      {hasFigures &&
        line('total', translate('payment.paymentConfirm.total'), figures?.grandTotal, {
          styleText: styles.total,
          styleTotalText: styles.total,
          valueTestID: `${testID}_total`,
        })}
    </Panel>
  );
}

const titles = { coupons: 'coupon', giftCards: 'giftCards', points: 'pointRedemption' } as const;

const styles = StyleSheet.create({ total: { fontWeight: LightTheme.fontWeights.bold } });
