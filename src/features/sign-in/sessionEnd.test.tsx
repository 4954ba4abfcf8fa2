import { act, waitFor } from '@testing-library/react-native';
import { withHandleSessionTimeOut } from '@/api';
import { useDisAppear } from '@/common-ui';
import { NavigationService } from '@/core';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { updateAccountCase } from './accountCases';

const accountModel = { fullName: 'Ann', firstName: 'Ann', lastName: '', gender: 1 };
const account = { userId: 1001, accountModel };
function ProfileDetails() {
  useDisAppear(undefined, [updateAccountCase]);
  return null;
}

runSandbox();

it('leads home also from a screen that waits for an answer', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen(ProfileDetails);
  await sandbox.hold({ operation: 'updateAccount' });
  await act(async () => void updateAccountCase(account));
  await act(async () => NavigationService.goBack());
  expect(openRoute()).toBe('componentTemplate');

  void withHandleSessionTimeOut();
  await waitFor(() => expect(openRoute()).toBe('HomeTab'));
});
