import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NavigationService, scaled, scaledSize } from '@/core';
import { Image, LightTheme, SkeletonPlaceholder, Text } from '@/common-ui';
import { Category, Distance, Offers, Rating } from '@/domain/merchants/MerchantFacts';
import { shown } from '../homeSlice';
import type { SectionProps } from '../section';
import { translate } from '../texts';
import { Shelf, tileGap } from './Shelf';

const width = scaledSize.scale(289) - tileGap;

export const FeaturedMerchants = ({ isLoading, retry }: SectionProps) => (
  <Shelf
    title={translate('home.merchant.title')}
    onSeeMore={() => NavigationService.navigateWithoutAuthentication('featuredMerchantsListScreen')}
    items={useSelector(shown('featuredMerchants'))}
    tileWidth={width}
    isOnlyRead
    isLoading={isLoading}
    retry={retry}
    renderItem={(merchant) => (
      <View style={styles.tile}>
        <Image source={{ uri: merchant.kzImg ?? undefined }} style={styles.picture} />
        <View style={styles.line}>
          <Text variants="bodyBold" numberOfLines={2} style={styles.name}>
            {merchant.plimName}
          </Text>
          <Rating merchant={merchant} />
        </View>
        <Category merchant={merchant} />
        <Distance merchant={merchant} />
        <Offers merchant={merchant} />
      </View>
    )}
    renderSkeleton={() => (
      <SkeletonPlaceholder angle="leftTopToBottomRight" style={styles.tile}>
        <SkeletonPlaceholder.Item style={styles.picture} />
        <SkeletonPlaceholder.Item width="60%" height={20} />
        <SkeletonPlaceholder.Item width="90%" height={18} />
        <SkeletonPlaceholder.Item width="50%" height={18} />
        <SkeletonPlaceholder.Item width="40%" height={26} />
      </SkeletonPlaceholder>
    )}
    testID="home_featured_merchants"
  />
);

const { radius, space } = LightTheme;

const styles = StyleSheet.create({
  tile: { width, minHeight: scaledSize.verticalScale(285), gap: scaled(space[1.5]) },
  picture: { width, height: scaledSize.verticalScale(181), borderRadius: scaled(radius.lg) },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(space[2]),
  },
  name: { flexShrink: 1 },
});
