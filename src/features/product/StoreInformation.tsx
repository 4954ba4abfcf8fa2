import { StyleSheet, View } from 'react-native';
import { convertToNumberSafely, scaled, scaledSize } from '@/core';
import { Button, ImageBase, LightTheme, SkeletonPlaceholder, Text } from '@/common-ui';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { Rating, starSide } from './Rating';
import { translate } from './texts';

type StoreInformationProps = {
  store: StoreInfo;
  /** More than its name may still come. */
  isWaiting?: boolean;
  onPress: () => void;
  testID: string;
};

/** Who sells it, and the way there. */
export function StoreInformation({ store, isWaiting, onPress, testID }: StoreInformationProps) {
  const { kzImg, plimName, starRank } = store;
  if (isWaiting && !plimName) return <StoreSkeleton />;
  return (
    <View style={styles.row}>
      <ImageBase
        source={kzImg ? { uri: kzImg } : undefined}
        rounded
        style={styles.picture}
        testID={`${testID}_avatar`}
      />
      <View style={styles.texts}>
        <Text variants="bodyLargeBold" numberOfLines={1} testID={`${testID}_store_name`}>
          {plimName}
        </Text>
        {isWaiting ? (
          <View style={styles.stars} />
        ) : (
          <Rating
            rating={Math.round(convertToNumberSafely(starRank))}
            testID={`${testID}_store_rating`}
          />
        )}
      </View>
      <Button
        size="small"
        type="secondary"
        text={translate('buyProduct.visitStore')}
        onPress={onPress}
        testID={`${testID}_store_detail`}
      />
    </View>
  );
}

/** In its place, until it is known who sells it. */
export const StoreSkeleton = () => (
  <SkeletonPlaceholder angle="leftTopToBottomRight" style={styles.row}>
    <SkeletonPlaceholder.Item width={side} height={side} borderRadius={side / 2} />
    <SkeletonPlaceholder.Item style={styles.texts}>
      <SkeletonPlaceholder.Item width="100%" height={20} />
      <SkeletonPlaceholder.Item width="50%" height={20} />
    </SkeletonPlaceholder.Item>
    <SkeletonPlaceholder.Item width={88} height={32} />
  </SkeletonPlaceholder>
);

const { colors, sizes, space } = LightTheme;
const side = scaled(56);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    minHeight: scaledSize.verticalScale(88),
    paddingHorizontal: scaled(sizes.horizontalPadding),
    backgroundColor: colors.white,
  },
  picture: { width: side, height: side, borderWidth: 1, borderColor: colors.black12 },
  texts: { flex: 1, gap: scaled(space[1]) },
  stars: { height: starSide },
});
