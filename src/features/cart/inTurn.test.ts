import { logoutAction } from '@/core';
import { setUpStore } from '../../../tests/store';
import { inTurn } from './inTurn';

const never = () => new Promise<string>(() => undefined);

it('has a member wait for no answer that the one before was still waiting for', async () => {
  const store = setUpStore();
  void inTurn(never);
  store.dispatch(logoutAction());
  expect(await inTurn(async () => 'carts')).toBe('carts');
});
