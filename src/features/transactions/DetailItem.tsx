import { StyleSheet, View } from 'react-native';
import { logger, scaled } from '@/core';
import { IconButton, LightTheme, Text, toastSuccess, withIconResizeHOC } from '@/common-ui';
import { copyText } from '@/platform/clipboard';
import type { DetailRow } from './details';
import { translate } from './texts';

function copy(value: string) {
  copyText(value).then(
    () => toastSuccess(translate('transaction.transactionDetails.copySuccessful')),
    (error: Error) => logger.warn('Nothing copied:', error.message),
  );
}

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
            icon={() =>
              withIconResizeHOC(icons.copyTransactionCustom, { s: 24, color: colors.primary })
            }
            accessibilityLabel={translate('transaction.transactionDetails.copy', { title })}
            size={24}
            isFixSize
            style={styles.copy}
            onPress={() => copy(value)}
            testID="transaction_copy"
          />
        )}
        {field === 'orderId' &&
          withIconResizeHOC(icons.chevronRightCustom, { s: 24, color: colors.primary })}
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
