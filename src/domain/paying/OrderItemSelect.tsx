import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { convertToNumberSafely, moneyOf, scaled } from '@/core';
import { Chevron, concatTestID, LightTheme, Loading, Text, Touchable } from '@/common-ui';
import { translate } from './texts';

type OrderItemSelectProps = {
  title?: string;
  amount?: unknown;
  /** Its value can be pressed, to choose something that takes the amount off. */
  hasSelect?: boolean;
  styleText?: StyleProp<TextStyle>;
  styleTotalText?: StyleProp<TextStyle>;
  loading?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  maxValueSelect?: number;
  testID?: string;
  titleTestID?: string;
  valueTestID?: string;
  unitCurrency?: string;
  /** Always two; left out, as the tenant writes amounts. */
  hasDecimals?: boolean;
  /** Takes the amount off in a row that is there to be read. */
  showValuePoint?: boolean;
  /** A coupon that gives goods for goods: there is no amount to it. */
  isCouponBuyXGetX?: boolean;
};

function chosenValue(props: OrderItemSelectProps): string {
  const { maxValueSelect, isCouponBuyXGetX, unitCurrency, hasDecimals } = props;
  const amount = convertToNumberSafely(props.amount);
  if (amount > 0 && !isCouponBuyXGetX)
    return `-${moneyOf(Math.min(amount, maxValueSelect || Infinity), unitCurrency, hasDecimals)}`;
  const isApplied = amount === 0 && isCouponBuyXGetX;
  return translate(`payment.paymentConfirm.${isApplied ? 'applied' : 'select'}`);
}

/** A line of a payment's summary: what it is, and what it comes to. */
export const OrderItemSelect = memo(function OrderItemSelect(props: OrderItemSelectProps) {
  const { title, hasSelect, loading, disabled, onPress, testID = '' } = props;
  const spinner = loading && <Loading size="small" color={colors.primary} />;
  const plain = spinner || (
    <Text variants="bodyLarge" style={props.styleTotalText} testID={props.valueTestID}>
      {(props.showValuePoint ? '- ' : '') +
        moneyOf(props.amount, props.unitCurrency, props.hasDecimals)}
    </Text>
  );
  const value = spinner || (
    <Text
      variants="bodyLargeBold"
      color={colors.primary}
      testID={props.valueTestID ?? concatTestID(testID, 'item_content')}
    >
      {chosenValue(props)}
    </Text>
  );
  return (
    <View style={styles.row} testID={concatTestID(testID, 'container')}>
      <Text variants="bodyLarge" style={[styles.title, props.styleText]} testID={props.titleTestID}>
        {title}
      </Text>
      {hasSelect ? (
        <Touchable
          role="button"
          aria-label={`${title}, ${loading ? '' : chosenValue(props)}`}
          onPress={onPress}
          disabled={disabled || loading || !onPress}
          reach={10}
          style={[styles.select, disabled && styles.disabled]}
          testID={concatTestID(testID, 'select_button')}
        >
          {value}
          <Chevron size={20} color={colors.primary} />
        </Touchable>
      ) : (
        plain
      )}
    </View>
  );
});

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(space[3]) },
  title: { flexShrink: 1 },
  select: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[1]) },
  disabled: { opacity: 0.3 },
});
