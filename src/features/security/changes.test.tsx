import { act, fireEvent, screen } from '@testing-library/react-native';
import { handOver, type AuthRoot, authSelectors, store } from '@/core';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

it('leads back to the first step where another phone has changed the PIN meanwhile', async () => {
  handOver('securityConfirmPinScreen', { currentPin: '9999', pin: '4321' });
  await renderScreen('securityConfirmPinScreen');
  for (const digit of '4321') fireEvent.press(await screen.findByText(digit));
  await screen.findByText(/has been changed meanwhile/);
  expect(openRoute()).toBe('securityCurrentPinScreen');
  expect(await sandbox.requests('updatePinByUserId')).toHaveLength(1);
});

it('has a member sign in anew whose new password came without a new session', async () => {
  const answer = { statusCode: 'OK', result: [{ messages: 'SUCCESS' }] };
  await sandbox.change({ operation: 'changePassword', answer });
  await renderScreen('changePasswordScreen');
  fireEvent.changeText(await screen.findByTestId('currentPasswordInput'), 'Passw0rd!');
  fireEvent.changeText(screen.getByTestId('newPasswordInput'), 'N3wPassw0rd!');
  await act(async () => fireEvent.press(screen.getByTestId('changePasswordButton_button')));
  await screen.findByText('Your new password is set. Please sign in with it.');
  expect(authSelectors.isLoggedIn(store.getState<AuthRoot>())).toBe(false);
  expect(openRoute()).toBe('signInScreen');
});
