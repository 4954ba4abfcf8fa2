import type { BannerAdProps } from './types';

export type { BannerAdProps };

/** A page has none. */
export const hasBannerAds = () => false;
export const BannerAd = (_: BannerAdProps) => null;
