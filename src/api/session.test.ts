import {
  appAuthActions,
  DestinationBackup,
  logoutAction,
  NavigationService,
  setProfileAction,
  type AuthProfile,
} from '@/core';
import { sandbox, runSandbox } from '../../tests/sandbox';
import { popups, setUpStore } from '../../tests/store';
import {
  answers,
  defineCase,
  RewardsAccountInfoGQL,
  sessionsEnded,
  showError,
  StartupGQL,
  withHandleLoginOtherApp,
} from '.';

const getConfig = defineCase('test/getConfig', StartupGQL.getTenantConfig);
const getRewards = defineCase('test/getRewards', RewardsAccountInfoGQL.GetRewardInfo);
const operation = 'getTenantConfig';
const deactivated = { operation, answer: { statusCode: '1010020' }, times: 9 };
const sessionOver = { kind: 'notSent', reason: 'sessionOver' };
const settled = () => new Promise(setImmediate);

runSandbox();
let store: ReturnType<typeof setUpStore>;
beforeEach(async () => {
  store = setUpStore();
  answers.outdate();
  await sandbox.signIn();
});

it('that has run out ends before anything is sent, and its member finds the way back', async () => {
  const profile = store.getState().auth.profile as AuthProfile;
  const loginInformation = { ...profile.loginInformation, expireTime: Date.now() - 2_000 };
  store.dispatch(setProfileAction({ ...profile, loginInformation }));
  NavigationService.navigate('transactionHistoryScreen');
  expect(await getConfig()).toEqual(sessionOver);
  await settled();
  expect(await sandbox.requests(operation)).toEqual([]);
  expect(store.getState().auth.isLoggedIn).toBe(false);
  expect(DestinationBackup.getBackup().screenName).toBe('transactionHistoryScreen');
  DestinationBackup.resetBackup();
});

it('of a deactivated account ends with the one popup that says so', async () => {
  await sandbox.change(deactivated);
  await sandbox.change({ ...deactivated, operation: 'getRewardInfo' });
  expect(await Promise.all([getConfig(), getRewards()])).toEqual([sessionOver, sessionOver]);
  expect(popups.shown.map(({ title }) => title)).toEqual(['Account Deactivated']);
  withHandleLoginOtherApp();
  expect(popups.shown).toHaveLength(1);

  popups.show({ message: 'Another one takes its place' });
  await getConfig();
  expect(popups.open?.title).toBe('Account Deactivated');
  expect(store.getState().auth.isLoggedIn).toBe(true);
  popups.press('OK');
  await settled();
  expect(store.getState().auth.isLoggedIn).toBe(false);
  expect(popups.open).toBeUndefined();
});

it('takes with it what was still to be told of a failure', async () => {
  await sandbox.change({ operation, status: 500, times: 2 });
  const failed = await getConfig();
  store.dispatch(logoutAction());
  await sandbox.signIn('hector@example.com');
  showError(failed);
  expect(popups.shown).toEqual([]);
  showError(await getConfig());
  expect(popups.shown).toHaveLength(1);
});

it('ends though the identity server never answers', async () => {
  const logout = jest.fn(() => new Promise(() => undefined));
  appAuthActions.current = { logout };
  jest.useFakeTimers();
  withHandleLoginOtherApp();
  popups.press('OK');
  await jest.advanceTimersByTimeAsync(3_100);
  jest.useRealTimers();
  appAuthActions.current = null;
  expect(logout).toHaveBeenCalledTimes(1);
  expect(store.getState().auth.isLoggedIn).toBe(false);
});

it.each([
  ['an answer', { answer: { status: 401 } }],
  ['an error', { text: '{"errors":[{"message":"invalid_token_or_device_id"}]}' }],
])('is no matter of a guest, who hears of %s that calls it over', async (_form, change) => {
  store = setUpStore();
  await sandbox.change({ operation, ...change });
  expect(await getConfig()).toMatchObject({ kind: 'refused' });
  withHandleLoginOtherApp();
  expect(popups.shown).toEqual([]);
  expect(sessionsEnded()).toBe(0);
});

it('sees the popup for an update at once, and the newest of those that follow', async () => {
  const refuse = (answer: Record<string, unknown>) => sandbox.change({ operation, answer });
  await refuse({ status: 426, message: null });
  await refuse({ statusCode: 'version_updated', message: 'Second' });
  await refuse({ statusCode: 'version_updated', message: 'Third' });
  jest.useFakeTimers();
  expect(await getConfig()).toEqual({ kind: 'notSent', reason: 'updateRequired' });
  await getConfig();
  await getConfig();
  const messages = () => popups.shown.map(({ message }) => message);
  const first = 'Please update to the latest version to continue your journey.';
  expect(messages()).toEqual([first]);
  jest.advanceTimersByTime(1_500);
  jest.useRealTimers();
  expect(messages()).toEqual([first, 'Third']);
});
