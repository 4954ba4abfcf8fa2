import { StyleSheet, View } from 'react-native';
import { moneyOf, scaled, unknownFigure } from '@/core';
import {
  Button,
  concatTestID,
  Footer,
  type FooterProps,
  LightTheme,
  Loading,
  SkeletonPlaceholder,
  Text,
} from '@/common-ui';
import { translate } from './texts';

type YouWillPayProps = {
  /** "You will pay" when left out. */
  title?: string;
  /** Nothing while it isn't known: a payment of 0.00 is one that costs nothing. */
  total?: number;
  currencyUnit?: string;
  /** Always two; left out, as the tenant writes amounts. */
  hasDecimals?: boolean;
  loadingTotal?: boolean;
  loadingPayment?: boolean;
  /** The button's word; "Pay" when left out. */
  action?: string;
  disabled?: boolean;
  onProcessPayment?: () => void;
  shadow?: FooterProps['shadow'];
  testID?: string;
  /** Where they don't follow from `testID`. */
  testIDs?: { total: string; button: string };
};

/** The foot of every confirmation: what it comes to, and the button that pays. */
export const YouWillPay = ({
  title = translate('payment.paymentConfirm.youWillPay'),
  total,
  currencyUnit,
  hasDecimals,
  loadingTotal = false,
  loadingPayment = false,
  action = translate('payment.paymentConfirm.pay'),
  disabled = false,
  onProcessPayment,
  shadow,
  testID = '',
  testIDs = {
    total: concatTestID(testID, 'total_value'),
    button: concatTestID(testID, 'button_payment_confirm'),
  },
}: YouWillPayProps) => (
  <Footer shadow={shadow} paddingTop="3" paddingBottom="3" style={styles.foot}>
    <View style={styles.row} collapsable={false} aria-live="polite">
      <Text variants="bodyLarge" testID={concatTestID(testID, 'total_title')}>
        {title}
      </Text>
      {loadingTotal ? (
        <Loading size="small" color={LightTheme.colors.primary} />
      ) : (
        <Text variants="h4" testID={testIDs.total}>
          {total === undefined ? unknownFigure : moneyOf(total, currencyUnit, hasDecimals)}
        </Text>
      )}
    </View>
    <Button
      text={action}
      onPress={onProcessPayment}
      loading={loadingPayment}
      disabled={disabled || loadingTotal || loadingPayment}
      testID={testIDs.button}
    />
  </Footer>
);

type YouWillPaySkeletonProps = { testID?: string; paddingBottom?: FooterProps['paddingBottom'] };

export const YouWillPaySkeleton = ({
  testID = '',
  paddingBottom = '3',
}: YouWillPaySkeletonProps) => (
  <Footer
    paddingTop="3"
    paddingBottom={paddingBottom}
    style={styles.foot}
    testID={concatTestID(testID, 'skeleton')}
  >
    <SkeletonPlaceholder style={styles.row}>
      <SkeletonPlaceholder.Item width={120} height={20} />
      <SkeletonPlaceholder.Item width={64} height={20} />
    </SkeletonPlaceholder>
    <Button text={translate('payment.paymentConfirm.pay')} disabled />
  </Footer>
);

const { lineHeights, space } = LightTheme;

const styles = StyleSheet.create({
  foot: { gap: scaled(space[3]) },
  // As high while the total is on its way, so that nothing moves when it comes.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: lineHeights.h4,
  },
});
