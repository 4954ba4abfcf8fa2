import { waitFor } from '@testing-library/react-native';
import type { AuthProfile } from '@/core';
import { tabStore } from '@/platform/key-value';
import { secureStore, type Credential } from '@/platform/secure-store';

const profileUntil = (expireTime: number): AuthProfile => ({
  accountInfo: { idUsers: 7, sessionID: 'session-7', email: 'ann@example.com' },
  loginInformation: { token: 'token-7', sessionID: 'session-7', expireTime },
});
// Not over before the tests are, on the slowest machine.
const profile = profileUntil(Date.now() + 86_400_000);
const secretsOfSession = 'example.ondalo.wallet.session';

let end = () => {};

/** Starts the program anew, with what the last run left on the device. */
async function launch(readsSecret?: () => Promise<Credential | undefined>) {
  end();
  jest.resetModules();
  const { secureStore: secrets } =
    require('@/platform/secure-store') as typeof import('@/platform/secure-store');
  if (readsSecret) secrets.get = readsSecret;
  const { appStore, isRestored } = require('../store') as typeof import('../store');
  const core = require('@/core') as typeof import('@/core');
  const device = [
    require('@/platform/key-value') as typeof import('@/platform/key-value'),
    require('@/platform/secure-store') as typeof import('@/platform/secure-store'),
  ].flatMap((facility) => Object.values(facility) as object[]);
  // Nothing ends a run in a test: from here on it writes nothing, and has no session to go on with.
  end = () => {
    for (const part of device)
      Object.assign(part, { set() {}, delete() {}, remove: async () => {} });
    appStore.dispatch(core.logoutAction());
  };
  await isRestored;
  return { core, store: appStore };
}

async function signIn(profile: AuthProfile) {
  const { core, store } = await launch();
  store.dispatch(core.setProfileAction(profile));
  store.dispatch(core.loginSuccessAction());
  store.dispatch(core.setLastLocation({ lat: 1, lng: 2 }));
  store.dispatch(core.setPreviousBplBillNumber('11-22'));
  await saved();
}

/** Out of sight, the program saves what it has been putting off. */
async function saved() {
  const { simulate } = require('@/platform/simulation') as typeof import('@/platform/simulation');
  simulate({ appState: 'background' });
  simulate({ appState: 'active' });
  await new Promise(setImmediate);
}
const record = () => tabStore.getString('root') ?? '';

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});
afterAll(() => end());

it('brings the member back, without a secret in the saved record', async () => {
  await signIn(profile);
  const { decompressFromUTF16 } = require('lz-string') as typeof import('lz-string');
  const texts = Object.values(JSON.parse(record()) as Record<string, unknown>)
    .filter((text) => typeof text === 'string')
    .map(decompressFromUTF16);
  expect(texts.join()).toContain('ann@example.com');
  expect(texts.join()).not.toMatch(/token-7|session-7/);

  const { auth } = (await launch()).store.getState();
  expect(auth).toMatchObject({ isLoggedIn: true, profile, previousBplBillNumber: '11-22' });
  expect(auth.lastLocation).toBeUndefined();
});

it('signs out who comes back without a token, with another member’s, or too late', async () => {
  const isSignedIn = async () => (await launch()).store.getState().auth.isLoggedIn;
  await signIn(profile);
  await secureStore.remove(secretsOfSession);
  expect(await isSignedIn()).toBe(false);

  await signIn({ ...profile, accountInfo: { idUsers: 8 } });
  const secretsOfAnother = await secureStore.get(secretsOfSession);
  await signIn(profile);
  await secureStore.set(secretsOfSession, secretsOfAnother!);
  expect(await isSignedIn()).toBe(false);

  await signIn(profileUntil(Date.now() - 60_000));
  expect(await isSignedIn()).toBe(false);
});

it.each([
  ['fails', () => Promise.reject(new Error('Keystore'))],
  ['is slow', () => new Promise<undefined>(() => undefined)],
])('goes on with the session once a store that %s has answered', async (_how, answer) => {
  await signIn(profile);
  const secrets = await secureStore.get(secretsOfSession);
  let read: () => Promise<Credential | undefined> = answer;
  async function launchInVain() {
    jest.useFakeTimers({ doNotFake: ['setImmediate'] });
    const launched = launch(() => read());
    await jest.advanceTimersByTimeAsync(3_000);
    jest.useRealTimers();
    return launched;
  }
  const { core, store } = await launchInVain();
  expect(store.getState().auth).toMatchObject({ isLoggedIn: false, username: '' });
  store.dispatch(core.setDeviceIdAction({ deviceId: 'phone' }));
  await saved();
  expect(await secureStore.get(secretsOfSession)).toEqual(secrets);

  // The next run waits for it, too.
  const next = (await launchInVain()).store;
  expect(next.getState().auth.isLoggedIn).toBe(false);
  read = async () => secrets;
  // Nor does it land before somebody who is just signing in.
  const { LoadingActions } = require('@/api') as typeof import('@/api');
  next.dispatch(LoadingActions.onFetching('signIn'));
  await saved();
  await new Promise(setImmediate);
  expect(next.getState().auth.isLoggedIn).toBe(false);
  next.dispatch(LoadingActions.nonFetching('signIn'));
  await saved();
  await waitFor(() => expect(next.getState().auth).toMatchObject({ isLoggedIn: true, profile }));
  expect(next.getState().auth.deviceId).toBe('phone');

  read = answer;
  const last = (await launchInVain()).store;
  read = async () => undefined;
  await saved();
  await waitFor(() => expect(last.getState().auth.profileToCome).toBeUndefined());
  expect(last.getState().auth.isLoggedIn).toBe(false);
});

