import { act, render, screen } from '@testing-library/react-native';
import type { BannerAdProps } from '@/platform/banner-ad';
import { AdsView, CarouselAds } from '.';

const mockBanners = new Map<string, BannerAdProps>();
jest.mock('@/platform/banner-ad', () => ({
  hasBannerAds: () => true,
  BannerAd(props: BannerAdProps) {
    const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
    mockBanners.set(props.unitId, props);
    return <Text>{props.unitId}</Text>;
  },
}));
beforeEach(() => mockBanners.clear());

const banner = (unitId: string) => mockBanners.get(unitId)!;
const noAd = new Error('None left');

it('gives an ad its room once it is there', () => {
  const [onAdLoaded, onAdFailedToLoad] = [jest.fn(), jest.fn()];
  const data = ['/1/a', '/1/b', ''].map((adsUnit) => ({ adsUnit }));
  render(<CarouselAds data={data} {...{ onAdLoaded, onAdFailedToLoad }} />);
  expect([...mockBanners.keys()]).toEqual(['/1/a', '/1/b']);
  act(() => {
    banner('/1/a').onFailed(noAd);
    banner('/1/b').onLoaded({ width: 300, height: 250 });
  });
  expect(screen.getByText('/1/a', { includeHiddenElements: true })).not.toBeVisible();
  expect(screen.getByText('/1/b')).toBeVisible();
  expect(onAdLoaded).toHaveBeenCalledWith({ width: 300, height: 250 }, data[1]);
  expect(onAdFailedToLoad).toHaveBeenCalledWith(noAd, data[0]);
});

it('holds the place of a single ad, and gives it up when none comes', () => {
  render(<AdsView script="/1/home" />);
  act(() => banner('/1/home').onSizeChange?.({ width: 400, height: 300 }));
  expect(screen.getByText('/1/home')).toBeOnTheScreen();
  act(() => banner('/1/home').onFailed(noAd));
  expect(screen.toJSON()).toBeNull();
});
