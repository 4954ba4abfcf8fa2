import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Image, LightTheme, SkeletonPlaceholder, Text } from '@/common-ui';
import type { StoreInfo } from '@/domain/merchants/storeSlice';

const testID = 'enter_amount_store_info';

const side = scaledSize.verticalScale(64);
const { Item } = SkeletonPlaceholder;

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: scaled(LightTheme.space[1]) },
  picture: { width: side, height: side, marginBottom: scaled(LightTheme.space[1]) },
});

const toCome = (
  <SkeletonPlaceholder style={styles.block}>
    <Item width={side} height={side} borderRadius={side / 2} marginBottom={4} />
    <Item width={140} height={20} />
    <Item width={100} height={18} />
  </SkeletonPlaceholder>
);

/** Whom the member is about to pay. */
export function StoreBlock({ store }: { store?: StoreInfo }) {
  if (!store) return toCome;
  const { imageMedium, plimName, cityName } = store;
  return (
    <View style={styles.block}>
      {!!imageMedium && (
        <Image
          source={{ uri: imageMedium }}
          rounded
          style={styles.picture}
          testID={`${testID}_image`}
        />
      )}
      <Text
        variants="bodyLargeBold"
        textAlignCenter
        numberOfLines={2}
        testID={`${testID}_plim_name`}
      >
        {plimName}
      </Text>
      {/* It may come later than the rest, and has its place. */}
      <Text
        variants="body"
        color={LightTheme.colors.secondaryText}
        textAlignCenter
        numberOfLines={2}
        testID={`${testID}_plim_city_name`}
      >
        {cityName || ' '}
      </Text>
    </View>
  );
}
