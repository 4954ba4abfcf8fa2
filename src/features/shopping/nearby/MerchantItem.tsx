import { StyleSheet, View } from 'react-native';
import { convertToNumberSafely, scaled, scaledSize } from '@/core';
import {
  Chip,
  Image,
  LightTheme,
  SkeletonPlaceholder,
  Text,
  Touchable,
  withIconResizeHOC,
} from '@/common-ui';
import { cashbackWords } from '@/domain/merchants/MerchantFacts';
import type { MerchantNearby } from '@/domain/merchants/nearbyCases';
import { translate } from '../texts';

type MerchantItemProps = { merchant: MerchantNearby; onPress: () => void };

/** A merchant as a shopper looks for one: what it looks like, how far it is, what it gives. */
export function MerchantItem({ merchant, onPress }: MerchantItemProps) {
  const { kzImg, plimName, distanceUser, cashbackMax, storeDiscount } = merchant;
  const discount = convertToNumberSafely(storeDiscount);
  const miles = convertToNumberSafely(distanceUser).toFixed(2);
  return (
    <Touchable onPress={onPress} style={[styles.card, styles.row]}>
      <Image source={{ uri: kzImg ?? undefined }} isFramed={false} style={styles.picture} />
      <View style={styles.texts}>
        <Text variants="bodyLargeBold" numberOfLines={2}>
          {plimName}
        </Text>
        <View style={styles.line}>
          {withIconResizeHOC(components.icons.locationCustom, { s: 16 })}
          <Text variants="caption" color={colors.grayscale80}>
            {`${miles} ${translate('miles')}`}
          </Text>
        </View>
        <View style={styles.line}>
          {discount > 0 && <Chip variant="saleoff" value={discount} />}
          {convertToNumberSafely(cashbackMax) > 0 && (
            <Chip variant="cashback" value={cashbackWords(cashbackMax)} />
          )}
        </View>
      </View>
    </Touchable>
  );
}

const { Item } = SkeletonPlaceholder;

export const SkeletonMerchantItem = () => (
  <SkeletonPlaceholder style={styles.row}>
    <Item style={styles.picture} />
    <Item style={styles.texts}>
      <Item width="100%" height={20} />
      <Item width="60%" height={20} />
      <Item width="60%" height={20} />
    </Item>
  </SkeletonPlaceholder>
);

const { colors, components, radius, shadows, space } = LightTheme;
const side = scaledSize.scale(96);

const styles = StyleSheet.create({
  card: {
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.background,
    ...shadows[1],
  },
  row: {
    flexDirection: 'row',
    gap: scaled(space[3]),
    marginHorizontal: scaled(space[4]),
    padding: scaled(space[2]),
  },
  picture: { width: side, height: side, borderRadius: 4 },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: scaled(space[1]) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scaled(space[1]) },
});
