import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { changed } from '@/api';
import { getMyRewardInfoStore, store } from '@/core';
import { getRewardInfo } from '@/domain/points/rewardCases';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import PointsTab from './points/PointsTab';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const accepted = (result: unknown) => ({ answer: { result } });

it('shows points day by day, a day that goes on over two pages once', async () => {
  const page = (from: number, count: number, day: string) => [
    {
      day,
      data: Array.from({ length: count }, (_, index) => ({
        id: from + index,
        point: index ? 1250 : null,
        pointTypeNameLocale: `Gain ${from + index}`,
      })),
    },
  ];
  await sandbox.change({
    operation: 'getUserPointHistoryWithTimeZone',
    ...accepted(page(1, 20, 'Today')),
  });
  await sandbox.change({
    operation: 'getUserPointHistoryWithTimeZone',
    ...accepted([...page(21, 2, 'Today'), ...page(23, 1, 'Yesterday')]),
  });
  await renderScreen('myRewardsScreen');
  await screen.findByText('Gain 1');
  expect(screen.getAllByText('+ 1,250 pts')[0]).toBeTruthy();
  expect(screen.getByText('+ –')).toBeTruthy();
  fireEvent(screen.getByTestId('my_rewards_list'), 'endReached');
  await waitFor(async () =>
    expect(await sandbox.requests('getUserPointHistoryWithTimeZone')).toHaveLength(2),
  );
  expect(screen.getAllByText('Today')).toHaveLength(1);
  const [first, second] = await sandbox.requests('getUserPointHistoryWithTimeZone');
  expect([first, second].map((request) => request?.variables)).toMatchObject([
    { input: { page: 1, size: 20, type: 1, userId: 1001 } },
    { input: { page: 2, size: 20, type: 1, userId: 1001 } },
  ]);
});

it('explains what earns no fixed number of points', async () => {
  await renderScreen('howToEarnPointsScreen');
  fireEvent.press(await screen.findByText('Unlimited'));
  await screen.findByText(/Stores decide how many points/);
});

it('names what earns points, and how many, where nothing is told in the member’s language', async () => {
  const way = { id: 1, name: 'Check in', nameLocale: '', descriptionLocale: '', points: 5 };
  await sandbox.change({ operation: 'getAllEnablePointType', ...accepted([way]) });
  await renderScreen('howToEarnPointsScreen');
  await screen.findByText('Check in');
  screen.getByText('5 pts');
});

it('has no balance rather than one of 0 when the server tells none', async () => {
  await sandbox.change({ operation: 'getAllPointUser1', status: 500 });
  await renderScreen(PointsTab);
  await waitFor(() => expect(screen.getByTestId('points_screen_balance')).toHaveTextContent('–'));
  expect(screen.queryByText('OK')).toBeNull();
});

it('has no news that the member has just seen', async () => {
  const unread = () => getMyRewardInfoStore(store.getState())?.unread;
  for (const now of [7, 0])
    await sandbox.change({ operation: 'getRewardInfo', ...accepted({ unread: now }) });
  await getRewardInfo();
  expect(unread()).toBe(7);
  await renderScreen(PointsTab);
  await waitFor(() => expect(unread()).toBe(0));
});

const punchCard = {
  idCampaignSpecail: 800_100,
  idCoupon: 100_100,
  currentBuy: 3,
  timeBuy: 5,
  merchantName: 'Harbour Coffee',
  campaignDetail: 'Collect 5 punches to earn a reward',
};
const stars = (count: number) => screen.findByLabelText(`${count} of 5 collected`);

it('moves the stars of a punch card at the counter, and asks again for a code that failed', async () => {
  await sandbox.change({ operation: 'punchCardQRCodeDetail', ...accepted([]) });
  await renderScreen('punchCardDetailScreen', punchCard);
  fireEvent.press(await screen.findByText('OK'));
  fireEvent.press(screen.getByText('Get a new code'));
  expect(await screen.findByTestId('punch_card_detail_code_text')).toHaveTextContent('PC100100X');
  await stars(3);

  const told = { allStar: '5', merchantLogo: '', merchantName: '' };
  act(() => changed('refreshPunchCardList', { ...told, countBuy: '4' }));
  await stars(4);
  act(() => changed('refreshPunchCardList', { ...told, countBuy: '' }));
  await stars(4);
});
