import { hideSplash } from './index';

const mockCalls: unknown[][] = [];
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => true,
  setOptions: (...given: unknown[]) => void mockCalls.push(['setOptions', ...given]),
  hideAsync: async () => void mockCalls.push(['hideAsync']),
}));

// Android 12 and 13 would leave it there for good after the member was away during the start.
it('has the library listen for its end again before it goes', async () => {
  await hideSplash();
  expect(mockCalls).toEqual([['setOptions', { duration: 0 }], ['hideAsync']]);
});
