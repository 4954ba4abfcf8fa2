import {
  DestinationBackup,
  logoutAction,
  NavigationService,
  setEnableBiometric,
  setProfileAction,
  setPreviousBahamasCable,
  setPreviousBplBillNumber,
  setPreviousCourtCaseNumber,
  setUsername,
} from '@/core';
import { answers, NoAnswer, sessionsEnded } from '@/api';
import { renewSession } from '@/domain/identity-server/members/session';
import { Biometrics } from '@/features/biometrics/offers';
import { simulate } from '@/platform/simulation';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, popups, setUpStore } from '../../../tests/store';
import {
  changePasswordCase,
  getKycStatusCase,
  getProfileCase,
  verifyEmailByOtpCase,
} from './accountCases';
import { loginV2Case } from './openingCases';
import { openStoredSession } from './biometricSignIn';
import { openSession, type OpenedSession } from './openSession';
import { renewOwnRecord } from './ownRecord';
import { keepSignedIn, reloginViaAccessToken } from './renewSession';

const settled = () => new Promise(setImmediate);

runSandbox();
let store: ReturnType<typeof setUpStore>;
beforeEach(() => {
  store = setUpStore();
});
afterEach(() => void jest.restoreAllMocks());

async function signIn(email: string): Promise<OpenedSession> {
  const outcome = await loginV2Case({ email, password: 'Passw0rd!' });
  if (outcome.kind !== 'accepted') throw new Error(outcome.kind);
  const session = outcome.result as OpenedSession;
  await openSession(session, email);
  // The stored sign-in comes a moment later.
  await settled();
  return session;
}

it('ends once, however many requests find it over', async () => {
  await signIn('ann@example.com');
  await sandbox.changeMember({ email: 'ann@example.com', endSessions: true });
  const outcomes = await Promise.all([1, 2, 3, 4, 5].map((userId) => getKycStatusCase({ userId })));
  await settled();
  expect(new Set(outcomes.map(({ kind }) => kind))).toEqual(new Set(['notSent']));
  expect(store.getState().auth.isLoggedIn).toBe(false);
  expect(sessionsEnded()).toBe(1);
});

it('leaves another member nothing of the last one', async () => {
  await signIn('ann@example.com');
  Biometrics.userBiometricRequestStatus = 'skipped';
  store.dispatch(setEnableBiometric({ type: 'authenticate', value: true }));
  NavigationService.navigate('transactionHistoryScreen');
  await sandbox.changeMember({ email: 'ann@example.com', endSessions: true });
  await getKycStatusCase({ userId: 1 });
  await settled();
  expect(DestinationBackup.getBackup().screenName).toBe('transactionHistoryScreen');

  const goOn = jest.spyOn(NavigationService, 'navigateToDestination');
  const { refreshToken } = await signIn('ben@example.com');
  expect(goOn).not.toHaveBeenCalled();
  expect(store.getState().auth).toMatchObject({
    username: 'ben@example.com',
    enableBiometricForLogin: false,
  });
  expect(JSON.stringify(store.getState().auth)).not.toContain('ann@');
  expect(Biometrics.userBiometricRequestStatus).toBe('none');
  expect(await Biometrics.getUserName()).toBe('ben@example.com');
  expect(await Biometrics.getRefreshToken()).toBe(refreshToken);
});

it.each(['', 'Ann@Example.com'])(
  'lets a member whom the phone knows as %p keep the billers’ numbers until the sign-out',
  async (username) => {
    store.dispatch(setUsername({ username }));
    store.dispatch(setPreviousBahamasCable('C-1'));
    store.dispatch(setPreviousCourtCaseNumber('K-2'));
    store.dispatch(setPreviousBplBillNumber('B-3'));
    await signIn('ann@example.com');
    const numbers = { previousBplBillNumber: 'B-3', previousBahamasCable: 'C-1' };
    expect(store.getState().auth).toMatchObject({ ...numbers, previousCourtCaseNumber: 'K-2' });
    store.dispatch(logoutAction());
    expect(store.getState().auth).toMatchObject({
      username: 'ann@example.com',
      previousBplBillNumber: 'B-3',
      previousBahamasCable: '',
      previousCourtCaseNumber: '',
    });
  },
);

