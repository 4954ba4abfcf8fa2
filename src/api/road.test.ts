import { logoutAction } from '@/core';
import { crashReporter } from '@/platform/crash-reporter';
import { sandbox, runSandbox } from '../../tests/sandbox';
import { connect, popups, setUpStore } from '../../tests/store';
import {
  answers,
  CardGQL,
  defineCase,
  getFetchingActionsState,
  onChange,
  type Outcome,
  PaymentGQL,
  sessionsEnded,
  StartupGQL,
  WalletGQL,
} from '.';

const getConfig = defineCase('test/getConfig', StartupGQL.getTenantConfig);
const getSubsection = defineCase('test/subsection', PaymentGQL.GetWalletSubsectionIdQuery, {
  input: (given: { accountId: string }) => given,
});
const getCards = defineCase('test/cards', CardGQL.GetWalletCardsQuery, {
  takes: ({ accounts }) => accounts ?? [],
});

const checkPin = defineCase('test/checkPin', WalletGQL.WalletPinMutation, { isSecret: true });

runSandbox();
let store: ReturnType<typeof setUpStore>;
beforeEach(() => {
  store = setUpStore();
  answers.outdate();
});
afterEach(() => void jest.restoreAllMocks());

const kindsOf = (outcomes: Outcome<unknown>[]) => outcomes.map(({ kind }) => kind);

