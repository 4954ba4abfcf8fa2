import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Panel, SkeletonPlaceholder } from '@/common-ui';
import { TicketConfirmationSkeleton } from '@/domain/paying/skeletons';

const { Item } = SkeletonPlaceholder;

/** In place of the checkout: above what every confirmation has stand the ways to choose from. */
export const OrderConfirmationSkeleton = ({ testID }: { testID?: string }) => (
  <View style={styles.column} testID={testID}>
    <Panel>
      <SkeletonPlaceholder style={styles.column}>
        <Item width={140} height={20} />
        <Item style={styles.row}>
          <Item flex={1} height={40} borderRadius={20} />
          <Item flex={1} height={40} borderRadius={20} />
        </Item>
      </SkeletonPlaceholder>
    </Panel>
    <TicketConfirmationSkeleton />
  </View>
);

const styles = StyleSheet.create({
  column: { gap: scaled(12) },
  row: { flexDirection: 'row', gap: scaled(12) },
});
