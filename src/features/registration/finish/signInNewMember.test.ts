import { NavigationService } from '@/core';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';
import { newcomer } from '../newcomer';
import { signInNewMember } from './signInNewMember';

runSandbox();

it.each([
  ['the session isn’t opened', { statusCode: 'not_now' }],
  ['the member’s record doesn’t come', { result: { token: 'of nobody', sessionID: '1' } }],
])('leads to the sign-in, with nothing left behind, when %s', async (_, answer) => {
  const store = setUpStore();
  const open = jest.spyOn(NavigationService, 'endAtSignIn').mockReturnValue();
  newcomer.tell({ email: 'ann@example.com', password: 'Sunny-day1', pin: '4321' });
  await sandbox.change({ operation: 'loginSessionViaWSO2Token', answer });
  await signInNewMember({ email: 'ann@example.com', accessToken: 'fresh' });
  expect(open).toHaveBeenCalled();
  expect(store.getState().auth).toMatchObject({ isLoggedIn: false });
  expect(newcomer.get()).toMatchObject({ password: '', pin: '' });
});
