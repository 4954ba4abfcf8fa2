import { inspect } from 'node:util';
import { appEvents, EventKeys, initMixpanel, logger, logoutAction } from '@/core';
import { crashReporter } from '@/platform/crash-reporter';
import { sandbox, runSandbox } from '../../tests/sandbox';
import { connect, popups, setUpStore } from '../../tests/store';
import {
  answers,
  CardGQL,
  defineCase,
  getFetchingActionsState,
  invoke,
  moneyInMotion,
  type Outcome,
  PaymentGQL,
  sessionsEnded,
  StartupGQL,
} from '.';

const getConfig = defineCase('test/getConfig', StartupGQL.getTenantConfig);
const getSubsection = defineCase('test/subsection', PaymentGQL.GetWalletSubsectionIdQuery, {
  input: (given: { accountId: string }) => given,
});
const getCards = defineCase('test/cards', CardGQL.GetWalletCardsQuery, {
  takes: ({ accounts }) => accounts ?? [],
});

type Payment = { amount: number; pin: string; walletSubsectionId: string };
const toHarbourCoffee = (given: Payment) => ({ ...given, qrCode: 'HARBOURCOFFEE0001' });
const pay = defineCase('test/pay', PaymentGQL.PayWithMerchantQrCode, {
  isMoney: true,
  isSecret: true,
  input: toHarbourCoffee,
});

const mockTrack = jest.fn();
jest.mock('@/platform/analytics', () => ({ createAnalytics: () => ({ track: mockTrack }) }));

runSandbox();
let store: ReturnType<typeof setUpStore>;
beforeEach(() => {
  store = setUpStore();
  answers.outdate();
});
afterEach(() => void jest.restoreAllMocks());

const balance = async () => {
  const outcome = await getCards();
  return outcome.kind === 'accepted' ? Number(outcome.result[0]?.tokens?.balance) : NaN;
};
async function preparePayment(): Promise<Payment> {
  await sandbox.signIn();
  const cards = await getCards();
  const accountId = cards.kind === 'accepted' && cards.result[0]?.tokens?.tokenValue;
  const subsection = await getSubsection({ accountId: String(accountId) });
  const walletSubsectionId = subsection.kind === 'accepted' && subsection.result;
  return { amount: 10, pin: '1234', walletSubsectionId: String(walletSubsectionId) };
}
const kindsOf = (outcomes: Outcome<unknown>[]) => outcomes.map(({ kind }) => kind);

describe('an answer', () => {
  it.each([
    ['accepted', {}],
    ['accepted', { answer: { status: null, statusCode: '0' } }],
    ['refused', { answer: { statusCode: 'not_enough_money' } }],
    ['refused', { answer: { status: '200' } }],
    ['refused', { status: 403 }],
    ['refused', { text: '{"errors":[{"message":"No such field"}]}' }],
    ['unknown', { status: 504 }],
    ['unknown', { text: '<html>' }],
    ['unknown', { text: 'null' }],
    ['unknown', { drop: 'before' }],
    ['unknown', { drop: 'after' }],
  ] as const)('is %s after %j', async (kind, change) => {
    await sandbox.change({ operation: 'getTenantConfig', ...change });
    expect(await getConfig()).toMatchObject({ kind });
    expect(getFetchingActionsState(store.getState())).toEqual({});
  });

  it('is waited for a minute at most', async () => {
    await sandbox.change({ operation: 'getTenantConfig', delayMs: 5_000 });
    jest.useFakeTimers();
    const outcome = getConfig();
    await jest.advanceTimersByTimeAsync(59_000);
    expect(getFetchingActionsState(store.getState())).toEqual({ [getConfig.type]: 1 });
    jest.advanceTimersByTime(1_000);
    jest.useRealTimers();
    expect(await outcome).toMatchObject({ kind: 'unknown' });
  });
});

describe('equal questions', () => {
  const asked = async () => (await sandbox.requests('getTenantConfig')).length;

  it('share an accepted answer for five seconds', async () => {
    await Promise.all([getConfig(), getConfig()]);
    await getConfig();
    expect(await asked()).toBe(1);
    const now = Date.now();
    jest.spyOn(Date, 'now').mockReturnValue(now + 5_000);
    await getConfig();
    expect(await asked()).toBe(2);
  });

  it('are asked again after a refusal, a reload, a sign-in and a mutation', async () => {
    await sandbox.change({ operation: 'getTenantConfig', status: 500 });
    await getConfig();
    await getConfig();
    expect(await asked()).toBe(2);
    answers.outdate();
    await getConfig();
    expect(await asked()).toBe(3);
    await sandbox.signIn();
    await getConfig();
    expect(await asked()).toBe(4);

    // An answer that is under way while something changes may be older than the change.
    await sandbox.change({ operation: 'getTenantConfig', delayMs: 100 });
    answers.outdate();
    const older = getConfig();
    await pay({ amount: 1, pin: '0', walletSubsectionId: '' });
    await Promise.all([older, getConfig()]);
    expect(await asked()).toBe(6);
  });
});

