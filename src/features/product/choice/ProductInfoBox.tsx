import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moneyOf, scaled, scaledSize } from '@/core';
import {
  AppVectorIcons,
  type CarouselMediaItem,
  Divider,
  FullScreenImageDrawer,
  Image,
  LightTheme,
  OldPrice,
  Text,
  Touchable,
} from '@/common-ui';
import type { Product } from '@/domain/products/product';
import { translate } from '../texts';

/** Of all that are taken. */
export type Price = {
  price: number;
  discountPrice: number;
  /** The server hasn't said yet what the present choice costs. */
  isOld?: boolean;
};

type ProductInfoBoxProps = {
  picture: string;
  price: Price;
  locale: Product['locale'];
  media: CarouselMediaItem[];
  testID: string;
};

/** What is being chosen, as it looks and costs by now. */
export function ProductInfoBox({ picture, price, locale, media, testID }: ProductInfoBoxProps) {
  const [isOpen, setOpen] = useState(false);
  const full = moneyOf(price.price, locale?.currency);
  const reduced = moneyOf(price.discountPrice, locale?.currency);

  return (
    <View testID={testID}>
      <View style={styles.row}>
        <Touchable
          aria-label={translate('buyProduct.openPicture')}
          disabled={!picture}
          onPress={() => setOpen(true)}
          testID={`${testID}_image_product`}
        >
          <Image source={picture ? { uri: picture } : undefined} style={styles.picture} />
          {!!picture && (
            <View style={styles.enlarge} testID={`${testID}_small_image`}>
              <AppVectorIcons name="fullscreen" size={scaled(16)} color={colors.white} />
            </View>
          )}
        </Touchable>
        <View
          style={[styles.prices, price.isOld && styles.old]}
          collapsable={false}
          aria-live="polite"
        >
          <Text variants="h4" color={colors.primary} numberOfLines={1} testID={`${testID}_price`}>
            {reduced}
          </Text>
          {full !== reduced && (
            <OldPrice
              variants="bodyLarge"
              color={colors.black60}
              numberOfLines={1}
              testID={`${testID}_price_without_discount`}
            >
              {full}
            </OldPrice>
          )}
        </View>
      </View>
      <Divider />
      <FullScreenImageDrawer
        isDrawerOpen={isOpen}
        onClose={() => setOpen(false)}
        listContent={media}
        currentImageUrl={picture}
        testID={`${testID}_full_screen`}
      />
    </View>
  );
}

const { colors, opacity, radius, sizes, space } = LightTheme;
const side = scaledSize.verticalScale(80);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(space[3]),
    paddingHorizontal: scaled(sizes.horizontalPadding),
    paddingBottom: scaled(space[3]),
  },
  picture: { width: side, height: side, borderRadius: scaled(radius.lg) },
  enlarge: {
    position: 'absolute',
    top: scaled(space[1]),
    right: scaled(space[1]),
    borderRadius: radius.sm,
    backgroundColor: colors.black38,
  },
  prices: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: scaled(space[2]),
  },
  old: { opacity: opacity[40] },
});
