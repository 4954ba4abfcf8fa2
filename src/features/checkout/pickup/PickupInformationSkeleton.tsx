import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { SkeletonPlaceholder } from '@/common-ui';

const { Item } = SkeletonPlaceholder;

/** In place of the form's five fields. */
export const PickupInformationSkeleton = () => (
  <View style={styles.fields}>
    {[1, 2, 3, 4, 5].map((field) => (
      <SkeletonPlaceholder key={field} style={styles.field}>
        <Item width={120} height={24} />
        <Item width="100%" height={48} />
      </SkeletonPlaceholder>
    ))}
  </View>
);

const styles = StyleSheet.create({
  fields: { gap: scaled(16) },
  field: { gap: scaled(4) },
});
