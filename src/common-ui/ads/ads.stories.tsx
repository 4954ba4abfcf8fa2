import { simulate } from '@/platform/simulation';
import { playable } from '../helpers/playable';
import { AdsView as PlainAdsView, CarouselAds as PlainCarouselAds } from '.';

export default {
  title: 'Kit/Ads',
  isScreen: true,
  notes: 'In a browser, ads are what `device.simulate({ bannerAd })` says.',
};

const AdsView = playable(PlainAdsView, { controls: { script: '' } });
const CarouselAds = playable(PlainCarouselAds, {
  controls: { itemWidth: 0, scrollItemByItem: false, manualImpressionsEnabled: false },
  actions: ['onAdLoaded', 'onAdFailedToLoad', 'onSizeChange', 'onAppEvent', 'onPaid'],
});

const page = `<body style="margin:0;display:grid;place-items:center;height:100vh;background:#FBE9C8;font:600 20px sans-serif">
Straw hats from Andros</body>`;
simulate({ bannerAd: { page, height: 300 } });

const units = ['one', 'two', 'three'].map((name) => ({ adsUnit: `/1/${name}` }));

export const Card = () => <AdsView script="/1/home" />;
export const Carousel = () => <CarouselAds data={units} scrollItemByItem />;
