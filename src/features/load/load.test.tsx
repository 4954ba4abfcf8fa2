import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answers } from '@/api';
import { NavigationService } from '@/core';
import { getDefaultVelmoCard, refreshCardList } from '@/domain/cards/cardCases';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, setUpStore } from '../../../tests/store';
import { expectTrueResult } from '../../../tests/trueResult';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const cash: CardRecord = { tokenValue: 'card-1001-0', accountType: 'VP', balance: 2_450.75 };
const sand: CardRecord = { tokenValue: 'card-1001-1', accountType: 'SD', balance: 120 };
const credit: CardRecord = { tokenValue: 'card-1001-2', accountType: 'CC' };

const at = (id: string) => screen.getByTestId(id);
const type = (amount: string) =>
  fireEvent.changeText(at('load_card_enter_amount_text_input_amount'), amount);
const total = () => at('load_card_you_will_pay');
const press = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Load' })));

async function open(sourceCard: CardRecord, targetCard: CardRecord, amount: string, sum: string) {
  await renderScreen('loadFromAnotherCard', { sourceCard, targetCard });
  await screen.findByTestId('load_card_you_will_pay');
  type(amount);
  await waitFor(() => expect(total()).toHaveTextContent(sum));
}
async function enterPin(pin: string) {
  await screen.findByTestId('pin_drawer');
  for (const digit of pin)
    await act(async () => fireEvent.press(at(`pin_drawer_keyboard_numeric_${digit}`)));
}

it.each<[string, CardRecord, CardRecord, string, number]>([
  ['Sand Dollars to the cash card', sand, cash, 'BSD 40.25', 4_025],
  ['the cash card to Sand Dollars', cash, sand, 'BSD 40.25', 4_025],
  ['a credit card to the cash card', credit, cash, 'BSD 41.20', 4_120],
  ['a credit card to Sand Dollars', credit, sand, 'BSD 41.20', 4_120],
])('loads from %s', async (_, source, target, sum, left) => {
  await open(source, target, '40.00', sum);
  await press();
  await enterPin('1234');
  const movement = await expectTrueResult();
  expect(movement).toMatchObject({ from: source.tokenValue, to: target.tokenValue, left });
});

it('takes a one-time code where the PIN is not enough, and starts nothing once its sheet is closed', async () => {
  await open(cash, credit, '40.00', 'BSD 40.25');
  const code = () => screen.findByTestId('load_from_another_card');
  await press();
  fireEvent.press(await screen.findByTestId('load_from_another_card_header_close_button'));
  await waitFor(() => expect(screen.queryByTestId('load_from_another_card')).not.toBeOnTheScreen());
  await press();
  fireEvent.changeText(await code(), '00-00');
  await screen.findByText('OTP is invalid.');
  await sandbox.change({ operation: 'verifyOTPPayment', answer: { statusCode: 'OK' } });
  fireEvent.changeText(await code(), '1234');
  await waitFor(async () => expect(await sandbox.requests('verifyOTPPayment')).toHaveLength(2));
  await waitFor(async () => expect(await code()).toBeEnabled());
  expect(screen.queryByText('OTP is invalid.')).toBeNull();
  fireEvent.changeText(await code(), '4711');
  expect(await expectTrueResult()).toMatchObject({ from: cash.tokenValue, left: 4_025 });
  expect(await sandbox.requests('sendOtpPayment')).toHaveLength(1);
});

