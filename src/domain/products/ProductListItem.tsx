import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { formatPoint, scaled, toMoneyString } from '@/core';
import { concatTestID, Image, LightTheme, OldPrice, Text, Touchable, typeStyle } from '@/common-ui';
import { CashbackPoint } from './CashbackPoint';
import { PromotionRibbon } from './PromotionRibbon';
import { translate } from './texts';

type ProductListItemProps = {
  title?: string;
  urlImage?: string | null;
  width: number;
  /** Stands before every price. */
  currency?: string | null;
  valuePrice?: number;
  /** 0 for none. */
  valueDiscountPrice?: number;
  /** In percent. */
  discount?: number;
  cashbackPoint?: number;
  /** What it costs in points; only where points buy it. */
  points?: number;
  isPaidWithPoints?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  testID?: string;
};

/** The tile of a product: what it looks like, what it costs, and what is taken off or given back. */
export const ProductListItem = memo(function ProductListItem({
  title,
  urlImage,
  width,
  currency,
  valuePrice = 0,
  valueDiscountPrice = 0,
  discount = 0,
  cashbackPoint = 0,
  points = 0,
  isPaidWithPoints = false,
  style,
  onPress,
  testID = '',
}: ProductListItemProps) {
  const asMoney = (amount: number) => toMoneyString(amount, { symbol: currency ?? undefined });
  const amount = valueDiscountPrice > 0 ? valueDiscountPrice : valuePrice;
  const isPriced = amount > 0 && !!currency;
  const isReduced =
    isPriced && valueDiscountPrice > 0 && !!valuePrice && valueDiscountPrice !== valuePrice;

  return (
    <Touchable onPress={onPress} style={[{ width }, style]}>
      <View style={{ width: width - 2 }}>
        <Image
          source={urlImage ? { uri: urlImage } : undefined}
          ratio="oneToOne"
          style={styles.picture}
          testID={testID}
        />
        {!!cashbackPoint && (
          <CashbackPoint
            cashbackPoint={cashbackPoint}
            testID={concatTestID(testID, 'cashbackPoint')}
          />
        )}
      </View>
      <Text
        variants="bodyBold"
        numberOfLines={2}
        style={styles.title}
        testID={concatTestID(testID, 'title')}
      >
        {title}
      </Text>
      <View style={styles.prices}>
        <Text
          variants="bodyBold"
          color={isPaidWithPoints ? colors.black60 : colors.primary}
          testID={concatTestID(testID, 'valuePrice')}
        >
          {isPriced ? asMoney(amount) : ''}
        </Text>
        {isReduced && (
          <OldPrice
            variants="body"
            fontSize={12}
            color={colors.black60}
            testID={concatTestID(testID, 'valueDiscountPrice')}
          >
            {asMoney(valuePrice)}
          </OldPrice>
        )}
      </View>
      {isPaidWithPoints && points > 0 && (
        <Text
          variants="bodyBold"
          color={colors.primary}
          testID={concatTestID(testID, 'valuePrice')}
        >
          {formatPoint(points)}
        </Text>
      )}
      {!!discount && (
        <PromotionRibbon
          content={translate('percentOff', { percent: discount })}
          testID={concatTestID(testID, 'promotion_ribbon')}
        />
      )}
    </Touchable>
  );
});

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  picture: { borderRadius: scaled(radius.lg) },
  title: {
    // Prices side by side stand in one line, however long the titles are.
    minHeight: 2 * Number(typeStyle({ variants: 'bodyBold' }).lineHeight),
    marginVertical: scaled(space[1]),
  },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: scaled(space[1]) },
});
