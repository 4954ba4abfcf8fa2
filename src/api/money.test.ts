import { inspect } from 'node:util';
import { appEvents, EventKeys, initMixpanel, logger } from '@/core';
import { crashReporter } from '@/platform/crash-reporter';
import type { Change } from '../../sandbox/control';
import { runSandbox, sandbox } from '../../tests/sandbox';
import { popups, setUpStore } from '../../tests/store';
import {
  answers,
  CardGQL,
  defineCase,
  defineMoneyCase,
  invoke,
  moneyInMotion,
  PaymentGQL,
  showError,
} from '.';

const { GetWalletSubsectionIdQuery, PayWithMerchantQrCode } = PaymentGQL;
const getCards = defineCase('test/cards', CardGQL.GetWalletCardsQuery, {
  takes: ({ accounts }) => accounts ?? [],
});

type Payment = { accountId: string; amount: number; pin: string };

/** Two steps: a question, and the payment itself. */
async function askFirst({ accountId, ...given }: Payment) {
  const { result } = await invoke(GetWalletSubsectionIdQuery, { accountId });
  return { ...given, qrCode: 'HARBOURCOFFEE0001', walletSubsectionId: result ?? '' };
}
const pay = defineMoneyCase('test/pay', PayWithMerchantQrCode, { input: askFirst });

const mockTrack = jest.fn();
jest.mock('@/platform/analytics', () => ({ createAnalytics: () => ({ track: mockTrack }) }));

runSandbox();
let store: ReturnType<typeof setUpStore>;
let payment: Payment;
const onUnconfirmed = jest.fn();
appEvents.addListener(EventKeys.moneyUnconfirmed, onUnconfirmed);

const firstCard = async () => {
  const cards = await getCards();
  return cards.kind === 'accepted' ? cards.result[0]?.tokens : undefined;
};
const balance = async () => Number((await firstCard())?.balance);
const sent = async () => (await sandbox.requests('payWithMerchantQrCode')).length;

beforeEach(async () => {
  store = setUpStore();
  answers.outdate();
  onUnconfirmed.mockClear();
  await sandbox.signIn();
  payment = { accountId: String((await firstCard())?.tokenValue), amount: 10, pin: '1234' };
});
afterEach(() => void jest.restoreAllMocks());

const before = 'getWalletSubsectionId';
const itself = 'payWithMerchantQrCode';
const broken = (data = '') => ({ text: `{"errors":[{"message":"Broken"}]${data}}` });
const said = (answer: Record<string, unknown>) => ({ answer });

it.each<[string, string, Omit<Change, 'operation'>, left?: number]>([
  // Nothing has moved before the step that moves it.
  ['Payment Failed', before, { drop: 'before' }],
  ['Payment Failed', before, { drop: 'after' }],
  ['Payment Failed', before, { status: 504 }],
  ['Payment Failed', before, broken(',"data":{"getWalletSubsectionId":null}')],
  ['Payment Failed', before, said({ statusCode: 'no_such_card' })],
  // Only who refuses before it starts, or says why not, has surely moved nothing.
  ['Payment Failed', itself, { status: 403 }],
  ['Payment Failed', itself, broken()],
  ['Payment Failed', itself, said({ statusCode: 'not_enough_money' })],
  ['Payment Failed', itself, said({ status: 400, statusCode: null })],
  ['Payment Not Confirmed', itself, { drop: 'before' }],
  ['Payment Not Confirmed', itself, { drop: 'after' }, 10],
  ['Payment Not Confirmed', itself, { status: 504 }],
  ['Payment Not Confirmed', itself, { text: '<html>' }],
  ['Payment Not Confirmed', itself, broken(',"data":null')],
  ['Payment Not Confirmed', itself, { text: '{"errors":"Broken","data":null}' }],
  ['Payment Not Confirmed', itself, broken(',"data":{"payWithMerchantQrCode":null}')],
  ['Payment Not Confirmed', itself, broken(',"data":{"payWithMerchantQrCode":{"status":200}}')],
  ['Payment Not Confirmed', itself, said({ status: null, statusCode: null })],
  ['Payment Not Confirmed', itself, said({ status: 500, statusCode: 'not_enough_money' })],
  ['Payment Not Confirmed', itself, said({ status: '200', statusCode: 'SUCCESS' })],
  ['Payment Not Confirmed', itself, said({ status: 200, statusCode: 'UNEXPECTED_ERROR' })],
  ['Payment Not Confirmed', itself, said({ status: 200, statusCode: 'REQUEST_TIME_OUT' })],
  ['Payment Not Confirmed', itself, { status: 408 }],
])('says "%s" when %s meets %j', async (title, operation, change, left = 0) => {
  const had = await balance();
  await sandbox.change({ operation, ...change });
  const outcome = await pay(payment);
  showError(outcome, { isPaymentFlow: true });
  expect(popups.open).toMatchObject({ title });
  const isUnconfirmed = title === 'Payment Not Confirmed';
  expect(outcome.kind).toBe(isUnconfirmed ? 'unknown' : 'refused');
  expect(onUnconfirmed).toHaveBeenCalledTimes(isUnconfirmed ? 1 : 0);
  expect(await sent()).toBe(operation === itself ? 1 : 0);
  expect(await balance()).toBe(had - left);
});

