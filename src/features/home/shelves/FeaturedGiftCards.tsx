import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { capitalizeEachWord, NavigationService, scaled } from '@/core';
import { Image, LightTheme, SkeletonPlaceholder, Text, Touchable } from '@/common-ui';
import { type GiftCardMerchant, shown } from '../homeSlice';
import type { SectionProps } from '../section';
import { translate } from '../texts';
import { useTileWidth } from './FeaturedProducts';
import { Shelf } from './Shelf';

export const openGiftCardsOf = (merchant: GiftCardMerchant) =>
  NavigationService.navigateWithoutAuthentication('featuredGiftCardsListByMerchantId', merchant);

export function FeaturedGiftCards({ isLoading, retry }: SectionProps) {
  const width = useTileWidth();
  return (
    <Shelf
      title={translate('home.featuredGiftCards.title')}
      onSeeMore={() =>
        NavigationService.navigateWithoutAuthentication('featuredGiftCardsListScreen')
      }
      items={useSelector(shown('featuredGiftCards'))}
      rows={2}
      tileWidth={width}
      isLoading={isLoading}
      retry={retry}
      renderItem={(merchant) => (
        <Touchable onPress={() => openGiftCardsOf(merchant)} style={[styles.tile, { width }]}>
          <Image
            source={{ uri: merchant.mediumLogo ?? undefined }}
            ratio="oneToOne"
            style={styles.logo}
          />
          <Text variants="bodyBold" numberOfLines={1}>
            {merchant.merchantName}
          </Text>
          {!!merchant.category && (
            <Text variants="body" color={colors.secondaryText} numberOfLines={2}>
              {capitalizeEachWord(merchant.category)}
            </Text>
          )}
        </Touchable>
      )}
      renderSkeleton={() => (
        <SkeletonPlaceholder style={styles.tile}>
          <SkeletonPlaceholder.Item width={width} height={width} />
          <SkeletonPlaceholder.Item width={width * 0.8} height={16} />
        </SkeletonPlaceholder>
      )}
      testID="home_featured_gift_cards"
    />
  );
}

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  tile: { gap: scaled(space[1]) },
  logo: { borderRadius: scaled(radius.lg) },
});
