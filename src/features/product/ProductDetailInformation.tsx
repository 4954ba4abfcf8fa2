import { ScrollView, StyleSheet, View } from 'react-native';
import { AppService, convertToNumberSafely, scaled, scaledSize, toMoneyString } from '@/core';
import {
  Chevron,
  Chip,
  Image,
  LightTheme,
  OldPrice,
  SkeletonPlaceholder,
  Text,
  Touchable,
} from '@/common-ui';
import { discountedPriceOf, priceOf, type Product } from '@/domain/products/product';
import { translate } from './texts';

type ProductDetailInformationProps = {
  product: Product;
  /** A picture of each variant. */
  productImages: string[];
  /** What there is to choose, by name. */
  attributes: string[];
  /** Both are still to come. */
  isWaiting?: boolean;
  onSelectVariant: () => void;
  testID: string;
};

/** What a product is called, what it costs, and the way to choose one. */
export function ProductDetailInformation({
  product,
  productImages,
  attributes,
  isWaiting = false,
  onSelectVariant,
  testID,
}: ProductDetailInformationProps) {
  const { title, locale } = product;
  const discount = convertToNumberSafely(product.discount);
  const cashbackPoint = convertToNumberSafely(product.cashbackPoint);
  const money = (amount: number) =>
    locale && amount
      ? toMoneyString(amount, { symbol: locale.currency || AppService.instance.currency })
      : '';
  const price = money(priceOf(product));

  return (
    <View style={styles.panel} testID={testID}>
      <Text variants="bodyLarge" role="heading" testID={`${testID}_product_name`}>
        {title}
      </Text>
      <View style={styles.prices} testID={`${testID}_price_container`}>
        <Text variants="h4" color={colors.primary} testID={`${testID}_product_price`}>
          {discount > 0 ? money(discountedPriceOf(product)) : price}
        </Text>
        {discount > 0 && (
          <>
            <OldPrice
              variants="bodyLarge"
              color={colors.black60}
              testID={`${testID}_product_origin_price`}
            >
              {price}
            </OldPrice>
            <Chip variant="saleoff" value={discount} testID={`${testID}_chip_discount`} />
          </>
        )}
        {cashbackPoint > 0 && (
          <Chip variant="cashback" value={cashbackPoint} testID={`${testID}_chip_cashback`} />
        )}
      </View>
      {isWaiting && (
        <SkeletonPlaceholder style={styles.toCome}>
          <SkeletonPlaceholder.Item width={side} height={side} />
          <SkeletonPlaceholder.Item width="100%" height={side} />
        </SkeletonPlaceholder>
      )}
      {!!productImages.length && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={side + gap}
          decelerationRate="fast"
          contentContainerStyle={styles.strip}
          testID={`${testID}_image_scroll_view`}
        >
          {productImages.map((uri, index) => (
            <Touchable
              key={index}
              // The row below leads to the same, and says what there is to choose.
              aria-hidden
              tabIndex={-1}
              onPress={onSelectVariant}
              testID={`${testID}_image_press_${index}`}
            >
              <Image
                source={{ uri }}
                style={styles.variant}
                testID={`${testID}_image_item_${index}`}
              />
            </Touchable>
          ))}
        </ScrollView>
      )}
      {!!attributes.length && (
        <Touchable onPress={onSelectVariant} testID={`${testID}_variant_selection`}>
          <View style={styles.selection} testID={`${testID}_variant_selection_border`}>
            <Text
              variants="bodyLarge"
              numberOfLines={1}
              style={styles.names}
              testID={`${testID}_variant_selection_text`}
            >
              {`${translate('payment.paymentConfirm.select')} ${attributes.join(', ')}`}
            </Text>
            <Chevron testID={`${testID}_variant_selection_icon`} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

const { colors, radius, sizes, space } = LightTheme;
const side = scaledSize.verticalScale(48);
const gap = scaled(8);

const styles = StyleSheet.create({
  panel: {
    gap: scaled(space[3]),
    padding: scaled(sizes.horizontalPadding),
    backgroundColor: colors.white,
  },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap },
  toCome: { gap: scaled(space[3]) },
  strip: { gap },
  variant: { width: side, height: side },
  selection: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaledSize.verticalScale(48),
    paddingHorizontal: scaled(space[3]),
    borderWidth: 1,
    borderColor: colors.black12,
    borderRadius: scaled(radius.lg),
  },
  names: { flexShrink: 1 },
});