it('remembers nothing of a sign-in that was under way', async () => {
  const { core, store } = await launch();
  store.dispatch(core.setProfileAction(profile));
  await saved();
  expect(await secureStore.get(secretsOfSession)).toBeUndefined();
  expect((await launch()).store.getState().auth.profile).toBeUndefined();
});

it('loses no more than the slice that can’t be read', async () => {
  const { core, store } = await launch();
  store.dispatch(core.AppConfigurationActions.setKeyboardHeight({ keyboardHeight: 300 }));
  store.dispatch(core.AppCounterActions.updateNotificationUnread({ notificationUnread: 4 }));
  // In sight, it does so by and by.
  await waitFor(() => expect(record()).toContain('appCounterReducer'));
  const half = { ...JSON.parse(record()), appCounterReducer: 'cut' };
  tabStore.set('root', JSON.stringify(half));

  const next = (await launch()).store.getState();
  expect(next.appConfigurationReducer.keyboardHeight).toBe(300);
  expect(next.appCounterReducer.notificationUnread).toBe(0);
});

it.each([
  ['as a whole', { root: 'null' }],
  ['in the remembered address', { username: { name: 'ann' } }],
  ['in the permissions', { profile: { ...profile, permissions: 'all' } }],
])('starts with a record that is damaged %s', async (_where, damage) => {
  await signIn(profile);
  const { compressToUTF16 } = require('lz-string') as typeof import('lz-string');
  const { store } = await launch();
  const auth = compressToUTF16(JSON.stringify({ ...store.getState().auth, ...damage }));
  const damaged = JSON.stringify({ ...JSON.parse(record()), auth });
  tabStore.set('root', 'root' in damage ? damage.root : damaged);
  const next = (await launch()).store.getState().auth;
  expect(next).toMatchObject({ isLoggedIn: !('root' in damage), username: '' });
  expect(next.profile?.permissions).toBeUndefined();
});

it.each([
  ['can’t be read', () => 'cut'],
  ['is empty', (pack: (text: string) => string) => pack('{}')],
])(
  'leaves nobody a member’s data where the record of who was signed in %s',
  async (_how, damage) => {
    await signIn(profile);
    const { compressToUTF16 } = require('lz-string') as typeof import('lz-string');
    const { core, store } = await launch();
    store.dispatch(core.AppCounterActions.updateNotificationUnread({ notificationUnread: 4 }));
    await saved();
    const damaged = { ...JSON.parse(record()), auth: damage(compressToUTF16) };
    tabStore.set('root', JSON.stringify(damaged));
    const { auth, appCounterReducer } = (await launch()).store.getState();
    expect([auth.isLoggedIn, appCounterReducer.notificationUnread]).toEqual([false, 0]);
  },
);

it('signs out who comes back with a secret that can’t be read, and asks for it once', async () => {
  await signIn(profile);
  const read = jest.fn(async () => ({ account: 'session', secret: '{' }));
  expect((await launch(read)).store.getState().auth.isLoggedIn).toBe(false);
  expect(read).toHaveBeenCalledTimes(1);
});

it('saves at once what changes out of sight, where no timer runs', async () => {
  const { core, store } = await launch();
  const { simulate } = require('@/platform/simulation') as typeof import('@/platform/simulation');
  simulate({ appState: 'background' });
  store.dispatch(core.AppConfigurationActions.setKeyboardHeight({ keyboardHeight: 300 }));
  expect(record()).toContain('appConfigurationReducer');
});

it('starts without the record that could not be drawn, but for the session', async () => {
  const start = async () => {
    const { core, store } = await launch();
    const { auth, appConfigurationReducer } = store.getState();
    store.dispatch(core.AppConfigurationActions.setKeyboardHeight({ keyboardHeight: 300 }));
    await saved();
    return [auth.isLoggedIn, appConfigurationReducer.keyboardHeight];
  };
  const record = () => require('./record') as typeof import('./record');
  await signIn(profile);
  await start();
  expect(await start()).toEqual([true, 300]);
  record().doubtRecord();
  expect(await start()).toEqual([true, 0]);
  expect(await start()).toEqual([true, 300]);

  // Where that doesn't help, it is the session itself.
  record().doubtStart();
  expect(await start()).toEqual([true, 0]);
  record().doubtStart();
  record().doubtRecord();
  expect(await start()).toEqual([false, 0]);
});

it('goes on where the device has no room, and saves with the next change', async () => {
  const { core, store } = await launch();
  const keep = (keyboardHeight: number) => {
    store.dispatch(core.AppConfigurationActions.setKeyboardHeight({ keyboardHeight }));
    return saved();
  };
  const setItem = jest.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('QuotaExceededError');
  });
  await keep(300);
  setItem.mockRestore();
  await keep(310);
  expect((await launch()).store.getState().appConfigurationReducer.keyboardHeight).toBe(310);
});

it('forgets the secrets and what is the member’s at sign-out', async () => {
  await signIn(profile);
  const { core, store } = await launch();
  store.dispatch(core.threadActions.setStateThread({ threadId: 'cart', state: ['of Ann'] }));
  store.dispatch(core.logoutAction());
  await saved();
  expect(store.getState().threadState.threads).toEqual({});
  expect(await secureStore.get(secretsOfSession)).toBeUndefined();
});
