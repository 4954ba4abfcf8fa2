import { secureStore } from '@/platform/secure-store';
import { forgetSimulation, simulate } from '@/platform/simulation';
import { setUpStore } from '../../../tests/store';
import { walletSelectors } from '../state/walletSlice';
import { Cache } from './Cache';
import { restoreSubsectionIds } from './restoreSubsectionIds';

afterEach(forgetSimulation);

it('keeps each value apart, by its key and by the phone', async () => {
  const cache = new Cache<object>('subsectionIds');
  expect(await cache.setValue({ 7: 'main' })).toBe(true);
  expect(await new Cache('subsectionIds').getValue()).toEqual({ 7: 'main' });
  expect(await new Cache('other').getValue()).toBeUndefined();
  simulate({ os: 'ios' });
  expect(await cache.getValue()).toBeUndefined();
});

it.each([
  ['{"7":"main"}', { 7: 'main' }],
  ['null', { 1: 'known' }],
  ['{"7":', { 1: 'known' }],
])('restores %s as %j', async (secret, subsectionIds) => {
  const store = setUpStore();
  store.dispatch({
    type: 'wallet/setAllSubsectionIds',
    payload: { subsectionIds: { 1: 'known' } },
  });
  const service = 'example.ondalo.wallet.SSOsubsectionIds';
  await secureStore.set(service, { account: 'subsectionIds', secret });
  await restoreSubsectionIds();
  expect(walletSelectors.selectSubsectionIds(store.getState())).toEqual(subsectionIds);
});

it('tells its caller when the store fails, and gives nothing where it can’t be read', async () => {
  const cache = new Cache('any');
  jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('locked'));
  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('locked'));
  await expect(cache.setValue(1)).rejects.toThrow('locked');
  expect(await cache.getValue()).toBeUndefined();
});