it('sends another one-time code after a load that was refused', async () => {
  await sandbox.change({ operation: 'topUp', answer: { status: 400, statusCode: 'closed' } });
  await open(cash, credit, '40.00', 'BSD 40.25');
  async function loadByCode() {
    await press();
    await screen.findByText(/^Resend OTP in/);
    fireEvent.changeText(at('load_from_another_card'), '4711');
  }
  await loadByCode();
  fireEvent.press(await screen.findByText('OK'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Load' })).toBeEnabled());
  await loadByCode();
  await expectTrueResult();
});

it('takes no one-time code for a load that another screen has covered', async () => {
  await open(cash, credit, '40.00', 'BSD 40.25');
  await press();
  await screen.findByTestId('load_from_another_card');
  await act(async () => NavigationService.navigate('transferFormScreen'));
  await waitFor(() => expect(screen.queryByTestId('load_from_another_card')).not.toBeOnTheScreen());
});

it('takes no amount before it is known which card is loaded', async () => {
  await sandbox.hold({ operation: 'getWalletCards' });
  const cashCard = await sandbox.hold({ operation: 'getDefaultVelmoPlim' });
  await renderScreen('loadFromAnotherCard', { sourceCard: sand });
  const field = () => screen.findByTestId('load_card_enter_amount_text_input_amount');
  expect(await field()).toBeDisabled();
  await cashCard.comes();
  await screen.findByText(/Cash Card/);
  expect(await field()).toBeEnabled();
});

it('moves money once, though the button is touched twice and the answer is lost', async () => {
  await sandbox.change({ operation: 'loadMoneyFromCard', drop: 'after' });
  await open(sand, cash, '40.00', 'BSD 40.25');
  const button = screen.getByRole('button', { name: 'Load' });
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await enterPin('1234');
  expect(await screen.findByText('Payment Not Confirmed')).toBeOnTheScreen();
  expect(await sandbox.ledger()).toHaveLength(1);
});

it('says what is wrong with an amount', async () => {
  await open(sand, cash, '119.76', 'BSD 120.01');
  expect(screen.getByText('Insufficient fund to proceed.')).toBeOnTheScreen();
  type('');
  expect(screen.getByText('Amount must be greater than 0.')).toBeOnTheScreen();
  await press();
  expect(screen.queryByTestId('pin_drawer')).toBeNull();
});

it('says what is missing where no points are typed', async () => {
  await renderScreen('loadWithPointsScreen', { targetCard: cash });
  await screen.findByText(/1 point = BSD 0.01/);
  await press();
  expect(screen.getByText('Please enter points.')).toBeOnTheScreen();
  expect(screen.queryByTestId('pin_drawer')).toBeNull();
});

it('lets the member finish a number of points, and asks for no PIN for too few', async () => {
  await renderScreen('loadWithPointsScreen', { targetCard: cash });
  await screen.findByText(/1 point = BSD 0.01/);
  type('50');
  await waitFor(() => expect(total()).toHaveTextContent('BSD 0.50'));
  expect(screen.queryByText(/minimum/)).toBeNull();
  await press();
  expect(screen.getByText('The minimum point amount is 100')).toBeOnTheScreen();
  expect(screen.queryByTestId('pin_drawer')).toBeNull();
});

it('has no figures, and asks for no PIN, before it is told how few points there may be', async () => {
  const fewest = await sandbox.hold({ operation: 'getMinPointToConvert' });
  await renderScreen('loadWithPointsScreen', { targetCard: cash });
  await fewest.asked();
  type('50');
  expect(screen.getByRole('button', { name: 'Load' })).toBeDisabled();
  await fewest.comes();
  await waitFor(() => expect(total()).toHaveTextContent('BSD 0.50'));
  await press();
  expect(screen.getByText('The minimum point amount is 100')).toBeOnTheScreen();
  expect(screen.queryByTestId('pin_drawer')).toBeNull();
});

it.each([
  ['getTransferFeeInfo', sand, cash],
  ['getBrevioFeeLoad', cash, sand],
])(
  'has no total where the fee of %s can’t be read, and asks again before the PIN',
  async (operation, ...ends) => {
    const fee = { totalFee: 'soon' };
    await sandbox.change({ operation, answer: { result: { ...fee, feeInfo: fee } } });
    await open(...ends, '40.00', '–');
    fireEvent.press(await screen.findByText('OK'));
    await press();
    await waitFor(() => expect(total()).toHaveTextContent('BSD 40.25'));
    expect(screen.queryByTestId('pin_drawer')).toBeNull();
  },
);

it('keeps no PIN until there is a connection again', async () => {
  await open(sand, cash, '40.00', 'BSD 40.25');
  const fee = await sandbox.hold({ operation: 'getTransferFeeInfo', drop: 'after' });
  // Who takes long over the PIN has the fee asked for once more.
  const clocks = [Date, performance].map((clock) =>
    jest.spyOn(clock, 'now').mockReturnValue(clock.now()),
  );
  await press();
  await enterPin('1234');
  clocks.forEach((clock) => clock.mockRestore());
  await fee.asked();
  await act(async () => connect(false));
  await fee.comes();
  await screen.findByText(/Nothing was sent/);
  await act(async () => connect(true));
  await waitFor(() => expect(screen.queryByTestId('pin_drawer')).not.toBeOnTheScreen());
  expect(await sandbox.ledger()).toEqual([]);
});

it('leaves the reason of a refusal to be read where the connection goes with it', async () => {
  await open(sand, cash, '40.00', 'BSD 40.25');
  const answer = { statusCode: 'not_enough_money' };
  const load = await sandbox.hold({ operation: 'loadMoneyFromCard', answer });
  await press();
  await enterPin('1234');
  await load.asked();
  await act(async () => connect(false));
  await load.comes();
  await screen.findByText(/Insufficient fund/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Load' })).toBeEnabled());
  expect(screen.getByText(/Insufficient fund/)).toBeOnTheScreen();
});

it('shows the card that is loaded as long as the PIN is asked for, though it was replaced', async () => {
  const email = 'ann@example.com';
  await refreshCardList();
  await renderScreen('loadFromAnotherCard', { sourceCard: sand });
  await screen.findByText(/\*5526/);
  type('40.00');
  await waitFor(() => expect(total()).toHaveTextContent('BSD 40.25'));
  await press();
  await screen.findByTestId('pin_drawer');
  await sandbox.changeMember({ email, newCashCard: 9_000 });
  answers.outdate();
  await act(async () => void (await getDefaultVelmoCard()));
  expect(screen.getByText(/\*5526/, { includeHiddenElements: true })).toBeOnTheScreen();
  await act(async () => fireEvent.press(at('pin_drawer_close_button')));
  await screen.findByText(/\*5637/);
});

it('loads nothing once the drawer is closed while the fee is asked for once more', async () => {
  await open(sand, cash, '40.00', 'BSD 40.25');
  const fee = await sandbox.hold({ operation: 'getTransferFeeInfo' });
  await press();
  await enterPin('1234');
  await fee.asked();
  await act(async () => fireEvent.press(at('pin_drawer_close_button')));
  await fee.comes();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Load' })).toBeEnabled());
  expect(await sandbox.ledger()).toEqual([]);
});

it.each<[string, object, CardRecord, CardRecord]>([
  ['getBrevioFeeLoad', { feeInfo: { totalFee: '' } }, cash, sand],
  ['getTransferFeeInfo', {}, sand, cash],
  ['confirmTransferForm', { fee: 0, grandTotal: 40 }, credit, cash],
])(
  'loads nothing while %s tells another fee than was shown',
  async (operation, result, ...ends) => {
    await sandbox.change({ operation, answer: { result } });
    await open(...ends, '40.00', 'BSD 40.00');
    await press();
    await enterPin('1234');
    await screen.findByText('The price has changed. Please check it again.');
    expect(await sandbox.ledger()).toEqual([]);
  },
);

it('spends no points that are worth less by now than was shown', async () => {
  await renderScreen('loadWithPointsScreen', { targetCard: cash });
  await screen.findByText(/1 point = BSD 0.01/);
  type('1000');
  await waitFor(() => expect(total()).toHaveTextContent('BSD 10.00'));
  await sandbox.change({ operation: 'getPointExchangeRate', answer: { result: 1_000 } });
  await press();
  await enterPin('1234');
  await screen.findByText('The price has changed. Please check it again.');
  expect(await sandbox.ledger()).toEqual([]);
});

it('leads from the cash card to what can load it', async () => {
  await renderScreen('paymentMethod', {});
  fireEvent.press(await screen.findByTestId('payment_method_card_list_item_1'));
  await waitFor(() => expect(openRoute()).toBe('loadFromPaymentAccountScreen'));
  expect(await screen.findByTestId('load_card_payment_flow_card_target_title')).toHaveTextContent(
    /Cash Card/,
  );
});

it('exchanges no more than the saving card holds, at the rate of its newest estimate', async () => {
  await sandbox.changeMember({ email: 'ann@example.com', savingCard: 4_000 });
  await refreshCardList({});
  await renderScreen('loadWithSavingCardScreen', { targetCard: cash });
  await screen.findByText('Exchange rate: 1');
  type('40.00');
  await screen.findByText('Your card doesn’t have enough money to complete the process');
  expect(total()).toHaveTextContent('–');
  type('30.00');
  await waitFor(() => expect(total()).toHaveTextContent('BSD 30.25'));
  await press();
  await enterPin('0000');
  await screen.findByText('PIN is invalid.');
  await enterPin('1234');
  expect(await expectTrueResult()).toMatchObject({ to: cash.tokenValue, left: 3_025 });
});

it('exchanges at a rate that has moved in the member’s favour, and tells what arrived', async () => {
  await sandbox.changeMember({ email: 'ann@example.com', savingCard: 4_000 });
  await refreshCardList({});
  await renderScreen('loadWithSavingCardScreen', { targetCard: cash });
  await screen.findByText('Exchange rate: 1');
  type('30.00');
  await waitFor(() => expect(total()).toHaveTextContent('BSD 30.25'));
  const result = { estimatedFee: 0.25, youPay: 30.25, youGet: 33 };
  await sandbox.change({ operation: 'getEstimateLoad', answer: { result } });
  await press();
  await enterPin('1234');
  expect(await screen.findByTestId('payment_amount')).toHaveTextContent(/33.00/);
});
