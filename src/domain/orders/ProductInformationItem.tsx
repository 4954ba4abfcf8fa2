import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { convertToNumberSafely, moneyOf, scaled, scaledSize } from '@/core';
import { Image, LightTheme, OldPrice, Text } from '@/common-ui';
import { type Line, optionsOf, variantOf } from './line';
import { LineQuantity, type LineQuantityProps } from './LineQuantity';
import { translate } from './texts';

export type ProductInformationItemProps = LineQuantityProps & {
  cartItem: Line;
  locale?: { currency?: string | null } | null;
  isGift?: boolean;
  /** Its quantity can be changed, and the line be taken out. Else it is there to be read. */
  isShoppingCartFlow?: boolean;
  testID?: string;
  /** Names its parts, where their names don't follow from `testID`. An option comes with the place of its group. */
  idOf?: (part: string, group?: number) => string;
};

/** One product of a purchase: what it is, what was chosen of it, and what it costs. */
export const ProductInformationItem = memo(function ProductInformationItem({
  cartItem,
  locale,
  isGift = false,
  isShoppingCartFlow = false,
  testID = '',
  idOf = (part, group) => [testID, part, group].filter((word) => word !== undefined).join('_'),
  ...cart
}: ProductInformationItemProps) {
  const { title, imagePreview, urlImage, imageSource } = cartItem;
  const address = imagePreview || urlImage;
  const variant = !isGift && variantOf(cartItem);
  const options = isGift ? [] : optionsOf(cartItem);

  const price = convertToNumberSafely(cartItem.discountPrice);
  const fullPrice = convertToNumberSafely(cartItem.priceWithoutDiscount);
  const priceText = (text: string) => (
    <Text variants="bodyBold" color={colors.primary} testID={idOf('price')}>
      {text}
    </Text>
  );

  let prices: ReactNode;
  if (isShoppingCartFlow)
    prices = (
      <View style={styles.prices}>
        {priceText(moneyOf(price, locale?.currency))}
        {!!fullPrice && price !== fullPrice && (
          <OldPrice
            variants="body"
            color={colors.secondaryText}
            testID={idOf('price_without_discount')}
          >
            {moneyOf(fullPrice, locale?.currency)}
          </OldPrice>
        )}
      </View>
    );
  else
    prices = (
      <View style={[styles.prices, styles.apart]}>
        {priceText(isGift ? translate('free') : price ? moneyOf(price, locale?.currency) : '')}
        <Text variants="body" testID={idOf('quantity')}>
          {`x${convertToNumberSafely(cartItem.quantity)}`}
        </Text>
      </View>
    );

  const isSoldOut = isShoppingCartFlow && cart.stockInUse === 0;
  return (
    <View style={styles.line}>
      <Image
        source={address ? { uri: address } : imageSource}
        ratio="oneToOne"
        style={[styles.picture, isSoldOut && styles.soldOut]}
        testID={idOf('image')}
      />
      <View style={styles.texts}>
        <View style={[styles.about, isSoldOut && styles.soldOut]}>
          {isGift && (
            <View style={styles.gift}>
              <Text variants="caption" color={colors.white} testID={idOf('gift_tag')}>
                {translate('gift').toUpperCase()}
              </Text>
            </View>
          )}
          <Text variants="bodyLarge" numberOfLines={2} testID={idOf('title')}>
            {title}
          </Text>
          {!!variant && (
            <Text variants="body" color={colors.secondaryText} testID={idOf('variant')}>
              {variant}
            </Text>
          )}
          {options.map(({ text, group }, index) => (
            <Text
              key={index}
              variants="body"
              color={colors.secondaryText}
              testID={idOf('selected_option', group)}
            >
              {text}
            </Text>
          ))}
          {prices}
        </View>
        {isShoppingCartFlow && <LineQuantity {...cart} title={title} testID={testID} />}
      </View>
    </View>
  );
});

const { colors, radius, space } = LightTheme;

/** Where the texts beside the picture start. */
export const textsStart = scaledSize.scale(64) + scaled(space[3]);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: scaled(space[3]) },
  picture: { width: scaledSize.scale(64), alignSelf: 'flex-start' },
  texts: { flex: 1, gap: scaled(space[1]) },
  about: { gap: scaled(space[1]) },
  // What there is to say and to do about it stays as clear as ever.
  soldOut: { opacity: 0.5 },
  gift: {
    alignSelf: 'flex-start',
    paddingHorizontal: scaled(space[2]),
    borderRadius: radius.full,
    backgroundColor: colors.primary,
  },
  prices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scaled(space[2]) },
  apart: { justifyContent: 'space-between' },
});
