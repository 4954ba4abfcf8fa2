import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  HStack,
  IconButton,
  Image,
  LightTheme,
  SkeletonPlaceholder,
  Text,
  Touchable,
} from '@/common-ui';
import type { Biller } from '../flow/bill';
import { translate } from '../texts';
import { openBiller } from './openBiller';

type BillerRowProps = { biller: Biller; onFavoritePress: () => void };

export function BillerRow({ biller, onFavoritePress }: BillerRowProps) {
  const { businessName, logo, favoriteBillPayable } = biller;
  const name = businessName ?? '';
  return (
    <HStack alignItems="center" style={styles.row}>
      <Touchable
        role="button"
        aria-label={name}
        onPress={() => openBiller(biller)}
        style={styles.biller}
      >
        <Image source={{ uri: logo ?? undefined }} rounded style={styles.logo} />
        <Text variants="bodyLargeBold" numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </Touchable>
      <IconButton
        icon={favoriteBillPayable ? heartFill : heartOutline}
        accessibilityLabel={translate(
          `payBill.favorite.${favoriteBillPayable ? 'remove' : 'add'}`,
          {
            name,
          },
        )}
        size={24}
        isFixSize
        onPress={onFavoritePress}
      />
    </HStack>
  );
}

export const BillerRowSkeleton = () => (
  <View testID="ListMerchant_skeleton">
    <SkeletonPlaceholder style={styles.row}>
      <SkeletonPlaceholder.Item style={styles.logo} />
      <SkeletonPlaceholder.Item height={18} style={styles.name} />
    </SkeletonPlaceholder>
  </View>
);

const { borderWidths, colors, components, sizes, space } = LightTheme;
const { heartFill, heartOutline } = components.icons;
const side = scaled(sizes[16]);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[4]),
    marginHorizontal: scaled(sizes.horizontalPadding),
    // The list leaves as much below the line.
    paddingBottom: scaled(space[3]),
    borderBottomWidth: borderWidths.tiny,
    borderBottomColor: colors.black12,
  },
  biller: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaled(space[4]) },
  logo: { width: side, height: side, borderRadius: side / 2 },
  name: { flex: 1 },
});
