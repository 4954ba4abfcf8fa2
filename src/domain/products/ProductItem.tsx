import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { capitalizeEachWord, convertToNumberSafely, scaled, scaledSize } from '@/core';
import { LightTheme, SkeletonPlaceholder } from '@/common-ui';
import { discountedPriceOf, priceOf, type Product } from './product';
import { ProductListItem } from './ProductListItem';

type ProductItemProps = {
  item: Product;
  width: number;
  /** Its place in a grid of two columns. Left out in a row. */
  index?: number;
  /** Where points buy it: what it costs in points. */
  showRewardPoint?: boolean;
  onPress?: (item: Product) => void;
  testID?: string;
};

/** In a grid the outer edges keep off the screen's; each column is half as wide as the grid. */
const columnOf = (index: number | undefined) =>
  index === undefined ? undefined : index % 2 ? styles.right : styles.left;

export const ProductItem = memo(function ProductItem({
  item,
  width,
  index,
  showRewardPoint = false,
  onPress,
  testID,
}: ProductItemProps) {
  const worth = convertToNumberSafely(item.pointToPrice);
  return (
    <ProductListItem
      title={capitalizeEachWord(item.title ?? '')}
      urlImage={item.urlImage}
      width={width}
      currency={item.locale?.currency}
      valuePrice={priceOf(item)}
      valueDiscountPrice={discountedPriceOf(item)}
      discount={convertToNumberSafely(item.discount)}
      cashbackPoint={convertToNumberSafely(item.cashbackPoint)}
      points={worth && convertToNumberSafely(item.discountPrice) / worth}
      isPaidWithPoints={showRewardPoint}
      style={columnOf(index)}
      onPress={onPress && (() => onPress(item))}
      testID={testID}
    />
  );
});

/** How wide a tile of a two-column grid is in this window. */
export const useProductWidth = () => (useWindowDimensions().width - scaled(space[12])) / 2;

/** In place of a tile. `index` as for the tile. */
export const ProductItemPlaceholder = memo(function ProductItemPlaceholder({
  index,
}: {
  index?: number;
}) {
  const column = useProductWidth();
  const width = index === undefined ? scaledSize.scale(126) : column;
  return (
    <View style={columnOf(index)}>
      <SkeletonPlaceholder angle="leftTopToBottomRight" style={styles.bars}>
        <SkeletonPlaceholder.Item
          width={width}
          height={width}
          borderRadius={index === undefined ? undefined : scaled(radius.lg)}
        />
        <SkeletonPlaceholder.Item
          width={width}
          height={scaledSize.verticalScale(18)}
          style={styles.title}
        />
        <SkeletonPlaceholder.Item width={width / 2} height={scaledSize.verticalScale(16)} />
      </SkeletonPlaceholder>
    </View>
  );
});

const { radius, space } = LightTheme;
const edge = scaled(space[4]);

const styles = StyleSheet.create({
  left: { marginLeft: edge, marginRight: 0, alignSelf: 'flex-start' },
  right: { marginLeft: 0, marginRight: edge, alignSelf: 'flex-end' },
  bars: { gap: scaled(space[2]) },
  // It may have a second line.
  title: { marginBottom: scaled(space[5]) },
});
