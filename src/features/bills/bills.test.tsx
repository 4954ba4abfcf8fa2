import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { getLimitFromCardType } from '@/api';
import { PopupManager, type RouteKey, toMoneyString } from '@/core';
import { getCardList, getDefaultVelmoCard } from '@/domain/cards/cardCases';
import { truthOf } from '../../../sandbox/world/ledger';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, setUpStore, storeNow } from '../../../tests/store';
import { day } from './flow/told';
import { useBillers } from './list/useBillers';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const at = (id: string) => screen.getByTestId(id);
const press = async (id: string) => {
  await screen.findByTestId(id);
  await act(async () => fireEvent.press(at(id)));
};
const type = async (id: string, text: string) => {
  await screen.findByTestId(id);
  await act(async () => fireEvent.changeText(at(id), text));
};
async function enterPin(pin = '1234') {
  await screen.findByTestId('pin_drawer');
  for (const digit of pin) await press(`pin_drawer_keyboard_numeric_${digit}`);
}
const reach = (route: RouteKey) => waitFor(() => expect(openRoute()).toBe(route));

type Step = [field: string, entry: string] | [button: string];
async function take(steps: Step[]) {
  for (const [id, entry] of steps)
    if (entry === undefined) await press(id);
    else await type(id, entry);
}

const biller = { norvaneId: 3005, profileId: 'biller-3005', businessName: 'The Biller', logo: '' };

/** From the first screen to the amount, and what stands on the result. */
const billers = {
  generic: {
    open: () => renderScreen('payBillDetailsScreen', { selectedMerchant: biller }),
    steps: [['pay_bill_details_bill_number', ' A-17 ']],
    amount: 'pay_bill_details_amount',
    next: 'pay_bill_details_submit_button_button',
    pay: 'ConfirmationScreen_pay_button',
    result: 'payBillSuccessScreen',
    says: ['BSD 20.50', 'A-17', 'BSD 0.50'],
    left: 2_050,
  },
  court: {
    open: () => renderScreen('payBillCourtCheckScreen', { merchant: biller }),
    steps: [
      ['PAY_BILL_COURT_CHECK_TEST_ID_case_number', '123456/1234'],
      ['PAY_BILL_COURT_CHECK_TEST_ID_submit_button_button'],
      ['PayBillCourtSelectOrderScreen_order_0'],
    ],
    amount: 'PAY_BILL_COURT_PAYMENT_DETAILS_TEST_ID_amount',
    next: 'PAY_BILL_COURT_PAYMENT_DETAILS_TEST_ID_submit_button_button',
    pay: 'PAY_BILL_COURT_PAYMENT_CONFIRMATION_TEST_ID_pay_button',
    result: 'paymentStatusNewScreen',
    says: ['BSD 20.00', '123456/1234', '7001', 'BSD 130.00'],
    left: 2_000,
  },
  cable: {
    open: () => renderScreen('bahamasCableBillDetailScreen', { selectedMerchant: biller }),
    steps: [
      ['BahamasCableBillDetailScreen_accountNumberInput', '100-200'],
      ['BahamasCableBillDetailScreen_submitButton_button'],
    ],
    amount: 'BahamasCablePaymentDetailsScreen_amountInput',
    next: 'BahamasCablePaymentDetailsScreen_submutButton_button',
    pay: 'BahamasCableConfirmationScreen_submitButton',
    result: 'bahamasCablePaymentSuccess',
    says: ['BSD 20.00', '100200'],
    left: 2_000,
  },
  mobile: {
    open: () => renderScreen('billPayAlivBillDetails', { merchantInfo: biller }),
    steps: [
      ['BillPayAlivBillDetails_accountNumberInput', '5550100'],
      ['BillPayAlivBillDetails_submit_button'],
    ],
    amount: 'BillPayAlivPaymentDetails_amountInput',
    next: 'BillPayAlivPaymentDetails_submit_button',
    pay: 'BillPayAlivConfirmation_conductPayment',
    result: 'paymentStatusNewScreen',
    says: ['BSD 20.00', '5550100'],
    left: 2_000,
  },
  power: {
    open: () => renderScreen('bplBillCheckScreen', { selectedMerchant: biller }),
    steps: [
      ['BplBillCheckScreen_orderNumber', '12345'],
      ['BplBillCheckScreen_locationNumber', '007'],
      ['BplBillCheckScreen_submitButton_button'],
      ['BplBillCheckMethodScreen_email', 'ann@example.com'],
      ['BplBillCheckMethodScreen_submitButton_button'],
    ],
    amount: 'BplBillPaymentDetailsScreen_amountInput',
    next: 'BplBillPaymentDetailsScreen_submitButton_button',
    pay: 'BplBillConfirmationScreen_submitButton',
    result: 'bplBillPaymentSuccess',
    says: ['BSD 20.00', '12345-7', 'BSD 130.00'],
    left: 2_000,
  },
} satisfies Record<
  string,
  {
    open: () => Promise<void>;
    steps: Step[];
    amount: string;
    next: string;
    pay: string;
    result: RouteKey;
    says: string[];
    left: number;
  }