const fault = () => {
  throw new TypeError('A fault of ours');
};
const refusal = () => {
  throw { statusCode: 'not_enough_money' };
};
it.each([
  ['refused', 'a fault before it left', { input: fault }, 0],
  ['unknown', 'a fault in reading what was accepted', { takes: fault }, 1],
  ['refused', 'an accepted answer that says that nothing was paid', { takes: refusal }, 1],
  ['accepted', 'a fault after it was accepted', { applies: fault }, 1],
])('is %s after %s', async (kind, _, way, requests) => {
  const payWith = defineMoneyCase('test/faulty', PayWithMerchantQrCode, {
    input: askFirst,
    ...way,
  });
  expect(await payWith(payment)).toMatchObject({ kind });
  expect(await sent()).toBe(requests);
});

it('is not made once the phone has slept on the way to it', async () => {
  const question = await sandbox.hold({ operation: before });
  const outcome = pay(payment);
  await question.asked();
  const hour = Date.now() + 3_600_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(hour);
  await question.comes();
  expect(await outcome).toEqual({ kind: 'notSent', reason: 'offline' });
  clock.mockRestore();
  expect(popups.open?.message).toContain('Nothing was sent.');
  expect(await sent()).toBe(0);
});

it('is made however long ago the one before was', async () => {
  const payAtOnce = defineMoneyCase('test/payAtOnce', PayWithMerchantQrCode);
  const given = await askFirst(payment);
  const later = Date.now() + 600_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await payAtOnce(given)).toMatchObject({ kind: 'accepted' });
});

it('is alone from its first step to its answer', async () => {
  const question = await sandbox.hold({ operation: before });
  const answer = await sandbox.hold({ operation: itself });
  const [first, again, other] = [pay(payment), pay(payment), pay({ ...payment, amount: 20 })];
  expect(await other).toEqual({ kind: 'notSent', reason: 'moneyInMotion' });
  expect(moneyInMotion.isRunning()).toBe(true);
  await question.comes();
  await answer.asked();
  await answer.comes();
  expect([await first, await again]).toMatchObject([{ kind: 'accepted' }, { kind: 'accepted' }]);
  expect(await sent()).toBe(1);
  expect(moneyInMotion.isRunning()).toBe(false);
});

it.each([
  ['refused', 'a wrong PIN', {}],
  [
    'refused',
    'an answer that quotes it',
    { text: '{"errors":[{"message":"Bad value {pin: \\"9731\\"}"}]}' },
  ],
  [
    'refused',
    'a refusal that quotes it',
    said({ statusCode: 'no', message: 'PIN 9731 is wrong: pin_9731' }),
  ],
  ['unknown', 'a lost answer', { drop: 'before' }],
] as const)('is %s and leaves no PIN behind after %s', async (kind, _, change) => {
  await sandbox.change({ operation: itself, ...change });
  initMixpanel('token');
  Object.assign(logger, { silent: false });
  mockTrack.mockClear();
  const spies = [
    mockTrack,
    jest.spyOn(console, 'log').mockImplementation(() => undefined),
    jest.spyOn(crashReporter, 'recordError'),
    jest.spyOn(store, 'dispatch'),
  ];
  expect(await pay({ ...payment, pin: '9731' })).toMatchObject({ kind });
  logger.silence();
  for (const { mock } of spies) {
    expect(mock.calls).not.toEqual([]);
    expect(inspect(mock.calls, { depth: 9 })).not.toContain('9731');
  }
});
