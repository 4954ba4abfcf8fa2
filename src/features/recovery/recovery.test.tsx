import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { newSignInOf } from '@/api';
import { untold } from '@/api/untold';
import { handOver, initMixpanel } from '@/core';
import { runningCheck } from '@/domain/one-time-codes/captcha';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

const mockTrack = jest.fn();
jest.mock('@/platform/analytics', () => ({ createAnalytics: () => ({ track: mockTrack }) }));

runSandbox();

it('checks a pasted code once, whatever was typed before and however often the phone reports it', async () => {
  setUpStore();
  const contact = { email: 'ann@example.com' };
  await renderScreen('forgotPasswordVerifyCodeScreen', { contact, remainingTime: 60 });
  const places = await screen.findByTestId('verify-code_input');
  fireEvent.changeText(places, '12');
  act(() => {
    fireEvent.changeText(places, '12123 456');
    fireEvent.changeText(places, '12123 456');
  });
  await waitFor(() => expect(places.props.value).toBe(''));
  const requests = await sandbox.requests('verifyOTPResetPassword');
  expect(requests.map(({ variables }) => variables)).toEqual([
    { input: expect.objectContaining({ otp: '123456' }) },
  ]);
});

it('says why a forgotten e-mail address can’t be sent to a phone', async () => {
  setUpStore();
  await renderScreen('verifyPhoneScreen');
  fireEvent.changeText(await screen.findByTestId('verify-phone_phone_input'), '2425559999');
  fireEvent.press(screen.getByTestId('btn-next'));
  expect(await screen.findByText('There is no account with this phone number.')).toBeTruthy();
});

it('takes no code for sent any more when nobody knows what became of the one that was typed', async () => {
  setUpStore();
  await sandbox.change({ operation: 'verifyOTPResetPassword', drop: 'after' });
  const contact = { email: 'ann@example.com' };
  await renderScreen('forgotPasswordVerifyCodeScreen', { contact, remainingTime: 60 });
  const places = await screen.findByTestId('verify-code_input');
  expect(screen.getByText(/^Resend code in:/)).toBeTruthy();
  expect(screen.getByText('Resend')).toBeEnabled();
  fireEvent.changeText(places, '123456');
  fireEvent.press(await screen.findByText('OK'));
  expect(await screen.findByText("Didn't receive any code?")).toBeTruthy();
  await waitFor(() => expect(places.props.value).toBe(''));
});

it.each([
  ['ondaloResetPasswordScreen', {}, 'ondaloEnterVerificationCodeScreen'],
  ['ondaloResetPasswordScreen', { remainingTime: 0 }, 'ondaloEnterVerificationCodeScreen'],
  ['forgotPasswordScreen', {}, 'Invalid email.'],
] as const)('on %s, a code that was sent with %j leads to %s', async (route, result, end) => {
  setUpStore();
  const stop = runningCheck.subscribe((check) => check?.onSolved('token'));
  await sandbox.change({ operation: 'verifyEmailResetPassword', answer: { result } });
  await renderScreen(route);
  const field = /^(verify-email-input|text_input_username)$/;
  fireEvent.changeText(await screen.findByTestId(field), 'ann@example.com');
  fireEvent.press(screen.getByText('Next'));
  if (end === 'Invalid email.') await screen.findByText(end);
  else await waitFor(() => expect(openRoute()).toBe(end));
  stop();
});

it('says at the field why no code was sent, and leads back to the sign-in', async () => {
  setUpStore();
  const stop = runningCheck.subscribe((check) => check?.onSolved('token'));
  const answer = { statusCode: 'busy', message: 'Too many codes.' };
  await sandbox.change({ operation: 'verifyEmailResetPassword', answer });
  await renderScreen('forgotPasswordScreen', { email: 'ann@example.com' });
  fireEvent.press(await screen.findByText('Next'));
  await screen.findByText('Too many codes.');
  stop();
  fireEvent.press(screen.getByTestId('reset-password-contact_back_icon'));
  await waitFor(() => expect(openRoute()).toBe('signInScreen'));
});

