import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { loadCart } from '@/domain/orders/cartCases';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

runSandbox();

async function press(id: string) {
  const found = await screen.findByTestId(id);
  await waitFor(() => expect(found).toBeEnabled());
  await act(async () => void fireEvent.press(found));
}

async function payOrder() {
  const carts = await loadCart();
  const cart = carts.kind === 'accepted' ? carts.result[0]! : {};
  await renderScreen('orderConfirmationScreen', { cart });
  await screen.findByTestId('shipping_info_id');
  await press('order_confirmation_button_payment_confirm_button');
}

async function payTill() {
  await renderScreen('transferFormScreen', {
    qrCode: 'SHOP+INV?amount=12.50',
    interactionType: 'scanTerminalSDQRCodeBySDCard',
    sourceCard: { tokenValue: 'card-1001-1', accountType: 'SD' },
  });
  await press('enter_amount_transfer_next_button');
  await press('transfer_confirmation_button_payment_confirm_button');
}

it.each([
  ['an order', 'PENDING', 'paymentCart', payOrder, 'BSD 61.16'],
  ['an order', 'COMPLETED', 'paymentCart', payOrder, 'BSD 61.16'],
  ['a till’s payment', 'CREATED', 'ravloSanddollar', payTill, 'BSD 12.50'],
])('tells %s as paid that was accepted, and is %s', async (_, status, operation, pay, amount) => {
  setUpStore();
  await sandbox.signIn();
  const receipt = { status, statusCode: 'in_progress' };
  await sandbox.change({ operation, answer: { result: [receipt] } });
  await pay();
  for (const digit of '1234') await press(`pin_drawer_keyboard_numeric_${digit}`);
  expect(await screen.findByTestId('payment_amount')).toHaveTextContent(amount);
  expect(screen.getByText('You paid')).toBeOnTheScreen();
});
