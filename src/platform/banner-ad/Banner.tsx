import { useRef } from 'react';
import { View } from 'react-native';
import MobileAds, {
  GAMBannerAd,
  GAMBannerAdSize,
  useForeground,
} from 'react-native-google-mobile-ads';
import { os } from '../os';
import type { BannerAdProps } from './types';

const isIos = os() === 'ios';
const { FLUID, LARGE_ANCHORED_ADAPTIVE_BANNER } = GAMBannerAdSize;
const sizes = isIos ? [FLUID] : [LARGE_ANCHORED_ADAPTIVE_BANNER, FLUID];

void MobileAds()
  .initialize()
  .catch(() => undefined);

export default function Banner({
  unitId,
  width,
  customTargeting,
  manualImpressionsEnabled = false,
  onLoaded,
  onFailed,
  onSizeChange,
  onAppEvent,
  onPaid,
}: BannerAdProps) {
  const banner = useRef<GAMBannerAd>(null);
  // An iPhone empties a banner while the application rests.
  useForeground(() => isIos && banner.current?.load());
  return (
    // Android loads no ad into a view without a height.
    <View style={{ width, minHeight: 1 }}>
      <GAMBannerAd
        ref={banner}
        unitId={unitId}
        sizes={sizes}
        width={width}
        requestOptions={{ requestNonPersonalizedAdsOnly: true, customTargeting }}
        manualImpressionsEnabled={manualImpressionsEnabled}
        onAdLoaded={({ width: ownWidth, height }) => {
          if (manualImpressionsEnabled) banner.current?.recordManualImpression();
          onLoaded({ width: ownWidth, height });
          // Android tells a true size only afterwards.
          if (isIos) onSizeChange?.({ width: ownWidth, height });
        }}
        onSizeChange={onSizeChange}
        onAdFailedToLoad={onFailed}
        onAppEvent={onAppEvent}
        onPaid={onPaid}
      />
    </View>
  );
}
