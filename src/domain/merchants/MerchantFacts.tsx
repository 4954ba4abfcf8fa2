import { StyleSheet, View } from 'react-native';
import { capitalizeEachWord, convertToNumberSafely, scaled, toMoneyString } from '@/core';
import { AppVectorIcons, ChipCustom, LightTheme, Text } from '@/common-ui';
import type { MerchantNearby } from './nearbyCases';
import { translate } from './texts';

type Of = { merchant: MerchantNearby };

/** "5 Cashback Points" */
export function cashbackWords(cashbackMax: unknown): string {
  const points = toMoneyString(cashbackMax, { shorten: true, forceDecimalDigits: false });
  const point = convertToNumberSafely(cashbackMax) === 1 ? '' : 's';
  return `${points} ${translate('cashbackPoint', { point })}`;
}

/** "4.5" behind a star; nothing for a merchant whom nobody has rated. */
export function Rating({ merchant: { starRank } }: Of) {
  const stars = convertToNumberSafely(starRank);
  if (stars <= 0) return null;
  return (
    <View style={styles.fact}>
      <AppVectorIcons name="star" size={18} color={colors.warning} />
      <Text variants="body">{stars.toFixed(1)}</Text>
    </View>
  );
}

export const Category = ({ merchant: { nameCategory } }: Of) => (
  <Text variants="body" color={colors.secondaryText} numberOfLines={2}>
    {capitalizeEachWord(nameCategory ?? '')}
  </Text>
);

export const Distance = ({ merchant: { distanceUser } }: Of) => (
  <View style={styles.fact}>
    <AppVectorIcons name="location-on" size={18} color={colors.black60} />
    <Text variants="body">
      {translate('merchants.milesAway', { miles: convertToNumberSafely(distanceUser).toFixed(2) })}
    </Text>
  </View>
);

/** What a purchase there gives back, and what it takes off. */
export function Offers({ merchant, startsWithDiscount }: Of & { startsWithDiscount?: boolean }) {
  const { cashbackMax, storeDiscount } = merchant;
  const cashback = convertToNumberSafely(cashbackMax);
  const discount = convertToNumberSafely(storeDiscount);
  if (cashback <= 0 && discount <= 0) return null;
  const offers = [
    cashback > 0 && (
      <ChipCustom key="cashback" chipColor={colors.palette.promotion2}>
        {cashbackWords(cashback)}
      </ChipCustom>
    ),
    discount > 0 && (
      <ChipCustom key="discount" chipColor={colors.palette.promotion1}>
        {translate('percentOff', { percent: discount.toFixed(2) })}
      </ChipCustom>
    ),
  ];
  return <View style={styles.offers}>{startsWithDiscount ? offers.reverse() : offers}</View>;
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[1]) },
  offers: { flexDirection: 'row', flexWrap: 'wrap', gap: scaled(space[1.5]) },
});
