import { useState } from 'react';
import { Dimensions } from 'react-native';
import { act, screen } from '@testing-library/react-native';
import type { LayoutEntry } from '@/core';
import type { BannerAdProps } from '@/platform/banner-ad';
import { renderScreen } from '../../../../tests/renderScreen';
import { runSandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';
import { AdBannersList } from './AdBannersList';

let mockBanners: BannerAdProps[] = [];
jest.mock('@/platform/banner-ad', () => ({
  hasBannerAds: () => true,
  BannerAd(props: BannerAdProps) {
    const { useState: useOnce } = jest.requireActual<typeof import('react')>('react');
    useOnce(() => mockBanners.push(props));
    return null;
  },
}));

runSandbox();
beforeEach(() => (mockBanners = []));

const unit = (unitId?: string, type?: string) => ({
  key: 'ads-carousal',
  config: [{ unitId, type }],
});
const draw = (layout: LayoutEntry) => {
  let pull = (_: boolean) => undefined as void;
  const Section = () => {
    const [isRefreshing, setRefreshing] = useState(false);
    pull = setRefreshing;
    return <AdBannersList layout={layout} isLoading={false} isRefreshing={isRefreshing} />;
  };
  return renderScreen(Section).then(() => ({
    pull: (isRefreshing: boolean) => act(async () => pull(isRefreshing)),
  }));
};
const isWaiting = () => !!screen.queryByTestId('ads_placeholder');
const fail = (...slots: BannerAdProps[]) =>
  act(async () => slots.forEach(({ onFailed }) => onFailed(new Error('None left'))));

it.each([
  [unit('/1/home', 'default'), 0.7],
  [unit('/1/home', 'large'), 0.4],
  [unit('/1/home'), 0.7],
])('asks for ads of the unit in %j, as wide as its kind', async (layout, share) => {
  setUpStore();
  await draw(layout);
  const width = Math.round(Dimensions.get('window').width * share);
  expect(mockBanners[0]).toMatchObject({ unitId: '/1/home', width });
});

it('has no place without a unit', async () => {
  setUpStore();
  await draw({ key: 'ads-carousal' });
  expect([mockBanners, isWaiting()]).toEqual([[], false]);
});

it('shows what comes, closes when nothing does, and asks anew when the screen is pulled', async () => {
  setUpStore();
  const { pull } = await draw(unit('/1/home'));
  const [first, ...others] = mockBanners;
  await fail(first!, first!, first!);
  expect(isWaiting()).toBe(true);
  await fail(...others);
  expect(screen.queryByTestId('ads')).toBeNull();

  mockBanners = [];
  await pull(true);
  await pull(false);
  expect([mockBanners.length, isWaiting()]).toEqual([others.length + 1, true]);
  await act(async () => mockBanners[0]!.onLoaded({ width: 300, height: 250 }));
  await fail(...mockBanners);
  expect([screen.queryByTestId('ads') !== null, isWaiting()]).toEqual([true, false]);
});
