import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { logger, scaled } from '@/core';
import { type AdSize, type BannerAdProps, BannerAd, hasBannerAds } from '@/platform/banner-ad';
import { LightTheme } from '../theme';

export type AdUnitEntry = {
  key?: string;
  adsUnit: string;
  customTargeting?: Record<string, string>;
};

type Shared = 'manualImpressionsEnabled' | 'onSizeChange' | 'onAppEvent' | 'onPaid';
type AdProps = Pick<BannerAdProps, Shared> & {
  onAdLoaded?: (size: AdSize, entry: AdUnitEntry) => void;
  onAdFailedToLoad?: (error: Error, entry: AdUnitEntry) => void;
};

type CarouselAdsProps = AdProps & {
  data: readonly AdUnitEntry[];
  itemWidth?: number;
  /** Stops where an ad begins. */
  scrollItemByItem?: boolean;
  /** An ad that doesn't come leaves its place empty, in place of the next one moving up. */
  keepsPlaces?: boolean;
};

/** Ads side by side, which are pushed along. */
export function CarouselAds({
  data,
  itemWidth,
  scrollItemByItem = false,
  keepsPlaces = false,
  ...ad
}: CarouselAdsProps) {
  const { width: whole } = useWindowDimensions();
  const width = itemWidth ?? 0.8 * whole;
  const entries = data.filter(({ adsUnit }) => adsUnit);
  if (!entries.length || !hasBannerAds()) return null;
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      decelerationRate={scrollItemByItem ? 'fast' : 'normal'}
      snapToInterval={scrollItemByItem ? width + gap : undefined}
      contentContainerStyle={styles.content}
    >
      {entries.map((entry, index) => (
        <AdsItem
          key={entry.key ?? index}
          entry={entry}
          width={width}
          hasPlace={keepsPlaces}
          testID={`_${index}`}
          {...ad}
        />
      ))}
    </ScrollView>
  );
}

type AdsItemProps = AdProps & {
  entry: AdUnitEntry;
  width: number;
  hasPlace: boolean;
  testID: string;
};

function AdsItem({
  entry,
  width,
  hasPlace,
  testID,
  onAdLoaded,
  onAdFailedToLoad,
  ...ad
}: AdsItemProps) {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <View style={isLoaded || hasPlace ? styles.item : styles.waiting} testID={testID}>
      <BannerAd
        unitId={entry.adsUnit}
        width={width}
        customTargeting={entry.customTargeting}
        onLoaded={(size) => {
          setLoaded(true);
          onAdLoaded?.(size, entry);
        }}
        onFailed={(error) => {
          logger.error('No ad:', error.message);
          onAdFailedToLoad?.(error, entry);
        }}
        {...ad}
      />
    </View>
  );
}

const gap = scaled(LightTheme.space[4]);

const styles = StyleSheet.create({
  // The gap stands behind each ad, so that one without an ad has none.
  content: { paddingLeft: gap },
  item: { marginRight: gap },
  // The service fills only what has a size.
  waiting: { position: 'absolute', opacity: 0 },
});
