export { AdsView } from './AdsView';
export { type AdUnitEntry, CarouselAds } from './CarouselAds';
