import { forgetFormerMember, memberId, setUsername, store } from '@/core';
import { keyValueStore } from '@/platform/key-value';
import { simulate } from '@/platform/simulation';
import { runSandbox, sandbox } from '../../tests/sandbox';
import { popups, setUpStore } from '../../tests/store';
import {
  AccountManagementGQL,
  answers,
  AuthenticationGQL,
  defineCase,
  defineMoneyCase,
  invoke,
  newSignInOf,
  PaymentGQL,
  tellUntold,
  withHandleSessionTimeOut,
} from '.';
import { untold } from './untold';

const pay = defineMoneyCase('test/pay', PaymentGQL.PayWithMerchantQrCode, {
  async input(given: { amount: number }) {
    const { result } = await invoke(PaymentGQL.GetWalletSubsectionIdQuery, {
      accountId: 'card-1001-0',
    });
    return {
      ...given,
      pin: '1234',
      qrCode: 'HARBOURCOFFEE0001',
      walletSubsectionId: String(result),
    };
  },
});
const payment = 'payWithMerchantQrCode';
const changePin = defineCase('test/pin', AuthenticationGQL.UpdatePinByUserId, { toldLater: 'pin' });
const newPin = { pin: '1234', newPin: '4321', sessionID: '', idUsers: '', keyStore: '' };
const sessionOver = { kind: 'notSent', reason: 'sessionOver' };

runSandbox();
beforeAll(() => {
  setUpStore();
  tellUntold();
});
beforeEach(async () => {
  setUpStore();
  answers.outdate();
  localStorage.clear();
  await sandbox.signIn();
});

it.each<[string, string, () => Promise<unknown>, object, RegExp[]]>([
  ['a payment', payment, () => pay({ amount: 10 }), {}, [/^Your payment of .+ went through/]],
  [
    'a payment',
    payment,
    () => pay({ amount: 10 }),
    { drop: 'after' },
    [/not confirm your payment/],
  ],
  ['a payment', payment, () => pay({ amount: 10 }), { answer: { statusCode: 'no' } }, []],
  ['a new PIN', 'updatePinByUserId', () => changePin(newPin), {}, [/^Your new PIN was saved/]],
])(
  'the end of a session leaves %s that is under way to its member (%s)',
  async (_what, operation, send, change, told) => {
    const answer = await sandbox.hold({ operation, ...change });
    const outcome = send();
    await answer.asked();
    const end = withHandleSessionTimeOut();
    await answer.comes();
    await end;
    expect(await outcome).toEqual(
      told.length ? { ...sessionOver, reason: 'toldLater' } : sessionOver,
    );

    await sandbox.signIn('ben@example.com');
    expect(popups.shown).toEqual([]);
    await withHandleSessionTimeOut();
    for (const message of [...told, undefined]) {
      await sandbox.signIn();
      expect(popups.open?.message).toEqual(message && expect.stringMatching(message));
      if (message) popups.press(popups.open?.title ? 'Close' : 'OK');
      await withHandleSessionTimeOut();
    }
  },
);

it('sends nothing once a session is about to end, however far a payment has come', async () => {
  const question = await sandbox.hold({ operation: 'getWalletSubsectionId' });
  const outcome = pay({ amount: 10 });
  await question.asked();
  const end = withHandleSessionTimeOut();
  await question.comes();
  await end;
  expect(await outcome).toEqual(sessionOver);
  expect(await sandbox.requests(payment)).toEqual([]);
  expect(localStorage).toHaveLength(0);
});

it('keeps a payment’s note until its result was in front of the member for a second', async () => {
  simulate({ appState: 'background' });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const notes = () => untold.of(memberId()).length;
  expect(await pay({ amount: 10 })).toMatchObject({ kind: 'accepted' });
  jest.advanceTimersByTime(60_000);
  simulate({ appState: 'active' });
  jest.advanceTimersByTime(900);
  expect(notes()).toBe(1);
  jest.advanceTimersByTime(100);
  expect(notes()).toBe(0);
  jest.useRealTimers();
});

