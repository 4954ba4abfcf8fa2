import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { logoutAction } from '@/core';
import { prefetchImage } from '@/platform/image-cache';
import { setUpStore } from '../../../../tests/store';
import { PrefetchImage } from '.';

jest.mock('@/platform/image-cache', () => ({
  ...jest.requireActual('@/platform/image-cache'),
  prefetchImage: jest.fn(),
}));

const standIn = { uri: 'stand-in' };
const address = 'https://example.com/card.png';
const drawn = (testID: string) => screen.getByTestId(testID).props.source;

function show(uri: string) {
  const store = setUpStore();
  render(
    <Provider store={store}>
      <PrefetchImage testID="one" uri={uri} defaultImageSource={standIn} />
      <PrefetchImage testID="two" uri={uri} defaultImageSource={standIn} delayMs={60_000} />
    </Provider>,
  );
  return store;
}
beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it('shows a picture everywhere once one of those who want it has it', async () => {
  jest.mocked(prefetchImage).mockResolvedValue(true);
  const store = show(address);
  expect(drawn('one')).toEqual(standIn);
  await pass(10);
  expect([drawn('one'), drawn('two')]).toEqual([{ uri: address }, { uri: address }]);
  expect(prefetchImage).toHaveBeenCalledTimes(1);

  // What is known of pictures goes with the member, and comes back by itself.
  act(() => void store.dispatch(logoutAction()));
  expect(drawn('one')).toEqual(standIn);
  await pass(10);
  expect(drawn('one')).toEqual({ uri: address });
});

it('keeps the stand-in where a picture can’t be fetched', async () => {
  jest.mocked(prefetchImage).mockResolvedValue(false);
  show(address);
  await pass(10);
  expect(drawn('one')).toEqual(standIn);
});

it('draws a picture of the device at once', () => {
  show('file:///photo.jpg');
  expect(drawn('one')).toEqual({ uri: 'file:///photo.jpg' });
});
