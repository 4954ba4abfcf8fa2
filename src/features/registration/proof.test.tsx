import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { emailProof } from './by-email/emailProof';

runSandbox();

it('says that a code is wrong where the service only marks it so', async () => {
  setUpStore();
  const answer = { statusCode: 'FAILED', message: 'Not this one.', result: { isOtpInvalid: true } };
  await sandbox.change({ operation: 'verifyOtp', answer });
  await renderScreen('confirmOtpOfEmailScreen', { remainingTime: 60 });
  fireEvent.changeText(await screen.findByTestId('confirm-otp_input'), '123456');
  expect(await screen.findByText('Not this one.')).toBeTruthy();
  expect(screen.queryByText('OK')).toBeNull();
});

it('says when another short code can be had, and sends none before', async () => {
  setUpStore();
  emailProof.of('nora@example.com');
  await renderScreen('enterOtpScreen');
  fireEvent.press(await screen.findByText('Resend'));
  expect(await screen.findByText(/^The new OTP cannot be resent until/)).toBeTruthy();
  expect(await sandbox.requests('sendOtpToEmail')).toHaveLength(1);
});

it('takes back what it said of a field when that is changed', async () => {
  setUpStore();
  await renderScreen('verifyEmailPhoneScreen');
  const email = await screen.findByTestId('text_input_username');
  jest.useFakeTimers();
  fireEvent.press(screen.getByTestId('btn-next'));
  expect(screen.getByText('Please enter Email.')).toBeTruthy();
  fireEvent.changeText(email, 'n');
  // Its way out.
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByText('Please enter Email.')).toBeNull();
  jest.useRealTimers();
});
