import { AppConfig, setProfileAction } from '@/core';
import { copyText } from '@/platform/clipboard';
import { popups, setUpStore } from '../../tests/store';
import {
  type ErrorOptions,
  type Failure,
  getInlineMessage,
  getLimitFromCardType,
  MoneyUnconfirmed,
  showError,
} from '.';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => undefined) }));

const showRefusal = (failure: Failure, options?: ErrorOptions) =>
  showError({ kind: 'refused', failure }, options);
const general =
  'An error has occurred during the process. Please try again or contact customer service.';

let store: ReturnType<typeof setUpStore>;
const signIn = (status: string, currency: string) =>
  store.dispatch(setProfileAction({ accountInfo: { status, locale: { currency } } }));
beforeEach(() => {
  store = setUpStore();
  signIn('APPROVED_VERIFIED', 'BSD');
});
afterEach(() => void Object.assign(AppConfig, { SHOW_ERROR_LOG: false }));

const sandDollarCard = { accountType: 'SD', currency: 'BSD' };
const bankCard = { accountType: 'BA', currency: 'BSD' };
const payment = { isPaymentFlow: true };

it.each<[string | undefined, string, Failure, ErrorOptions?]>([
  [undefined, general, { statusCode: '0' }],
  [undefined, general, { status: 500, statusCode: null, message: 'NullPointerException' }],
  [undefined, 'The price has changed', { message: 'The price has changed' }],
  [undefined, 'Try later', { statusCode: 'x', message: 'Try later' }, { useServerMessage: true }],
  [undefined, general, new Error('Nothing came'), { useServerMessage: true }],
  ['Payment Failed', 'The process cannot be completed. Please try again later.', {}, payment],
  ['Payment Failed', 'Insufficient fund to proceed.', { statusCode: 'not_enough_money' }],
  [undefined, general, { statusCode: 'account_deactivated' }],
  [
    'Payment Failed',
    'This merchant has been deactivated. Click OK to get back and explore other stores.',
    { statusCode: 'account_deactivated' },
    payment,
  ],
  [
    undefined,
    'A maximum of 1 can be added to your account. For more information, please contact customer support.',
    { statusCode: 'reached_maximum_number_of_credit_card' },
  ],
  [
    'Payment Failed',
    'You cannot hold more than BSD 500.',
    { statusCode: 'limit_amount_hold', result: { limit: '500', currency: 'BSD' } },
  ],
  [
    'Payment Failed',
    'You cannot transact more than USD 1,250.50 a day.',
    { statusCode: 'limit_transaction_daily', result: [{ limit: 1250.5, currency: 'USD' }] },
  ],
  [
    'Payment Failed',
    'You cannot hold more than BSD 20,000.00.',
    { statusCode: 'limit_amount_hold' },
    { card: sandDollarCard },
  ],
  ['Payment Failed', general, { statusCode: 'limit_amount_hold' }, { card: bankCard }],
])('says "%s": "%s" for %j', (...[title, message, failure, options]) => {
  showRefusal(failure, options);
  expect(popups.open).toMatchObject({ message });
  expect(popups.open?.title).toBe(title);
  expect(popups.open?.cancelButton).toBeUndefined();
});

it('leads on where the failure ends what the member was doing', () => {
  const onCallback = jest.fn();
  showRefusal({ statusCode: 'not_enough_money' }, { onCallback });
  popups.press('OK');
  expect(onCallback).not.toHaveBeenCalled();
  showRefusal({ statusCode: 'invalid_amount' }, { onCallback });
  popups.press('OK');
  expect(onCallback).toHaveBeenCalledTimes(1);
});

it('is silent about what the member has been told, and calls no lost answer a failure', () => {
  showError({ kind: 'accepted', result: undefined });
  showError({ kind: 'overtaken' }, payment);
  showError({ kind: 'notSent', reason: 'offline' }, payment);
  expect(popups.shown).toEqual([]);
  showError({ kind: 'unknown', failure: new MoneyUnconfirmed() }, payment);
  expect(popups.open).toMatchObject({ title: 'Payment Not Confirmed' });
  popups.press('View Transactions');
});

it('offers the error code to copy, where the build says so and the code is a number', () => {
  Object.assign(AppConfig, { SHOW_ERROR_LOG: true });
  const trace = { traceId: 'abc', appPlatform: null, appVersion: null, ipAddress: null };
  showRefusal({ statusCode: 'not_enough_money', trace });
  expect(popups.open?.message).toBe('Insufficient fund to proceed.');
  showRefusal({ status: 200, statusCode: '1012061', trace });
  expect(popups.open?.message).toBe('Please enter a valid phone number.\nError Code: abc');
  popups.press('Copy Error Code');
  const copied = { status: 200, code: '1012061', statusCode: '1012061', trace };
  expect(copyText).toHaveBeenCalledWith(JSON.stringify(copied));
});

it('names values, currencies and the limits of each kind of account', () => {
  expect(getInlineMessage('standard001', { fieldName: 'email' })).toBe('Please enter email.');
  expect(getInlineMessage('exchangeUSD_CardAdded')).toBe('You already have the BSD cash card.');
  // @ts-expect-error The message names a limit.
  expect(getInlineMessage('standard013')).toContain('{{limit}}');

  expect(getLimitFromCardType('VP')).toMatchObject({
    walletLimit: 15000,
    yearlyTransactionLimit: 0,
  });
  signIn('LV1', 'BSD');
  expect(getLimitFromCardType('VP')).toMatchObject({ walletLimit: 500, dailyLoadLimit: 300 });
  expect(getLimitFromCardType('CC')).toMatchObject({ walletLimit: 0, dailyTransactionLimit: 0 });
  signIn('APPROVED_VERIFIED', 'GYD');
  expect(getLimitFromCardType('VP')).toMatchObject({ walletLimit: 3100000 });
});