>;
type Name = keyof typeof billers;
const names = Object.keys(billers) as Name[];

/** To the confirmation, with its figures. */
async function confirm(name: Name, amount = '20.00') {
  const { open, steps, ...ids } = billers[name];
  await open();
  await take([...steps, [`${ids.amount}_text_input_amount`, amount], [ids.next]]);
  await waitFor(() => expect(at(`${ids.pay}_total_value`)).toHaveTextContent(/BSD/));
}
const pay = (name: Name) => press(`${billers[name].pay}_button_payment_confirm_button`);

it.each(names)('pays a bill of the %s kind after a wrong PIN, once', async (name) => {
  const { result, says, left } = billers[name];
  await confirm(name);
  await pay(name);
  await enterPin('0000');
  await screen.findByText('PIN is invalid.');
  await enterPin();
  await reach(result);
  const { movement } = truthOf(await sandbox.ledger());
  expect(movement).toMatchObject({ what: 'bill', from: 'card-1001-0', left });
  for (const text of says) expect(await screen.findByText(text)).toBeOnTheScreen();
});

it.each<[Name, card: string, item: number, left: number]>([
  ['generic', 'Sand Dollars', 1, 2_025],
  ['generic', 'a credit card', 2, 2_150],
  ['court', 'a credit card', 2, 2_060],
  ['cable', 'Sand Dollars', 1, 2_000],
])('takes for a bill of the %s kind what %s costs', async (name, _card, item, left) => {
  await confirm(name);
  const screenID = billers[name].pay.replace(/_[a-z]+(Button|_button)$/, '');
  await press(`${screenID}_paymentMethodSelector_item_${item}`);
  const total = `BSD ${(left / 100).toFixed(2)}`;
  await waitFor(() => expect(at(`${billers[name].pay}_total_value`)).toHaveTextContent(total));
  await pay(name);
  await enterPin();
  await reach(billers[name].result);
  const { movement } = truthOf(await sandbox.ledger());
  expect(movement).toMatchObject({ from: `card-1001-${item}`, left });
});

it('pays a court from the cash card unless another was chosen, wherever it stands', async () => {
  await getDefaultVelmoCard();
  const outcome = await getCardList({});
  const cards = outcome.kind === 'accepted' ? [...outcome.result].reverse() : [];
  const accounts = cards.map((tokens) => ({ tokens }));
  await sandbox.change({ operation: 'getWalletCards', answer: { accounts }, times: 'every' });
  await confirm('court');
  await pay('court');
  await enterPin();
  await reach('paymentStatusNewScreen');
  expect(truthOf(await sandbox.ledger()).movement).toMatchObject({ from: 'card-1001-0' });
});

