import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/core';
import { openRoute, renderScreen } from '../../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';
import { getYouTubeVideoId, isYouTubeUrl } from './videoLinks';

runSandbox();

const group = { fkUser: 2001, groupID: 4, linqogroup: 9, idPlims: 9001 };

it.each([
  ['a member', true, 'getLinqoGroupCategory', 1001],
  ['a guest', false, 'getCategoryDetail', 0],
])('shows %s the specials of a group', async (_, isMember, operation, fkUser) => {
  setUpStore();
  if (isMember) await sandbox.signIn();
  await renderScreen('specialListScreen', { ...group, linqoType: 9 });
  await waitFor(() => expect(screen.getByText('Snorkel Trip')).toBeOnTheScreen());
  const [asked] = await act(() => sandbox.requests(operation));
  expect(asked?.variables).toMatchObject({
    input: { activePlim: 9001, fkUser, groupID: 4, linqoType: 9, orderBy: 'NEW_TO_OLD' },
  });
});

const wanted = { ...group, linqoType: 9 };
it.each<[what: string, operation: string, open: () => Promise<void>]>([
  ['specials', 'getLinqoGroupCategory', () => renderScreen('specialListScreen', wanted)],
  ['videos', 'getLinqoGroupCategory', () => renderScreen('videoListScreen', wanted)],
  ['weekly specials', 'viewMerchantActivityFeedofPlim', () => renderScreen('weeklySpecialList')],
  ['merchants', 'getStoreNearBy', () => renderScreen('featuredMerchantsListScreen')],
])('asks anew for %s when they are shown again', async (_, operation, open) => {
  setUpStore();
  await sandbox.signIn();
  await open();
  const asked = async () => (await act(() => sandbox.requests(operation))).length;
  await waitFor(async () => expect(await asked()).toBe(1));
  await act(async () => NavigationService.push('fullScreenVideo', { fileMp4: '' }));
  await act(async () => NavigationService.goBack());
  await waitFor(async () => expect(await asked()).toBe(2));
});

it('plays a video on the whole screen, and leaves one of the video site to its own pages', async () => {
  const open = jest.fn();
  Object.assign(window, { open });
  setUpStore();
  const fileMp4 = 'https://youtu.be/abcdefghijk';
  const videos = [
    { id: 1, title: 'Tour', fileMp4 },
    { id: 2, title: 'Regatta', fileMp4: 'https://example.com/regatta.mp4' },
  ];
  await sandbox.change({ operation: 'getCategoryDetail', answer: { result: videos } });
  await renderScreen('videoListScreen', { ...group, linqoType: 100 });
  await waitFor(() => expect(screen.getByLabelText('Tour')).toBeOnTheScreen());
  await act(async () => fireEvent.press(screen.getByLabelText('Tour')));
  expect([openRoute(), open.mock.calls[0]?.[0]]).toEqual(['videoListScreen', fileMp4]);
  await act(async () => fireEvent.press(screen.getByLabelText('Regatta')));
  expect(openRoute()).toBe('fullScreenVideo');
});

it('leads from a business card to the store', async () => {
  setUpStore();
  await sandbox.signIn();
  const businessCardContent = { ...group, linqoType: 0, imageUrl: 'https://example.com/a.png' };
  await renderScreen('businessCardScreen', { businessCardContent });
  await waitFor(() => expect(screen.getByText('Harbour Coffee')).toBeOnTheScreen());
  await act(async () => fireEvent.press(screen.getByText('Harbour Coffee')));
  expect(openRoute()).toBe('storeDetailScreen');
});

it('shows of a business card without anything on it what its tile tells', async () => {
  setUpStore();
  await sandbox.signIn();
  await sandbox.change({ operation: 'getLinqoGroupCategory', answer: { result: [] } });
  const businessCardContent = { ...group, linqoType: 0, name: 'Our Card' };
  await renderScreen('businessCardScreen', { businessCardContent });
  await waitFor(() => expect(screen.getByLabelText('Our Card')).toBeOnTheScreen());
});

it.each([
  ['https://www.youtube.com/watch?v=abcdefghijk', true],
  ['youtube.com/shorts/abc-ef_hijk', true],
  ['https://youtu.be/abcdefghijk?t=12', true],
  ['https://www.youtube.com/watch?v=abcdefghijk&t=12', false],
  ['https://m.youtube.com/watch?v=abcdefghijk', false],
  ['https://youtu.be/abcdefghij', false],
  ['https://example.com/abcdefghijk', false],
])('%s is a page of the video site: %s', (address, isPage) => {
  expect(isYouTubeUrl(address)).toBe(isPage);
});

it.each([
  ['https://www.youtube.com/watch?v=abcdefghijk&t=12', 'abcdefghijk'],
  ['https://youtu.be/abc-ef_hijk?t=12', 'abc-ef_hijk'],
  ['https://www.youtube.com/embed/abcdefghijk', 'abcdefghijk'],
  ['https://www.youtube.com/watch?list=1&v=abcdefghijk', 'abcdefghijk'],
  ['https://www.youtube.com/watch?v=abcdefghij', undefined],
  ['Our newest video:\nhttps://youtu.be/abcdefghijk', undefined],
])('%s is about the video %s', (address, id) => expect(getYouTubeVideoId(address)).toBe(id));