it('goes on with a new access token, and keeps the member’s record when that fails', async () => {
  const { token, refreshToken } = await signIn('ann@example.com');
  const renewed = await renewSession(refreshToken ?? '');
  await sandbox.change({ operation: 'getUserProfileDetail', answer: { statusCode: 'broken' } });
  const access = { token: renewed.access_token ?? '' };
  expect(await reloginViaAccessToken(access)).toMatchObject({ kind: 'refused' });
  expect(store.getState().auth.profile?.accountInfo?.idUsers).toBe(1001);

  expect(await reloginViaAccessToken(access)).toEqual({ kind: 'accepted', result: true });
  const { loginInformation, accountInfo } = store.getState().auth.profile ?? {};
  expect(loginInformation?.token).not.toBe(token);
  expect(accountInfo).toMatchObject({ idUsers: 1001, sessionID: loginInformation?.sessionID });
});

it('goes on with its old token until it is renewed, and then whatever becomes of that', async () => {
  const { refreshToken } = await signIn('ann@example.com');
  const { access_token: token = '' } = await renewSession(refreshToken ?? '');
  const refusal = await sandbox.hold({ operation: 'getStatus', answer: { status: 401 } });
  const late = getKycStatusCase({ userId: 1 });
  await refusal.asked();
  const session = await sandbox.hold({ operation: 'loginSessionViaWSO2Token' });
  const renewed = reloginViaAccessToken({ token });
  await session.asked();
  expect(await getKycStatusCase({ userId: 2 })).toMatchObject({ kind: 'accepted' });
  await session.comes();
  expect(await renewed).toMatchObject({ kind: 'accepted' });
  await refusal.comes();
  expect(await late).toMatchObject({ kind: 'refused' });
  await settled();
  expect(store.getState().auth.isLoggedIn).toBe(true);
});

it('is not given to the next member by a store for secrets that was slow', async () => {
  const { refreshToken } = await signIn('ann@example.com');
  const { access_token: token } = await renewSession(refreshToken ?? '');
  let answer = () => {};
  const save = jest.spyOn(Biometrics, 'saveRefreshToken');
  save.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const late = keepSignedIn({ token, refreshToken });
  store.dispatch(logoutAction());
  const { token: own } = await signIn('ben@example.com');
  answer();
  await late;
  expect(store.getState().auth.profile).toMatchObject({
    accountInfo: { idUsers: 1003 },
    loginInformation: { token: own },
  });
});

it('is not given to the next member by a late answer', async () => {
  const { refreshToken } = await signIn('ann@example.com');
  const { access_token: token = '' } = await renewSession(refreshToken ?? '');
  const answer = await sandbox.hold({ operation: 'loginSessionViaWSO2Token' });
  const late = reloginViaAccessToken({ token });
  await answer.asked();
  store.dispatch(logoutAction());
  const { token: own } = await signIn('ben@example.com');
  await answer.comes();
  expect(await late).toEqual({ kind: 'notSent', reason: 'sessionOver' });
  expect(store.getState().auth).toMatchObject({
    username: 'ben@example.com',
    profile: { loginInformation: { token: own } },
  });
});

it('keeps no new password and no code until there is a connection', async () => {
  connect(false);
  const password = { oldPassword: 'Passw0rd!', newPassword: 'Sunny-day1' };
  const given = { ...password, idUser: 1001, sessionID: '', keyStore: '' };
  expect(await changePasswordCase(given)).toEqual({ kind: 'notSent', reason: 'offline' });
  const code = { email: 'ann@example.com', otpCode: '1234' };
  expect(await verifyEmailByOtpCase(code)).toEqual({ kind: 'notSent', reason: 'offline' });
});

it.each([
  ['the same member by another address', 1001, { enableBiometricForLogin: true }],
  ['another member', 1009, { enableBiometricForLogin: false }],
])('knows %s by the id', async (_who, idUsers, remembered) => {
  const { refreshToken } = await signIn('ann@example.com');
  store.dispatch(setEnableBiometric({ type: 'authenticate', value: true }));
  store.dispatch(logoutAction());
  const record = { idUsers, email: 'anna@example.com' };
  await openSession({ token: 'next' }, '', {
    askForRecord: async () => ({ kind: 'accepted', result: record }),
  });
  await settled();
  expect(store.getState().auth).toMatchObject({ username: 'anna@example.com', ...remembered });
  const isSame = remembered.enableBiometricForLogin;
  expect(await Biometrics.getUserName()).toBe(isSame ? 'anna@example.com' : undefined);
  expect(await Biometrics.getRefreshToken()).toBe(isSame ? refreshToken : undefined);
});

