import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { concatTestID, LightTheme, Text } from '@/common-ui';

const groups = [0, 1, 2];
const dots = [0, 1, 2, 3];

/** The number of an account or card, of which only the last digits are shown. */
export const BankNumber = ({ last4, testID }: { last4: string; testID: string }) => (
  <View accessible aria-label={`*${last4}`} style={styles.number}>
    {groups.map((group) => (
      <View key={group} style={styles.group}>
        {dots.map((dot) => (
          <View key={dot} style={styles.dot} />
        ))}
      </View>
    ))}
    <Text variants="h3" testID={concatTestID(testID, 'last4')}>
      {last4}
    </Text>
  </View>
);

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  number: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[4]) },
  group: { flexDirection: 'row', gap: scaled(space[1]) },
  dot: {
    width: scaled(8),
    height: scaled(8),
    borderRadius: scaled(radius.full),
    backgroundColor: colors.darkText,
  },
});
