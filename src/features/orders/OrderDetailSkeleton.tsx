import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, SkeletonPlaceholder } from '@/common-ui';
import { TicketConfirmationSkeleton } from '@/domain/paying/skeletons';

const { Item } = SkeletonPlaceholder;

/** In place of an order: how far it is, and then what every purchase has. */
export const OrderDetailSkeleton = () => (
  <View style={styles.column} aria-busy>
    <SkeletonPlaceholder style={styles.status}>
      <Item width={32} height={32} borderRadius={16} />
      <Item flex={1} gap={4}>
        <Item width={120} height={18} />
        <Item width="100%" height={18} />
      </Item>
    </SkeletonPlaceholder>
    <TicketConfirmationSkeleton />
  </View>
);

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  column: { gap: scaled(space[3]) },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    padding: scaled(space[4]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.warning8,
  },
});