describe('calls of one kind', () => {
  const operation = 'getWalletSubsectionId';
  let applied: string[];
  async function threeTimes(counts: 'every' | 'latest' | 'first') {
    applied = [];
    const start = defineCase(`test/${counts}`, PaymentGQL.GetWalletSubsectionIdQuery, {
      counts,
      input: ({ accountId }: { accountId: string }) => ({ accountId }),
      applies: (_, { accountId }) => void applied.push(accountId),
    });
    answers.outdate();
    return kindsOf(await Promise.all(['a', 'a', 'b'].map((accountId) => start({ accountId }))));
  }

  it('count each, or once for the equal ones', async () => {
    await sandbox.change({ operation, answer: {}, delayMs: 50, times: 9 });
    expect(await threeTimes('every')).toEqual(['accepted', 'accepted', 'accepted']);
    expect(applied).toEqual(['a', 'a', 'b']);
    expect(await threeTimes('first')).toEqual(['accepted', 'accepted', 'accepted']);
    expect(applied).toEqual(['a', 'b']);
  });

  it('give way to the latest, which no older one holds up', async () => {
    await sandbox.change({ operation, answer: {}, delayMs: 5_000 });
    await sandbox.change({ operation, answer: {}, times: 9 });
    expect(await threeTimes('latest')).toEqual(['overtaken', 'overtaken', 'accepted']);
    expect(applied).toEqual(['b']);
    expect(getFetchingActionsState(store.getState())).toEqual({});
  });
});

describe('without a connection', () => {
  beforeEach(() => connect(false));

  it('a use case waits until the member tries again and the connection is back', async () => {
    const outcomes = Promise.all([getConfig(), getCards()]);
    expect(popups.open?.title).toBe('Internet connection lost');
    popups.press('Try Again');
    await new Promise(setImmediate);
    expect(popups.shown).toHaveLength(2);
    expect(await sandbox.requests()).toEqual([]);
    connect(true);
    popups.press('Try Again');
    expect(kindsOf(await outcomes)).toEqual(['accepted', 'refused']);
    expect(popups.open).toBeUndefined();
  });

  it.each([
    ['the settings are opened', () => popups.press('Settings')],
    ['another popup takes its place', () => popups.show({ message: 'Other' })],
    ['it is hidden', () => popups.hide()],
  ])('it ends as not sent when %s', async (_, leave) => {
    const outcome = getConfig();
    leave();
    expect(await outcome).toEqual({ kind: 'notSent', reason: 'offline' });
    connect(true);
    expect(await sandbox.requests()).toEqual([]);
  });

  it('what carries a PIN ends at once, and the background ends without a word', async () => {
    const inBackground = defineCase('test/background', StartupGQL.getTenantConfig, {
      isBackground: true,
    });
    expect(await inBackground()).toEqual({ kind: 'notSent', reason: 'offline' });
    expect(popups.shown).toEqual([]);
    const payment = pay({ amount: 1, pin: '1234', walletSubsectionId: '' });
    expect(await payment).toEqual({ kind: 'notSent', reason: 'offline' });
    connect(true);
    popups.press('Try Again');
    expect(await sandbox.requests()).toEqual([]);
  });
});

describe('a session', () => {
  it('ends once under five requests, and every caller hears of it', async () => {
    await sandbox.signIn();
    await sandbox.changeMember({ email: 'ann@example.com', endSessions: true });
    const ask = (accountId: string) => getSubsection({ accountId });
    expect(await Promise.all(['1', '2', '3', '4', '5'].map(ask))).toEqual(
      Array(5).fill({ kind: 'notSent', reason: 'sessionOver' }),
    );
    await new Promise(setImmediate);
    expect(sessionsEnded()).toBe(1);
    expect(store.getState().auth.isLoggedIn).toBe(false);
  });

  it('shares no running question with the next one', async () => {
    const getOnce = defineCase('test/once', StartupGQL.getTenantConfig, { counts: 'first' });
    await sandbox.signIn();
    await sandbox.change({ operation: 'getTenantConfig', delayMs: 200 });
    const late = getOnce();
    store.dispatch(logoutAction());
    await sandbox.signIn('hector@example.com');
    expect(await getOnce()).toMatchObject({ kind: 'accepted' });
    expect(await late).toMatchObject({ kind: 'notSent' });
  });

  it('takes its marks with it, and leaves those of the next one alone', async () => {
    const marks = () => getFetchingActionsState(store.getState());
    await sandbox.signIn();
    await sandbox.change({ operation: 'getTenantConfig', delayMs: 100 });
    const late = getConfig();
    store.dispatch(logoutAction());
    expect(marks()).toEqual({});
    await sandbox.signIn('hector@example.com');
    await sandbox.change({ operation: 'getTenantConfig', delayMs: 500 });
    const own = getConfig();
    await late;
    expect(marks()).toEqual({ [getConfig.type]: 1 });
    await own;
    expect(marks()).toEqual({});
  });

  it('that has ended takes its late answers with it', async () => {
    await sandbox.signIn();
    await sandbox.change({ operation: 'getWalletCards', delayMs: 200 });
    const late = getCards();
    store.dispatch(logoutAction());
    await sandbox.signIn('hector@example.com');
    expect(await late).toEqual({ kind: 'notSent', reason: 'sessionOver' });
    expect(store.getState().auth.isLoggedIn).toBe(true);
  });
});

