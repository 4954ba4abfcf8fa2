import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Chevron, copyWithToast, IconButton, LightTheme, Text } from '@/common-ui';
import type { DetailRow } from './details';
import { translate } from './texts';

const copy = (value: string) =>
  copyWithToast(value, translate('transaction.transactionDetails.copySuccessful'));

/** One fact of a transaction. What support asks for can be copied. */
export function DetailItem({ field, value, color }: DetailRow) {
  const title = translate(`transaction.transactionDetails.sectionItemTitle.${field}`);
  return (
    <View style={styles.row}>
      <Text
        variants="bodyLarge"
        color={colors.secondaryText}
        numberOfLines={2}
        style={styles.title}
      >
        {title}
      </Text>
      <View style={styles.end}>
        <Text
          variants="bodyLargeBold"
          color={color}
          numberOfLines={2}
          style={styles.value}
          testID={`transaction_${field}`}
        >
          {value}
        </Text>
        {field === 'transactionId' && (
          <IconButton
            icon={icons.copyTransactionCustom}
            iconColor={colors.primary}
            accessibilityLabel={translate('transaction.transactionDetails.copy', { title })}
            size={24}
            isFixSize
            style={styles.copy}
            onPress={() => copy(value)}
            testID="transaction_copy"
          />
        )}
        {field === 'orderId' && <Chevron color={colors.primary} />}
      </View>
    </View>
  );
}

const { colors, components, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaled(space[3]) },
  title: { flex: 4 },
  end: { flex: 6, flexDirection: 'row', alignItems: 'center', gap: scaled(space[2]) },
  value: { flex: 1, textAlign: 'right' },
  copy: { margin: 0 },
});