describe('an answer', () => {
  it.each([
    ['accepted', {}],
    ['accepted', { answer: { status: null, statusCode: '0' } }],
    ['accepted', { answer: { statusCode: '' } }],
    ['refused', { answer: { statusCode: 'not_enough_money' } }],
    ['refused', { answer: { status: '200' } }],
    ['refused', { status: 403 }],
    ['refused', { text: '{"errors":[{"message":"No such field"}]}' }],
    ['refused', { answer: { status: 500, statusCode: 'not_enough_money' } }],
    ['unknown', { answer: { status: 500, statusCode: 'INTERNAL_SERVER_ERROR' } }],
    ['unknown', { answer: { status: 500, statusCode: null } }],
    ['unknown', { text: '{"errors":[{"message":"Broken"}],"data":{"getTenantConfig":null}}' }],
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

  it('is reported by what was asked and its code, where it is a refusal', async () => {
    const send = jest.fn();
    crashReporter.sendTo(send);
    crashReporter.setCollectionEnabled(true);
    const answer = { statusCode: 'not_enough_money', message: 'You have BSD 12.50' };
    await sandbox.change({ operation: 'getTenantConfig', answer });
    await getConfig();
    crashReporter.setCollectionEnabled(false);
    const report = { name: 'test/getConfig', code: 'not_enough_money' };
    expect(send.mock.calls).toEqual([[expect.objectContaining(report)]]);
    expect(JSON.stringify(send.mock.calls)).not.toContain('12.50');
  });

  it.each<[string, unknown, unknown]>([
    ['a list that came as a record', {}, []],
    ['a list with gaps', [null, { tokens: { last4: '1' } }, 'x', []], [{ tokens: { last4: '1' } }]],
    ['a record that came as a list', [{ tokens: [] }], [{ tokens: { cardInfo: { name: null } } }]],
    ['a text that came as a record', [{ tokens: { last4: {} } }], [{ tokens: { last4: null } }]],
    ['an empty text', [{ tokens: { last4: '' } }], [{ tokens: { last4: null } }]],
    ['a number that is none', [{ tokens: { balance: 'x' } }], [{ tokens: { balance: null } }]],
    ['a number told as text', [{ tokens: { balance: '1.5' } }], [{ tokens: { balance: 1.5 } }]],
    [
      'an amount with a tail',
      [{ tokens: { balance: 38.849999 } }],
      [{ tokens: { balance: 38.85 } }],
    ],
  ])('has the shape of its operation’s own: %s', async (_, accounts, result) => {
    const data = { getWalletCards: { status: 200, statusCode: 'SUCCESS', accounts } };
    await sandbox.change({ operation: 'getWalletCards', text: JSON.stringify({ data }) });
    expect(await getCards()).toMatchObject({ result });
  });

  it('counts as accepted where its operation has no word for how it ended', async () => {
    const getLanguages = defineCase('test/languages', StartupGQL.getLocalizationByTenant);
    expect(await getLanguages()).toMatchObject({ kind: 'accepted', result: [{ code: 'en' }, {}] });
  });

  it('that says nothing of a change has what may have changed asked for anew', async () => {
    const renew = jest.fn();
    const stop = onChange(['cardAdded'], renew);
    const change = defineCase('test/change', WalletGQL.WalletPinMutation, { changes: 'cardAdded' });
    await sandbox.signIn();
    await sandbox.change({ operation: 'validateWalletPin28', answer: { statusCode: 'no' } });
    await change({ pin: '1234' });
    expect(renew).not.toHaveBeenCalled();
    await sandbox.change({ operation: 'validateWalletPin28', drop: 'after' });
    await change({ pin: '1234' });
    expect(renew).toHaveBeenCalledTimes(1);
    stop();
  });

  it('is waited for a minute at most', async () => {
    await sandbox.hold({ operation: 'getTenantConfig' });
    jest.useFakeTimers();
    const outcome = getConfig();
    await jest.advanceTimersByTimeAsync(59_000);
    expect(getFetchingActionsState(store.getState())).toEqual({ [getConfig.type]: 1 });
    jest.advanceTimersByTime(1_000);
    jest.useRealTimers();
    expect(await outcome).toMatchObject({ kind: 'unknown' });
  });

  it('counts when it came while the phone slept', async () => {
    jest.useFakeTimers();
    const outcome = getConfig();
    jest.advanceTimersToNextTimer();
    jest.useRealTimers();
    expect(await outcome).toMatchObject({ kind: 'accepted' });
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
    // The phone's clock is put right.
    jest.spyOn(Date, 'now').mockReturnValue(now - 3_600_000);
    await getConfig();
    expect(await asked()).toBe(2);
    jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 5_000);
    await getConfig();
    expect(await asked()).toBe(3);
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
    const answer = await sandbox.hold({ operation: 'getTenantConfig' });
    answers.outdate();
    const older = getConfig();
    await answer.asked();
    await checkPin({ pin: '0' });
    await getConfig();
    await answer.comes();
    await older;
    expect(await asked()).toBe(6);
  });
});

describe('calls of one kind', () => {
  const operation = 'getWalletSubsectionId';
  let applied: string[];
  function asking(counts: 'every' | 'latest' | 'first') {
    applied = [];
    answers.outdate();
    const start = defineCase(`test/${counts}`, PaymentGQL.GetWalletSubsectionIdQuery, {
      counts,
      input: ({ accountId }: { accountId: string }) => ({ accountId }),
      applies: (_, { accountId }) => void applied.push(accountId),
    });
    return (accountId: string) => start({ accountId });
  }

  it.each([
    ['every', ['a', 'a', 'b']],
    ['first', ['a', 'b']],
  ] as const)('count each, or once for the equal ones: %s', async (counts, expected) => {
    await sandbox.change({ operation, answer: {}, times: 9 });
    const outcomes = ['a', 'a', 'b'].map(asking(counts));
    expect(kindsOf(await Promise.all(outcomes))).toEqual(['accepted', 'accepted', 'accepted']);
    // Each answer comes when it likes.
    expect(applied.sort()).toEqual(expected);
  });

  it('give way to the latest, which no older one holds up', async () => {
    const older = await sandbox.hold({ operation, answer: {} });
    await sandbox.change({ operation, answer: {}, times: 9 });
    const ask = asking('latest');
    const first = ask('a');
    await older.asked();
    const outcomes = await Promise.all([first, ask('a'), ask('b')]);
    expect(kindsOf(outcomes)).toEqual(['overtaken', 'overtaken', 'accepted']);
    expect(applied).toEqual(['b']);
    expect(getFetchingActionsState(store.getState())).toEqual({});
  });
});

describe('without a connection', () => {
  beforeEach(() => connect(false));

  it('a use case waits until the connection is back, and the popup ends with the outage', async () => {
    const outcomes = Promise.all([getConfig(), getCards()]);
    expect(popups.open?.title).toBe('Internet connection lost');
    popups.press('Try Again');
    await new Promise(setImmediate);
    expect(popups.shown).toHaveLength(2);
    expect(await sandbox.requests()).toEqual([]);
    connect(true);
    expect(popups.open).toBeUndefined();
    expect(kindsOf(await outcomes)).toEqual(['accepted', 'refused']);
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

  it('what can’t be undone is never done later, and says so for as long as it takes to read', async () => {
    const isOver = defineCase('test/final', StartupGQL.getTenantConfig, { isFinal: true });
    expect(await isOver()).toEqual({ kind: 'notSent', reason: 'offline' });
    connect(true);
    expect(popups.open?.message).toContain('Nothing was sent.');
    popups.press('OK');
    expect(await sandbox.requests()).toEqual([]);
  });

  it('what carries a PIN ends at once, and the background ends without a word', async () => {
    const inBackground = defineCase('test/background', StartupGQL.getTenantConfig, {
      isBackground: true,
    });
    expect(await inBackground()).toEqual({ kind: 'notSent', reason: 'offline' });
    expect(popups.shown).toEqual([]);
    expect(await checkPin({ pin: '1234' })).toEqual({ kind: 'notSent', reason: 'offline' });
    connect(true);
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
    const answer = await sandbox.hold({ operation: 'getTenantConfig' });
    const late = getOnce();
    await answer.asked();
    store.dispatch(logoutAction());
    await sandbox.signIn('hector@example.com');
    expect(await getOnce()).toMatchObject({ kind: 'accepted' });
    await answer.comes();
    expect(await late).toMatchObject({ kind: 'notSent' });
  });

  it('takes its marks with it, and leaves those of the next one alone', async () => {
    const marks = () => getFetchingActionsState(store.getState());
    await sandbox.signIn();
    const answer = await sandbox.hold({ operation: 'getTenantConfig' });
    const late = getConfig();
    await answer.asked();
    store.dispatch(logoutAction());
    expect(marks()).toEqual({});
    await sandbox.signIn('hector@example.com');
    const ownAnswer = await sandbox.hold({ operation: 'getTenantConfig' });
    const own = getConfig();
    await answer.comes();
    await late;
    expect(marks()).toEqual({ [getConfig.type]: 1 });
    await ownAnswer.comes();
    await own;
    expect(marks()).toEqual({});
  });

  it('that has ended takes its late answers with it', async () => {
    await sandbox.signIn();
    const answer = await sandbox.hold({ operation: 'getWalletCards' });
    const late = getCards();
    await answer.asked();
    store.dispatch(logoutAction());
    await sandbox.signIn('hector@example.com');
    await answer.comes();
    expect(await late).toEqual({ kind: 'notSent', reason: 'sessionOver' });
    expect(store.getState().auth.isLoggedIn).toBe(true);
  });
});