it('has each figure keep the currency that it came with', async () => {
  const result = { totalFee: 1, youPay: 4_493.5, currency: { currencyCode: 'GYD' } };
  await confirm('generic');
  await sandbox.change({ operation: 'getBillPayLegacyFee', answer: { result }, times: 'every' });
  await press('ConfirmationScreen_paymentMethodSelector_item_1');
  const { pay: foot } = billers.generic;
  await waitFor(() => expect(at(`${foot}_total_value`)).toHaveTextContent('GYD 4,493.50'));
  expect(at('ConfirmationScreen_summary')).toHaveTextContent(/SubtotalBSD 20.00FeeGYD 1.00/);
  await pay('generic');
  await enterPin();
  await reach('payBillSuccessScreen');
  expect(await screen.findByText('GYD 4,493.50')).toBeOnTheScreen();
  expect(screen.getByText('BSD 0.25')).toBeOnTheScreen();
});

it.each<[card: string, item: number, operation: string, dearer: object]>([
  ['cash', 0, 'getConfirmationTransferFormForBillPay', { amount: 20, fee: 1.9, grandTotal: 21.9 }],
  ['Sand Dollar', 1, 'getBillPayLegacyFee', { totalFee: 1.9, youPay: 21.9 }],
])('pays no more for a bill with a %s card than was shown', async (_, item, operation, result) => {
  await confirm('generic');
  const foot = `${billers.generic.pay}_total_value`;
  if (item) await press(`ConfirmationScreen_paymentMethodSelector_item_${item}`);
  await waitFor(() => expect(at(foot)).toHaveTextContent(item ? 'BSD 20.25' : 'BSD 20.50'));
  await sandbox.change({ operation, answer: { result }, times: 'every' });
  await pay('generic');
  await enterPin();
  await screen.findByText('The price has changed. Please check it again.');
  expect(await sandbox.ledger()).toEqual([]);
  await waitFor(() => expect(at(foot)).toHaveTextContent('BSD 21.90'));
});

it('pays a bill whose second quote leaves out the amount that was typed', async () => {
  await confirm('generic');
  const foot = `${billers.generic.pay}_total_value`;
  await waitFor(() => expect(at(foot)).toHaveTextContent('BSD 20.50'));
  const result = { fee: 0.5, grandTotal: 20.5, currency: 'BSD' };
  await sandbox.change({ operation: 'getConfirmationTransferFormForBillPay', answer: { result } });
  await pay('generic');
  await enterPin();
  await reach('payBillSuccessScreen');
  expect(await sandbox.ledger()).toHaveLength(1);
});

it('takes all of a balance and of a bill, whatever tail their figures have', async () => {
  const { open, steps, amount, next, pay: foot } = billers.cable;
  const order = { name: 'Ann Rolle', amount: 45.29999999999999, order_number: '100200' };
  await sandbox.change({ operation: 'getOrderById', answer: { result: order } });
  await open();
  await take(steps);
  await type(`${amount}_text_input_amount`, '45.30');
  await press(next);
  await waitFor(() => expect(at(`${foot}_total_value`)).toHaveTextContent('BSD 45.30'));
});

it('shows a receipt as it came: a fee in words of its own, and a number that it left empty', async () => {
  const result = { grandTotal: 21.5, totalFee: '1.50', currency: 'BSD', orderNo: '', memo: '' };
  await sandbox.change({ operation: 'conductWithBillPay', answer: { result } });
  await confirm('generic');
  await pay('generic');
  await enterPin();
  await reach('payBillSuccessScreen');
  expect(await screen.findByText('1.50')).toBeOnTheScreen();
  expect(screen.getByText('Bill Number')).toBeOnTheScreen();
  expect(screen.queryByText('Memo')).toBeNull();
});

