import { StyleSheet } from 'react-native';
import { openMap, scaled, scaledSize } from '@/core';
import {
  Chevron,
  LightTheme,
  SkeletonPlaceholder,
  Text,
  Touchable,
  withIconResizeHOC,
} from '@/common-ui';
import type { StoreInfo } from '@/domain/merchants/storeSlice';

type LocationProps = { store: StoreInfo; address: string; isWaiting: boolean };

/** Where the store is. A press shows it on the map. */
export function Location({ store: { latitude, longitude }, address, isWaiting }: LocationProps) {
  const isOnMap = !!latitude && !!longitude;
  if (isWaiting && !address)
    return (
      <SkeletonPlaceholder style={styles.box}>
        <SkeletonPlaceholder.Item width="100%" height={scaledSize.scale(20)} />
      </SkeletonPlaceholder>
    );
  if (!address && !isOnMap) return null;
  return (
    <Touchable
      disabled={!isOnMap}
      onPress={() => isOnMap && void openMap({ latitude, longitude })}
      style={styles.box}
      testID="store_location"
    >
      {withIconResizeHOC(icons.locationCustom, { s: 20, color: colors.primary })}
      <Text variants="body" numberOfLines={1} style={styles.text}>
        {address}
      </Text>
      {isOnMap && <Chevron size={20} color={colors.primary} />}
    </Touchable>
  );
}

const { colors, components, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Math.max(scaledSize.scale(40), 44),
    gap: scaled(space[2]),
    paddingHorizontal: scaled(space[3]),
    marginHorizontal: scaled(space[4]),
    marginBottom: scaled(space[4]),
    borderRadius: scaledSize.scale(8),
    backgroundColor: colors.grayscale2,
  },
  text: { flex: 1 },
});
