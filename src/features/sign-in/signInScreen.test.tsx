import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/core';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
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

/** Signs in, and leaves the screen before this operation's answer has come. */
async function leaveDuring(operation: string) {
  const late = await sandbox.hold({ operation });
  signIn('ann@example.com');
  await late.asked();
  await act(async () => NavigationService.goBack());
  return late;
}

runSandbox();

const operations = ['loginV2', 'getUserProfileDetail'];

it.each(operations)('a late answer to %s signs nobody in who has left', async (operation) => {
  const member = await open();
  const late = await leaveDuring(operation);
  expect(member().profile?.loginInformation).toBeUndefined();
  await late.comes();
  expect(member()).toMatchObject({ isLoggedIn: false, username: '' });
});

it.each(operations)(
  'a late answer to %s puts out nobody who has signed in since',
  async (operation) => {
    const member = await open();
    const late = await leaveDuring(operation);

    await act(async () => NavigationService.push('signInScreen'));
    signIn('ben@example.com');
    await waitFor(() => expect(member().isLoggedIn).toBe(true));
    await late.comes();
    expect(member()).toMatchObject({ isLoggedIn: true, username: 'ben@example.com' });
    expect(member().profile?.accountInfo?.email).toBe('ben@example.com');
  },
);

it('has a way back where it was opened from the main screens', async () => {
  await open();
  fireEvent.press(screen.getByRole('button', { name: 'auth-sign-in-screen_back_icon' }));
  await waitFor(() => expect(openRoute()).toBe('bottomTabNavigator'));
});

it('keeps no forgotten password for who comes back with a new one', async () => {
  await open();
  const password = () => screen.getByPlaceholderText('Password').props.value;
  fireEvent.changeText(screen.getByPlaceholderText('Password'), 'Forgotten1');
  fireEvent.press(screen.getByTestId('auth-sign-in-screen_forgot_password'));
  await waitFor(() => expect(openRoute()).toBe('ondaloResetPasswordScreen'));
  await act(async () => NavigationService.goBack());
  expect(password()).toBe('');
  expect(screen.queryByText('Please enter password.')).toBeNull();
});

it('tells a member who comes back under the field that the password is wrong', async () => {
  setUpStore();
  await renderScreen('welcomeBackScreen', { username: 'ann@example.com' });
  fireEvent.changeText(await screen.findByTestId('text_input_password'), 'wrong');
  fireEvent.press(screen.getByTestId('button_login_button'));
  const message = await screen.findByTestId(/^text_input_password_message/);
  expect(message).toHaveTextContent('Invalid username or password.');
});