it('says under the new password whatever the server refuses, and leads back to the sign-in', async () => {
  setUpStore();
  const answer = { statusCode: 'expired', message: 'This code was for yesterday.' };
  await sandbox.change({ operation: 'resetPassword', answer });
  handOver('newPassword', { email: 'ann@example.com', nonce: 'n1' });
  await renderScreen('forgotPasswordResetPasswordScreen');
  const field = await screen.findByTestId('reset-password_text_input_password');
  fireEvent.changeText(field, 'Sunny-day1');
  fireEvent.press(screen.getByTestId('btn-reset-password_button'));
  const message = await screen.findByTestId('reset-password_text_input_password_message_error');
  expect(message).toHaveTextContent('This code was for yesterday.');
  expect(screen.queryByTestId('popup_options_message')).toBeNull();
  fireEvent.press(screen.getByTestId('reset-password-header_back_icon'));
  await waitFor(() => expect(openRoute()).toBe('signInScreen'));
});

const username = 'ann@example.com';
it.each([
  ['an e-mail address', { email: username }],
  ['a phone number', { phoneNumber: '+12425551001' }],
])('says of no older password that it holds once another was set by %s', async (_, owner) => {
  setUpStore();
  const ben = 'ben@example.com';
  untold.confirm(untold.leaves('password', { id: 1001, username, phoneNumber: '12425551001' }));
  untold.confirm(untold.leaves('password', { id: 1003, username: ben }));
  expect(newSignInOf(username).message).toMatch(/It is the one that holds now/);
  await sandbox.change({ operation: 'resetPassword', answer: { result: 'SUCCESS' } });
  handOver('newPassword', { ...owner, nonce: 'n1' });
  await renderScreen('forgotPasswordResetPasswordScreen');
  fireEvent.changeText(
    await screen.findByTestId('reset-password_text_input_password'),
    'Sunny-day1',
  );
  fireEvent.press(screen.getByTestId('btn-reset-password_button'));
  await waitFor(() => expect(openRoute()).toBe('signInScreen'));
  expect(newSignInOf(username).message).toBe('');
  expect(newSignInOf(ben).message).not.toBe('');
});

it.each([
  ['forgotPasswordVerifyCodeScreen', /^Resend code in:/],
  ['ondaloEnterVerificationCodeScreen', "Didn't receive any code?"],
] as const)('on %s, an earlier code that is still good reads %s', async (route, waiting) => {
  setUpStore();
  const stop = runningCheck.subscribe((check) => check?.onSolved('token'));
  const message = 'Your last code is still good.';
  const result = { remainingTime: 40, isOtpNotExpired: true };
  const answer = { status: 400, statusCode: '1111014', message, result };
  await sandbox.change({ operation: 'verifyEmailResetPassword', answer });
  await renderScreen(route, { contact: { email: 'ann@example.com' }, remainingTime: 0 });
  fireEvent.press(await screen.findByText('Resend'));
  await screen.findByText(message);
  stop();
  expect(screen.getByText(waiting)).toBeOnTheScreen();
  expect(screen.getByText('Resend')).toBeEnabled();
});

it.each([
  ['forgotPasswordVerifyCodeScreen', 2],
  ['ondaloEnterVerificationCodeScreen', 0],
] as const)('another code on %s is counted in %i steps', async (route, steps) => {
  initMixpanel('project');
  setUpStore();
  const stop = runningCheck.subscribe((check) => check?.onSolved('token'));
  const answer = { result: { remainingTime: 60 } };
  await sandbox.change({ operation: 'verifyEmailResetPassword', answer });
  await renderScreen(route, { contact: { email: 'ann@example.com' }, remainingTime: 0 });
  const resend = await screen.findByText('Resend');
  mockTrack.mockClear();
  fireEvent.press(resend);
  await screen.findByText(/^Resend code in:/);
  stop();
  expect(mockTrack.mock.calls.filter(([event]) => event === 'Action')).toHaveLength(steps);
});
