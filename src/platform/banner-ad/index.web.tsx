import { useEffect, useEffectEvent } from 'react';
import { simulated } from '../simulation';
import type { AdSize, BannerAdProps } from './types';

export type { AdSize, BannerAdProps };

/** A page has none but those that a developer lets it have. */
export const hasBannerAds = () => !!simulated.get().bannerAd;

/** The ad stands in a frame with an origin of its own: its scripts reach nothing of the application. */
export function BannerAd({ unitId, width, onLoaded, onFailed, onSizeChange }: BannerAdProps) {
  const { bannerAd = 'none' } = simulated.get();
  const fail = useEffectEvent(() => onFailed(new Error(`No ad for ${unitId}`)));
  useEffect(() => {
    if (bannerAd === 'none') fail();
  }, [bannerAd]);
  if (bannerAd === 'none') return null;

  const { page, height } = bannerAd;
  return (
    <iframe
      title="Ad"
      sandbox="allow-scripts"
      srcDoc={page}
      style={{ width, height, border: 0 }}
      onLoad={() => {
        onLoaded({ width, height });
        onSizeChange?.({ width, height });
      }}
    />
  );
}
