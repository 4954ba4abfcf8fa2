import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ArrayUtils, type LayoutEntry, scaled, scaledSize } from '@/core';
import { type AdUnitEntry, CarouselAds, LightTheme, SkeletonPlaceholder } from '@/common-ui';
import { hasBannerAds } from '@/platform/banner-ad';
import type { SectionProps } from '../section';

type AdUnit = { unitId?: string | null; type?: string | null };
type AdsProps = { unitId: string; width: number };

const slots = ArrayUtils.fillIndex(3);

/** The part of the window that an ad is wide. */
const narrow = 0.4;
const wide = 0.7;

function adUnitOf({ config }: LayoutEntry) {
  const [unit] = (config ?? []) as AdUnit[];
  const isNarrow = unit?.type === 'large' || unit?.type === 'small';
  return { unitId: unit?.unitId, share: isNarrow ? narrow : wide };
}

const SkeletonAdsItem = ({ width }: Pick<AdsProps, 'width'>) => (
  <SkeletonPlaceholder style={styles.placeholder}>
    <SkeletonPlaceholder.Item width={width} height={scaledSize.verticalScale(24)} />
    <SkeletonPlaceholder.Item width={width} height={scaledSize.verticalScale(160)} />
    <SkeletonPlaceholder.Item width={width} height={scaledSize.verticalScale(18)} />
  </SkeletonPlaceholder>
);

/** When no ad has come, their place closes. */
function Ads({ unitId, width }: AdsProps) {
  const [entries] = useState(() => slots.map((): AdUnitEntry => ({ adsUnit: unitId })));
  const [hasAd, setHasAd] = useState(false);
  const [failed, setFailed] = useState<ReadonlySet<AdUnitEntry>>(new Set());
  if (!hasAd && failed.size === entries.length) return null;
  return (
    <View style={styles.ads} testID="ads">
      <CarouselAds
        data={entries}
        itemWidth={width}
        scrollItemByItem
        keepsPlaces
        manualImpressionsEnabled
        onAdLoaded={() => setHasAd(true)}
        onAdFailedToLoad={(_, entry) => setFailed((before) => new Set(before).add(entry))}
      />
      {!hasAd && (
        <View testID="ads_placeholder">
          <SkeletonAdsItem width={width} />
        </View>
      )}
    </View>
  );
}

/** The ads of the unit that the layout names. Pulling the screen brings new ones. */
export function AdBannersList({ layout, isRefreshing }: SectionProps) {
  const { width } = useWindowDimensions();
  const [pull, setPull] = useState({ isRefreshing, count: 0 });
  if (pull.isRefreshing !== isRefreshing)
    setPull({ isRefreshing, count: pull.count + Number(isRefreshing) });

  const { unitId, share } = adUnitOf(layout);
  if (!unitId || !hasBannerAds()) return null;
  return <Ads key={`${unitId} ${pull.count}`} unitId={unitId} width={Math.round(width * share)} />;
}

const { space } = LightTheme;

const styles = StyleSheet.create({
  ads: { paddingVertical: scaled(space[2]) },
  placeholder: { gap: scaled(space[2]), paddingHorizontal: scaled(space[4]) },
});