describe('a payment', () => {
  it('whose answer is lost was sent once, and is unconfirmed, never failed', async () => {
    const payment = await preparePayment();
    const before = await balance();
    const onUnconfirmed = jest.fn();
    appEvents.addListener(EventKeys.moneyUnconfirmed, onUnconfirmed);
    await sandbox.change({ operation: 'payWithMerchantQrCode', drop: 'after' });
    expect(await pay(payment)).toMatchObject({ kind: 'unknown' });
    expect(onUnconfirmed).toHaveBeenCalledTimes(1);
    expect(await balance()).toBe(before - 10);
    expect(await sandbox.requests('payWithMerchantQrCode')).toHaveLength(1);
  });

  it('is alone until its answer, and the session waits for it', async () => {
    const payment = await preparePayment();
    await sandbox.change({ operation: 'payWithMerchantQrCode', delayMs: 200 });
    const [first, again, other] = [pay(payment), pay(payment), pay({ ...payment, amount: 20 })];
    expect(await other).toEqual({ kind: 'notSent', reason: 'moneyInMotion' });
    expect(moneyInMotion.isRunning()).toBe(true);
    await sandbox.change({ operation: 'getWalletCards', answer: { status: 401 } });
    expect(await getCards()).toMatchObject({ kind: 'notSent', reason: 'sessionOver' });
    expect(store.getState().auth.isLoggedIn).toBe(true);
    expect(kindsOf([await first, await again])).toEqual(['accepted', 'accepted']);
    expect(await sandbox.requests('payWithMerchantQrCode')).toHaveLength(1);
    await moneyInMotion.settled();
    await new Promise(setImmediate);
    expect(store.getState().auth.isLoggedIn).toBe(false);
  });

  it('that was accepted is never called failed, whatever goes wrong here afterwards', async () => {
    const payment = await preparePayment();
    const fault = () => {
      throw new Error('A fault of ours');
    };
    const payWith = (faulty: object) =>
      defineCase('test/faulty', PaymentGQL.PayWithMerchantQrCode, {
        isMoney: true,
        input: toHarbourCoffee,
        ...faulty,
      })(payment);
    expect(await payWith({ applies: fault })).toMatchObject({ kind: 'accepted' });
    expect(await payWith({ takes: fault })).toMatchObject({ kind: 'unknown' });
  });

  it('that never left, since a question before it got no answer, is no unconfirmed one', async () => {
    const payment = await preparePayment();
    const payInSteps = defineCase(
      'test/payInSteps',
      async (given: Payment) => {
        await invoke(PaymentGQL.GetWalletSubsectionIdQuery, { accountId: 'another' });
        return invoke(PaymentGQL.PayWithMerchantQrCode, toHarbourCoffee(given));
      },
      { isMoney: true },
    );
    await sandbox.change({ operation: 'getWalletSubsectionId', drop: 'before' });
    expect(await payInSteps(payment)).toMatchObject({ kind: 'refused' });
    expect(await sandbox.requests('payWithMerchantQrCode')).toEqual([]);
  });

  it.each([
    ['refused', '{"errors":[{"message":"Broken"}]}'],
    ['unknown', '{"errors":[{"message":"Broken"}],"data":null}'],
    ['unknown', '{"errors":[{"message":"Broken"}],"data":{"payWithMerchantQrCode":null}}'],
    [
      'unknown',
      '{"errors":[{"message":"Broken"}],"data":{"payWithMerchantQrCode":{"status":200}}}',
    ],
  ])('is %s after the answer %s', async (kind, text) => {
    const payment = await preparePayment();
    await sandbox.change({ operation: 'payWithMerchantQrCode', text });
    expect(await pay(payment)).toMatchObject({ kind });
  });

  const quoting = '{"errors":[{"message":"Bad value {pin: \\"9731\\"}"}]}';
  const quotingRefusal = { statusCode: 'no', message: 'PIN 9731 is wrong' };
  it.each([
    ['refused', 'a wrong PIN', {}],
    ['refused', 'an answer that quotes it', { text: quoting }],
    ['refused', 'a refusal that quotes it', { answer: quotingRefusal }],
    ['unknown', 'a lost answer', { drop: 'before' }],
  ] as const)('is %s and leaves no PIN behind after %s', async (kind, _, change) => {
    const payment = await preparePayment();
    await sandbox.change({ operation: 'payWithMerchantQrCode', ...change });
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
});
