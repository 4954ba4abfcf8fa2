import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AppService,
  convertToNumberSafely,
  formatNumberInput,
  scaled,
  toMoneyString,
  unFormatNumberInput,
} from '@/core';
import {
  Button,
  DrawerSheet,
  Footer,
  LightTheme,
  Note,
  type SheetHandle,
  Text,
  TextInputBase,
  useOnceDrawn,
} from '@/common-ui';
import { groupedPoints, suggestedPoints, typedPoints } from './pointEntry';
import { translate } from './texts';

type PointRedemptionDrawerProps = {
  visible?: boolean;
  /** It has closed: the caller clears `visible`. */
  onDismiss?: () => void;
  /** Hears how many points the member gives. */
  onSuccess?: (points: number) => void;
  /** What one point is worth. */
  exchangeRate: number;
  pointBalance?: number;
  /** What points could pay. */
  totalAmount?: number;
  /** A further limit; 0 for none. */
  maximumPoints?: number;
  /** What was chosen before. */
  initValue?: number;
};

const testID = 'point_redemption_drawer';
const plain = (points: number) => toMoneyString(points, { forceDecimalDigits: false });

/** How many points are spent on a payment. */
export function PointRedemptionDrawer({
  visible = false,
  onDismiss,
  onSuccess,
  exchangeRate,
  pointBalance = 0,
  totalAmount = 0,
  maximumPoints,
  initValue,
}: PointRedemptionDrawerProps) {
  const sheet = useRef<SheetHandle>(null);
  const [wasVisible, setWasVisible] = useState(false);
  const [entry, setEntry] = useState('');
  if (visible !== wasVisible) {
    setWasVisible(visible);
    const given = { exchangeRate, pointBalance, totalAmount, initValue };
    if (visible) setEntry(formatNumberInput(suggestedPoints(given)));
  }

  const points = convertToNumberSafely(unFormatNumberInput(entry));
  const most = maximumPoints ? Math.min(pointBalance, maximumPoints) : pointBalance;
  const isWorthSomething = exchangeRate > 0 || points === 0;
  const currency = AppService.instance.currency;

  const redeem = useOnceDrawn(() => {
    if (points > most || !isWorthSomething) return;
    onSuccess?.(points);
    sheet.current?.close();
  });

  return (
    <DrawerSheet
      sheet={sheet}
      visible={visible}
      onDismiss={onDismiss}
      title={translate('payment.paymentConfirm.pointRedemption')}
      testIDs={{ close: `${testID}_close_icon` }}
      testID={testID}
      footer={
        <Footer safeAreaBottom={false} spacing="3" paddingTop="3" paddingBottom="3">
          <View style={styles.line} collapsable={false} aria-live="polite">
            <Text variants="bodyLarge" testID={`${testID}_you_will_redeem_title`}>
              {translate('payment.paymentConfirm.youWillRedeem')}
            </Text>
            <Text variants="h5" testID={`${testID}_you_will_redeem_value`}>
              {toMoneyString(points * exchangeRate, { symbol: currency })}
            </Text>
          </View>
          <Button
            text={translate('payment.paymentConfirm.btnRedeem')}
            disabled={points > most || !isWorthSomething}
            onPress={redeem}
            testID={`${testID}_confirm_redeem`}
          />
        </Footer>
      }
    >
      <View style={styles.body}>
        <Note testID={`${testID}_exchange_rate_value`}>
          {translate('payment.paymentConfirm.exchangeRate', {
            amount: `${currency} ${Number(exchangeRate.toPrecision(4))}`,
          })}
        </Note>
        <View style={styles.line}>
          <Text variants="bodyLarge" testID={`${testID}_balance_title`}>
            {translate('payment.paymentConfirm.pointsBalance')}
          </Text>
          <Text variants="bodyLargeBold" testID={`${testID}_balance_value`}>
            {translate('payment.paymentConfirm.points', {
              value: plain(pointBalance),
              suffix: pointBalance === 1 ? '' : 's',
            })}
          </Text>
        </View>
        <Text variants="bodyLarge" testID={`${testID}_point_use_title`}>
          {translate('payment.paymentConfirm.lblPointsOfUse')}
        </Text>
        <TextInputBase.SubFix
          value={entry}
          onChangeText={(typed) => setEntry((before) => typedPoints(typed, before))}
          onBlur={() => setEntry((left) => groupedPoints(left) ?? left)}
          onSubmitEditing={redeem}
          suffixText={translate('payment.loadWithPoints.points')}
          placeholder={translate('payment.paymentConfirm.enterPoint')}
          accessibilityLabel={translate('payment.paymentConfirm.lblPointsOfUse')}
          keyboardType="numeric"
          returnKeyType="done"
          maxLength={18}
          {...(most > 0 &&
            points > most && {
              status: 'Error',
              messageError: translate('payment.paymentConfirm.msgPointsOfUse', {
                point: plain(most),
              }),
            })}
          testID={`${testID}_point_input`}
        />
      </View>
    </DrawerSheet>
  );
}

const { sizes, space } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(space[3]), padding: scaled(sizes.horizontalPadding) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
