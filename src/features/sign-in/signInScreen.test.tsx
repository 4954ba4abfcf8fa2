import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/core';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

async function open() {
  const store = setUpStore();
  await renderScreen('signInScreen');
  return () => store.getState().auth;
}

function signIn(email: string) {
  fireEvent.changeText(screen.getByPlaceholderText('Email'), email);
  fireEvent.changeText(screen.getByPlaceholderText('Password'), 'Passw0rd!');
  fireEvent.press(screen.getByText('Sign In'));
}

/** Leaves the screen once the question for this operation's answer is under way. */
async function leaveDuring(operation: string) {
  await waitFor(async () => expect(await sandbox.requests(operation)).toHaveLength(1));
  await act(async () => NavigationService.goBack());
}
const pass = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

runSandbox();

const operations = ['loginV2', 'getUserProfileDetail'];

it.each(operations)('a late answer to %s signs nobody in who has left', async (operation) => {
  const member = await open();
  await sandbox.change({ operation, delayMs: 500 });
  signIn('ann@example.com');
  await leaveDuring(operation);
  expect(member().profile?.loginInformation).toBeUndefined();
  await pass(1_000);
  expect(member()).toMatchObject({ isLoggedIn: false, username: '' });
});

it.each(operations)(
  'a late answer to %s puts out nobody who has signed in since',
  async (operation) => {
    const member = await open();
    await sandbox.change({ operation, delayMs: 2_000 });
    signIn('ann@example.com');
    await leaveDuring(operation);

    await act(async () => NavigationService.push('signInScreen'));
    signIn('ben@example.com');
    await waitFor(() => expect(member().isLoggedIn).toBe(true));
    await pass(2_500);
    expect(member()).toMatchObject({ isLoggedIn: true, username: 'ben@example.com' });
    expect(member().profile?.accountInfo?.email).toBe('ben@example.com');
  },
);
