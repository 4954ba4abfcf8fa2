import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getDefaultVelmoCard } from '@/domain/cards/cardCases';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const cash = { tokenValue: 'card-1001-0', accountType: 'VP', balance: 2_450.75 };
const sand = { tokenValue: 'card-1001-1', accountType: 'SD', balance: 120 };

const at = (id: string) => screen.getByTestId(id);
const type = (amount: string) =>
  fireEvent.changeText(at('enter_amount_input_text_input_amount'), amount);
const withdraw = () => at('enter_amount_button_withdraw_button');

async function enterPin(pin: string) {
  await screen.findByTestId('pin_drawer');
  for (const digit of pin)
    await act(async () => fireEvent.press(at(`pin_drawer_keyboard_numeric_${digit}`)));
}

it.each([
  ['the cash card', undefined, 'generateCashCardApprovalQrCode'],
  ['Sand Dollars', sand, 'genWithdrawInStoreQrCode1'],
])('shows a code for cash from %s', async (_, sourceCard, operation) => {
  await renderScreen('withdrawAmountInput', { sourceCard });
  await screen.findByTestId('enter_amount_card_title');
  type('100');
  await act(async () => fireEvent.press(withdraw()));
  await enterPin('0000');
  await screen.findByText('PIN is invalid.');
  await enterPin('1234');
  await screen.findByText(/^Expired in 0[12]:/);
  expect(await sandbox.requests(operation)).toHaveLength(2);
});

it('asks once more for a cash card that hasn’t come', async () => {
  await sandbox.change({ operation: 'getDefaultVelmoPlim', status: 500 });
  await renderScreen('withdrawAmountInput');
  fireEvent.press(await screen.findByText('Try Again'));
  await screen.findByTestId('enter_amount_card_title');
});

it('takes the cash card that has come in place of the known one', async () => {
  await getDefaultVelmoCard();
  const accounts = [{ tokens: { ...cash, tokenValue: 'card-new', balance: 5 } }];
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6_000);
  await sandbox.change({ operation: 'getDefaultVelmoPlim', answer: { accounts } });
  await renderScreen('withdrawAmountInput');
  await waitFor(() => expect(at('enter_amount_card_sub_title')).toHaveTextContent('BSD 5.00'));
  jest.restoreAllMocks();
});

it('tells a member without a card that there is none', async () => {
  await sandbox.change({ operation: 'getDefaultVelmoPlim', answer: { accounts: [] } });
  await renderScreen('withdrawAmountInput');
  expect(await screen.findByText('No card found')).toBeOnTheScreen();
  expect(screen.queryByText('Try Again')).toBeNull();
});

it('offers only what the card holds', async () => {
  await renderScreen('withdrawAmountInput', { sourceCard: sand });
  await screen.findByTestId('enter_amount_card_title');
  type('121');
  expect(screen.getByText('Insufficient fund to proceed.')).toBeOnTheScreen();
  expect(withdraw()).toBeDisabled();
  type('120');
  expect(withdraw()).toBeEnabled();
});

it('goes back without the PIN, and offers another try after a failure', async () => {
  const params = { sourceCard: cash, amountValue: '100' };
  await sandbox.change({ operation: 'getWalletSubsectionId', answer: { result: '' } });
  await renderScreen('withdrawInStore', params);
  await enterPin('1234');
  fireEvent.press(await screen.findByText('OK'));
  const again = await screen.findByText('Get a new code');
  await act(async () => {
    fireEvent.press(again);
    fireEvent.press(again);
  });
  expect(openRoute()).toBe('withdrawInStore');
  fireEvent.press(await screen.findByTestId('pin_drawer_close_button'));
  await waitFor(() => expect(openRoute()).not.toBe('withdrawInStore'));
});
