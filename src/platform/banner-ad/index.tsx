import { lazy, Suspense } from 'react';
import { TurboModuleRegistry } from 'react-native';
import type { AdSize, BannerAdProps } from './types';

export type { AdSize, BannerAdProps };

/** Only the applications of tenants with an id for ads are built with the library. */
export const hasBannerAds = () => !!TurboModuleRegistry.get('RNGoogleMobileAdsModule');

// The library's own code fails where its native part is missing.
const Banner = lazy(() => import('./Banner'));

export const BannerAd = (props: BannerAdProps) => (
  <Suspense fallback={null}>
    <Banner {...props} />
  </Suspense>
);