it('lets a member go whose notes can’t be read, and tells of the others', async () => {
  ['{', 'null'].forEach((text, at) => keyValueStore.set(`untold/1001/broken${at}`, text));
  await withHandleSessionTimeOut();
  expect(memberId()).toBe(-1);
  untold.leaves('payment', { id: 1001, username: 'ann@example.com' });
  await sandbox.signIn();
  expect(popups.open?.message).toMatch(/not confirm your payment/);
});

it('keeps each payment by itself, until its own member has read of it', async () => {
  await sandbox.change({ operation: payment, drop: 'before' });
  expect(await pay({ amount: 10 })).toMatchObject({ kind: 'unknown' });
  expect(await pay({ amount: 20 })).toMatchObject({ kind: 'accepted' });
  await withHandleSessionTimeOut();
  await sandbox.signIn();
  popups.press('Close');
  popups.press('Close');
  expect(popups.shown.map(({ title }) => title)).toEqual([
    'Payment Not Confirmed',
    'Successful Payment',
  ]);
  expect(popups.open).toBeUndefined();
});

it('forgets of a kind what a newer change has replaced, and no payment', async () => {
  const member = { id: memberId(), username: 'ann@example.com' };
  for (const what of ['pin', 'password', 'payment'] as const) untold.leaves(what, member);
  untold.leaves('pin', { id: 1002, username: 'ben@example.com' });
  // The phone's time was ahead, and has been put right.
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() - 3_600_000);
  const newest = untold.leaves('pin', member);
  untold.confirm(newest);
  const left = untold.of(member.id);
  expect(left.map(({ what }) => what).sort()).toEqual(['password', 'payment', 'pin']);
  expect(left).toContainEqual(expect.objectContaining({ key: newest.key, isDone: true }));
  expect(untold.of(1002)).toHaveLength(1);
});

it('tells whoever is refused with the old password that a new one was on its way', async () => {
  const changePassword = defineCase('test/password', AccountManagementGQL.ChangePassword, {
    toldLater: 'password',
  });
  const given = { oldPassword: 'Passw0rd!', newPassword: 'N3wPassw0rd!' };
  store.dispatch(setUsername({ username: 'ann@example.com' }));
  const answer = await sandbox.hold({ operation: 'changePassword' });
  void changePassword({ ...given, idUser: memberId(), sessionID: '', keyStore: '' });
  await answer.asked();
  await withHandleSessionTimeOut();
  expect(newSignInOf('Ann@example.com').message).toMatch(/could not confirm your new password/);
  await answer.comes();
  expect(newSignInOf('Ann@example.com').message).toMatch(/^Your new password was saved/);
  expect(newSignInOf('ben@example.com').message).toBe('');
  expect(JSON.stringify(localStorage)).not.toMatch(/ann@|Passw0rd/);
});

it('tells whoever is refused with the old e-mail address which one is new', async () => {
  const changeEmail = defineCase('test/email', AccountManagementGQL.UpdateUserProfile, {
    toldLater: ({ email }) => ({ what: 'email', email }),
  });
  store.dispatch(setUsername({ username: 'ann@example.com' }));
  const saved = { result: { email: 'anna@example.com' } };
  const answer = await sandbox.hold({ operation: 'updateUserProfile', answer: saved });
  const names = { firstName: 'Ann', lastName: 'Rolle', birthDay: '', country: '', island: '' };
  const phone = { phone: '', alpha2Code: '', callingCodes: '', noncePhone: '' };
  const proof = { nonceEmail: 'proof', refreshToken: '', idUser: 1001 };
  const outcome = changeEmail({ email: 'anna@example.com', ...names, ...phone, ...proof });
  await answer.asked();
  await withHandleSessionTimeOut();
  await answer.comes();
  expect(await outcome).toEqual({ ...sessionOver, reason: 'toldLater' });
  expect(newSignInOf('ann@example.com')).toEqual({
    message: expect.stringMatching(/new e-mail address/),
    email: 'anna@example.com',
  });
  expect(newSignInOf('ben@example.com').email).toBeUndefined();

  store.dispatch(forgetFormerMember());
  const { message, email } = newSignInOf('ann@example.com');
  expect(message).toMatch(/new e-mail address/);
  expect(email).toBeUndefined();
});