it.each<[Name, number: string, leadsTo: RouteKey, typed: string]>([
  ['court', '7001', 'payBillCourtSelectOrderScreen', '123456/1234'],
  ['cable', '100200', 'bahamasCablePaymentDetailsScreen', '100200'],
  ['power', '12345', 'bplBillCheckMethodScreen', '12345-007'],
])(
  'looks a bill of the %s kind up again that was paid elsewhere',
  async (name, number, leadsTo, typed) => {
    await confirm(name);
    await sandbox.changeMember({ email: 'ann@example.com', owes: { number, amount: 0 } });
    await pay(name);
    await enterPin();
    await screen.findByText(/^What is owed on this bill has changed/);
    await act(async () => fireEvent.press(screen.getByText('OK')));
    await reach(leadsTo);
    expect(await sandbox.ledger()).toEqual([]);
    // The next visit begins with what the member typed, not with the biller's own form of it.
    expect(Object.values(storeNow().getState().auth)).toContain(typed);
  },
);

it.each<Name>(['court', 'cable', 'mobile', 'power'])(
  'says of no %s bill that it has changed where the payment was refused for another reason',
  async (name) => {
    await confirm(name);
    const answer = { status: 400, statusCode: 'closed' };
    await sandbox.change({ operation: 'payOrder', answer });
    await pay(name);
    await enterPin();
    await screen.findByText('OK');
    expect(screen.queryByText(/^What is owed/)).toBeNull();
  },
);

it('names the limit of the card that was to pay', async () => {
  await confirm('cable');
  await press('BahamasCableConfirmationScreen_paymentMethodSelector_item_2');
  const answer = { status: 400, statusCode: 'creditCard_limit_transaction_daily' };
  await sandbox.change({ operation: 'payOrder', answer });
  await pay('cable');
  await enterPin();
  await screen.findByText('OK');
  const limit = getLimitFromCardType('CC').dailyTransactionLimit;
  expect(limit).not.toBe(getLimitFromCardType('VP').dailyTransactionLimit);
  expect(at('popup_options_message')).toHaveTextContent(new RegExp(toMoneyString(limit)));
});

it('tells why a payment was refused before another one can begin', async () => {
  await confirm('cable');
  const answer = { status: 400, statusCode: 'closed' };
  await sandbox.change({ operation: 'payOrder', answer });
  const bill = await sandbox.hold({ operation: 'getOrderById' });
  await pay('cable');
  await enterPin();
  await bill.asked();
  // Also where the drawer is closed meanwhile.
  await press('pin_drawer_close_button');
  const button = `${billers.cable.pay}_button_payment_confirm_button`;
  expect(screen.getByTestId(button, { includeHiddenElements: true })).toBeDisabled();
  await bill.comes();
  await screen.findByText('OK');
});

it.each<[Name, number: string, message: string]>([
  ['court', '99/1', 'The case number is invalid.'],
  ['cable', '99', 'The account is invalid'],
  ['mobile', '99', 'Account Number is invalid'],
  ['power', '99', 'The account is invalid'],
])('says at the field that the %s biller knows no %s', async (name, number, message) => {
  const { open, steps } = billers[name];
  await open();
  const until = steps.findIndex(([, entry]) => entry === undefined) + 1;
  await take([[steps[0]![0], number], ...steps.slice(1, until)]);
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(Object.values(storeNow().getState().auth)).not.toContain(number);
});

it('calls no number invalid that never reached the biller', async () => {
  const { open, steps } = billers.court;
  await open();
  connect(false);
  await take(steps.slice(0, 2));
  await act(async () => PopupManager.instance?.hide());
  expect(screen.queryByText('The case number is invalid.')).toBeNull();
  connect(true);
  await take(steps.slice(1, 2));
  expect(await screen.findByText('Court Fees')).toBeOnTheScreen();
});

it('leads on from a case that has no orders, as an empty record says too', async () => {
  const { open, steps } = billers.court;
  await sandbox.change({ operation: 'getOrdersByCaseNumber', answer: { result: {} } });
  await open();
  await take(steps.slice(0, 2));
  await reach('payBillCourtSelectOrderScreen');
});

it('takes all that is owed, and nothing less, for a service that is cut off', async () => {
  const { open, steps, amount, next, pay: foot } = billers.cable;
  await open();
  await take([[steps[0]![0], '100300'], steps[1]!]);
  await type(`${amount}_text_input_amount`, '1.00');
  await press(next);
  await waitFor(() => expect(at(`${foot}_total_value`)).toHaveTextContent('BSD 82.50'));
});