it('has the member’s record as another phone has left it, and as this one has since', async () => {
  await signIn('ann@example.com');
  const ofMember = () => store.getState().auth;
  const phoneNumber = '12423590099';
  const record = { idUsers: 1001, email: 'anna@example.com', phoneNumber };
  await sandbox.change({ operation: 'getUserProfileDetail', answer: { result: record } });
  answers.outdate();
  await renewOwnRecord();
  await settled();
  expect(ofMember().profile?.accountInfo).toMatchObject(record);
  expect(ofMember().username).toBe('anna@example.com');
  expect(await Biometrics.getUserName()).toBe('anna@example.com');

  const blank = { idUsers: null, email: '', phoneNumber: null };
  await sandbox.change({ operation: 'getUserProfileDetail', answer: { result: blank } });
  answers.outdate();
  await renewOwnRecord();
  expect(ofMember().profile?.accountInfo).toMatchObject(record);

  answers.outdate();
  const old = await sandbox.hold({ operation: 'getUserProfileDetail', answer: { result: record } });
  const renewed = renewOwnRecord();
  await old.asked();
  const { profile } = ofMember();
  store.dispatch(setProfileAction({ ...profile, accountInfo: { idUsers: 1001, fname: 'Anna' } }));
  answers.outdate();
  await sandbox.change({
    operation: 'getUserProfileDetail',
    answer: { result: { ...record, fname: 'Anna', phoneNumber: '12423590100' } },
  });
  await old.comes();
  await renewed;
  expect(ofMember().profile?.accountInfo?.phoneNumber).toBe('12423590100');
});

it('is not needed to look around', async () => {
  connect(false);
  const result = { role: 'only_view', permissions: { home: false, account: { view: true } } };
  expect(await getProfileCase()).toMatchObject({ kind: 'accepted', result });
});

it('is opened by a stored sign-in for its owner alone', async () => {
  await signIn('ann@example.com');
  store.dispatch(logoutAction());
  store.dispatch(setUsername({ username: 'ben@example.com' }));
  expect(await openStoredSession()).toMatchObject({ kind: 'refused' });
  store.dispatch(setUsername({ username: 'Ann@example.com' }));
  expect(await openStoredSession()).toMatchObject({ kind: 'accepted' });
});

it('spends a stored sign-in once, also where two screens ask for it', async () => {
  await signIn('ann@example.com');
  store.dispatch(logoutAction());
  const asked = jest.spyOn(globalThis, 'fetch');
  const both = await Promise.all([openStoredSession(), openStoredSession({})]);
  expect(both.map(({ kind }) => kind)).toEqual(['accepted', 'accepted']);
  const renewals = asked.mock.calls.filter(([to]) => String(to).endsWith('/oauth2/token'));
  expect(renewals).toHaveLength(1);
  expect(await openStoredSession()).toMatchObject({ kind: 'accepted' });
});

it('is opened by nobody whose face or finger doesn’t do', async () => {
  await signIn('ann@example.com');
  const sensor = { available: true, biometryType: 'FaceID' } as const;
  simulate({ biometrics: { sensor, prompt: 'cancel' } });
  const way = { authentication: true, canShowBiometricsEnableRequiredPopup: true };
  expect(await openStoredSession(way)).toEqual({ kind: 'notSent', reason: 'notRecognised' });
  expect(popups.open?.message).toMatch(/^To use biometric sign-in, sign in first/);
  simulate({ biometrics: { sensor, prompt: 'success' } });
  expect(await openStoredSession(way)).toMatchObject({ kind: 'accepted' });
});

it('leaves the next member’s stored sign-in alone when its own is renewed too late', async () => {
  await signIn('ann@example.com');
  store.dispatch(logoutAction());
  const { fetch } = globalThis;
  let letGo = () => undefined as void;
  const held = new Promise<void>((resolve) => (letGo = resolve));
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const answer = await fetch(address, options);
    if (String(address).endsWith('/oauth2/token')) await held;
    return answer;
  });
  const late = openStoredSession();
  const { refreshToken } = await signIn('ben@example.com');
  letGo();
  expect(await late).toMatchObject({ kind: 'notSent' });
  expect(await Biometrics.getRefreshToken()).toBe(refreshToken);
});

it('is not waited for beyond a minute when the identity server stops in the middle of a word', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_address, options) => {
    const start = (body: ReadableStreamDefaultController) =>
      options?.signal?.addEventListener('abort', () => body.error(new Error('Aborted')));
    return new Response(new ReadableStream({ start }));
  });
  jest.useFakeTimers();
  const granted = renewSession('any').catch((failure: unknown) => failure);
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(await granted).toMatchObject({ graphQLError: true, error: expect.any(NoAnswer) });
});
