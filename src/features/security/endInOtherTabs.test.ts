import { waitFor } from '@testing-library/react-native';
import { type AuthRoot, authSelectors, setUsername, store } from '@/core';
import { tabs } from '@/platform/tabs';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { endInOtherTabs } from './offers';

runSandbox();

it('a tab that follows another one out doesn’t sign the member out there once more', async () => {
  const hear = jest.spyOn(tabs, 'hear');
  const tell = jest.spyOn(tabs, 'tell');
  setUpStore();
  endInOtherTabs();
  await sandbox.signIn();
  const member = 'ann@example.com';
  store.dispatch(setUsername({ username: member }));
  hear.mock.calls[0]?.[0](JSON.stringify({ member, isForGood: false }));
  await waitFor(() => expect(authSelectors.isLoggedIn(store.getState<AuthRoot>())).toBe(false));
  expect(tell).not.toHaveBeenCalled();
});