it('takes nothing for an account on which the biller owes the member', async () => {
  const { open, steps, amount, next } = billers.power;
  const result = { amount: -25, amountDue: -25, orderNumber: 12345, locationNumber: 7 };
  await sandbox.change({ operation: 'confirmBPLCustomers', answer: { result } });
  await open();
  await take(steps);
  await screen.findByTestId(amount);
  await press(next);
  expect(await screen.findByText('Amount must be greater than 0.')).toBeOnTheScreen();
  expect(openRoute()).toBe('bplBillPaymentDetailsScreen');
});

it.each(['', 'unknown', 0, -5])('asks for no PIN when the total is %p', async (grandTotal) => {
  const operation = 'getConfirmationTransferFormForBillPay';
  await sandbox.change({ operation, answer: { result: { amount: 20, grandTotal } } });
  const { open, steps, pay: foot, ...ids } = billers.generic;
  await open();
  await take([...steps, [`${ids.amount}_text_input_amount`, '20.00'], [ids.next]]);
  await waitFor(() => expect(at(`${foot}_total_value`)).toHaveTextContent('–'));
  await pay('generic');
  expect(screen.queryByTestId('pin_drawer')).toBeNull();
  await waitFor(() => expect(at(`${foot}_total_value`)).toHaveTextContent('BSD 20.50'));
});

it('looks up the two numbers as typed, also where the last keys and the press come at once', async () => {
  const number = (part: 'order' | 'location') => at(`BplBillCheckScreen_${part}Number`);
  await billers.power.open();
  await type('BplBillCheckScreen_orderNumber', '1234');
  await type('BplBillCheckScreen_locationNumber', '00');
  await act(async () => {
    fireEvent.changeText(number('order'), '12345');
    fireEvent.changeText(number('location'), '007');
    fireEvent.press(at('BplBillCheckScreen_submitButton_button'));
  });
  await reach('bplBillCheckMethodScreen');
  const [request] = await sandbox.requests('getOrderBPLById');
  expect(request?.variables).toMatchObject({
    input: { orderNumber: '12345', locationNumber: 7 },
  });
});

it('lets nobody try out whose account it is', async () => {
  const { open, steps } = billers.power;
  await open();
  await take([...steps.slice(0, 3), [steps[3]![0], 'ben@example.com'], steps[4]!]);
  await screen.findByText('Email or phone number does not match account.');
  await take([steps[3]!, steps[4]!]);
  await act(async () => fireEvent(at(steps[3]![0]), 'submitEditing'));
  expect(await sandbox.requests('confirmBPLCustomers')).toHaveLength(1);
});

it('makes a favourite of a biller, and no favourite of him again', async () => {
  const { result } = renderHook(useBillers);
  const gas = () =>
    result.current.list.items.find(({ businessName }) => businessName === 'Coral Gas');
  await waitFor(() => expect(gas()?.favoriteBillPayable).toBe(false));
  act(() => void result.current.toggleFavorite(gas()!));
  await waitFor(() => expect(gas()?.favoriteBillPayable).toBe(true));
  act(() => void result.current.toggleFavorite(gas()!));
  await waitFor(() => expect(gas()?.favoriteBillPayable).toBe(false));
});

it('reads a day as the one that is named, wherever the member is', () => {
  expect(day('2027-01-04T23:30:00-05:00', 'MM/DD/YYYY')).toBe('01/04/2027');
  expect(day('2027-01-04T00:00:00Z', 'MM/DD/YYYY')).toBe('01/04/2027');
  expect(day(null, 'MM/DD/YYYY')).toBe('');
  expect(day(Date.UTC(1960, 0, 1), 'MM/DD/YYYY')).toBe('01/01/1960');
  expect(day(String(Date.UTC(1985, 0, 1)), 'YYYY')).toBe('1985');
});
