import { StyleSheet } from 'react-native';
import { convertToNumberSafely, toMoneyString } from '@/core';
import { concatTestID, LightTheme, Panel, Text } from '@/common-ui';
import { translate } from './texts';

type CashbackProps = { point: unknown; testID?: string };

/** The points that a payment earns; nothing where it earns none. */
export function Cashback({ point, testID = '' }: CashbackProps) {
  const points = convertToNumberSafely(point);
  if (points <= 0) return null;
  const value =
    points > 1
      ? translate('payment.paymentConfirm.pointsValue', {
          value: toMoneyString(points, { forceDecimalDigits: false, shorten: true }),
        })
      : translate('payment.paymentConfirm.pointValue', { value: points });
  return (
    <Panel style={styles.row} testID={testID}>
      <Text variants="bodyLarge" testID={concatTestID(testID, 'label')}>
        {translate('payment.paymentConfirm.caskBack')}
      </Text>
      <Text
        variants="bodyLargeBold"
        color={LightTheme.colors.success}
        testID={concatTestID(testID, 'point')}
      >
        {value}
      </Text>
    </Panel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
