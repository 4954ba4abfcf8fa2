import { ScrollView, StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, SelectionChip } from '@/common-ui';
import { translate } from '../texts';

const categories = [
  'all',
  'transactions',
  'orders',
  'connections',
  'promotions',
  'updates',
] as const;

type FilterWidgetProps = {
  /** The member wants to see all of them. */
  onAll?: () => void;
};

/** The categories of notifications, in one row. Only "All" can be pressed so far. */
export const FilterWidget = ({ onAll }: FilterWidgetProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.bar}
    contentContainerStyle={styles.chips}
  >
    {categories.map((category) => (
      <SelectionChip
        key={category}
        text={translate(`notification.category.${category}`)}
        focused={category === 'all'}
        disabled={category !== 'all'}
        onPress={onAll}
      />
    ))}
  </ScrollView>
);

const { space } = LightTheme;

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  chips: { gap: scaled(space[2]), padding: scaled(space[4]) },
});
