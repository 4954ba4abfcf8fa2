import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

runSandbox();

it('offers another code at once when nobody knows what became of the one that was typed', async () => {
  setUpStore();
  await sandbox.change({ operation: 'verifyOTPResetPassword', drop: 'after' });
  const contact = { email: 'ann@example.com' };
  await renderScreen('forgotPasswordVerifyCodeScreen', { contact, remainingTime: 60 });
  const places = await screen.findByTestId('verify-code_input');
  expect(screen.queryByText('Resend')).toBeNull();
  fireEvent.changeText(places, '123456');
  fireEvent.press(await screen.findByText('OK'));
  expect(await screen.findByText('Resend')).toBeEnabled();
  await waitFor(() => expect(places.props.value).toBe(''));
});
