import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/core';
import { getCardList } from '@/domain/cards/cardCases';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { openPaymentCode } from './offers';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('securityScreen');
});

async function enterPin(pin: string) {
  await screen.findByTestId('pin_drawer');
  for (const digit of pin)
    await act(async () => {
      fireEvent.press(screen.getByTestId(`pin_drawer_keyboard_numeric_${digit}`));
    });
}

async function open(tokenValue?: string) {
  await act(async () => void openPaymentCode(tokenValue ? { tokenValue } : undefined));
  await enterPin('1234');
  await waitFor(() => expect(openRoute()).toBe('paymentQRCode'));
}

/** Whose codes were asked for. */
const asked = async () =>
  (await sandbox.requests('generatePaymentCode')).map(
    ({ variables }) => (variables as { input: { cardToken: string } }).input.cardToken,
  );
const shownCode = () => screen.findByTestId('payment_qr_code');
const card = (index: number) => screen.getByTestId(`payment_card_item_${index}`);

it('has a code of the first card with the PIN that led here, and keeps another card that is chosen', async () => {
  await open();
  await shownCode();
  expect(await asked()).toEqual(['card-1001-0']);

  fireEvent.press(card(0));
  expect(screen.queryByTestId('pin_drawer')).toBeNull();
  fireEvent.press(card(1));
  await enterPin('1234');
  await waitFor(() => expect(card(1)).toBeChecked());

  await act(async () => NavigationService.push('aboutScreen'));
  await act(async () => NavigationService.goBack());
  await waitFor(async () => expect(await sandbox.requests('getWalletCards')).toHaveLength(2));
  expect(card(1)).toBeChecked();
  expect(await asked()).toEqual(['card-1001-0', 'card-1001-1']);
});

it('has a code of a card that is known when no list comes, and says so when there is no card', async () => {
  await getCardList();
  await sandbox.change({ operation: 'getWalletCards', answer: { status: 500, statusCode: 'x' } });
  await open();
  await shownCode();

  await act(async () => NavigationService.goBack());
  await sandbox.change({ operation: 'getWalletCards', answer: { accounts: [] } });
  await open();
  await screen.findByText('No card found');
});

it('asks for the cards again where none have come, and has a code of the first', async () => {
  await sandbox.change({ operation: 'getWalletCards', answer: { status: 500, statusCode: 'x' } });
  await open();
  fireEvent.press(await screen.findByText('Try Again'));
  await shownCode();
  expect(await asked()).toEqual(['card-1001-0']);
});

it('offers a new code where the first one was refused', async () => {
  await sandbox.change({ operation: 'generatePaymentCode', answer: { statusCode: 'closed' } });
  await open('card-1001-1');
  fireEvent.press(await screen.findByText('OK'));
  const again = await screen.findByText('Get a new code');
  // Of the card that a busy phone tells together with that press.
  await act(async () => {
    fireEvent.press(card(0));
    fireEvent.press(again);
  });
  await enterPin('1234');
  await shownCode();
  expect(await asked()).toEqual(['card-1001-1', 'card-1001-0']);
});
