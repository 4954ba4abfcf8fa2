import { authSelectors } from '@/core';
import { push } from '@/platform/push';
import { storeNow } from '../../../tests/store';
import { keepPushToken } from './pushToken';

it('asks once more for a token that the system couldn’t give', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(push, 'token').mockRejectedValueOnce(new Error('Not now'));
  ask.mockResolvedValueOnce('token-1');
  const store = storeNow();
  const kept = keepPushToken();
  await jest.advanceTimersByTimeAsync(999);
  expect(ask).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1);
  await kept;
  expect(authSelectors.getDeviceToken(store.getState())).toBe('token-1');
});
