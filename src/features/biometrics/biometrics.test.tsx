import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { UnknownAction } from '@reduxjs/toolkit';
import {
  AppConfig,
  deregisterAction,
  loginSuccessAction,
  logoutAction,
  setEnableBiometric,
  setProfileAction,
} from '@/core';
import { pressBack } from '@/platform/back/index.web';
import { biometrics } from '@/platform/biometrics';
import { simulate } from '@/platform/simulation';
import { popups, setUpStore } from '../../../tests/store';
import { Biometrics } from './Biometrics';
import { forgetStoredSignIn } from './forgetStoredSignIn';
import OfferSheet from './OfferSheet';
import { requestedOffer } from './request';

const face = { available: true, biometryType: 'FaceID' } as const;
let store: ReturnType<typeof setUpStore>;
beforeEach(() => {
  store = setUpStore();
  simulate({ biometrics: { sensor: face, prompt: 'success' } });
});

const isOn = () => store.getState().auth.enableBiometricForLogin;

test.each([
  ['ready', face, { passed: true, isOn: true }],
  ['without a kind', { available: true }, { isOn: false }],
  ['that knows nobody', { available: false, error: 'Error Code=-7' }, { isOn: false }],
  ['that was tried too often', { available: false }, { passed: true, isOn: true }],
  ['locked', { available: false, error: 'Too many tries' }, { passed: false, isOn: false }],
])('a sensor %s', async (_what, sensor, expected) => {
  store.dispatch(setEnableBiometric({ type: 'authenticate', value: true }));
  simulate({ biometrics: { sensor, prompt: 'success' } });
  const passed = await Biometrics.authentication().catch(() => undefined);
  expect({ passed, isOn: isOn() }).toEqual({ passed: undefined, ...expected });
  expect(popups.open?.title).toBe(passed === false ? 'Turn on Biometrics' : undefined);
});

test('the offer comes again until it is answered', async () => {
  const isOffered = () => !!requestedOffer.get();
  const offer = () => {
    Biometrics.requestEnableBiometricForLogin();
    const asked = requestedOffer.get();
    if (asked) render(<OfferSheet offer={asked} />);
  };
  Biometrics.userBiometricRequestStatus = 'none';
  offer();
  expect(isOffered()).toBe(false);

  store.dispatch(loginSuccessAction());
  const setting = jest.replaceProperty(AppConfig, 'BIOMETRICS_ENABLED', false);
  offer();
  expect(isOffered()).toBe(false);
  setting.replaceValue(true);
  offer();
  act(() => void pressBack());
  await waitFor(() => expect(isOffered()).toBe(false));
  offer();
  fireEvent.press(screen.getByText('Enable'));
  await waitFor(() => expect(isOn()).toBe(true));
  await waitFor(() => expect(isOffered()).toBe(false));
  offer();
  expect(isOffered()).toBe(false);
});

test('a session that isn’t over asks for its member’s face, and no other does', async () => {
  const asks = () => Biometrics.checkAndRequestBiometricsForLogin();
  const seconds = Date.now() / 1_000;
  const hold = (expireTime?: number) =>
    store.dispatch(setProfileAction({ loginInformation: { token: 'token', expireTime } }));
  jest.replaceProperty(AppConfig, 'BIOMETRICS_ENABLED', true);
  expect(await asks()).toBe(false);
  store.dispatch(setEnableBiometric({ type: 'authenticate', value: true }));
  expect(await asks()).toBe(true);
  hold(seconds - 60);
  expect(await asks()).toBe(false);
  hold(seconds + 60);
  expect(await asks()).toBe(true);
  store.dispatch(loginSuccessAction());
  expect(await asks()).toBe(false);
});

test('the device’s key pair is made once', async () => {
  const createKeys = jest.spyOn(biometrics, 'createKeys');
  expect(await Biometrics.getPublicKey()).toBeUndefined();
  createKeys.mockResolvedValue({ publicKey: 'open' });
  expect(await Biometrics.getPublicKey()).toBe('open');
  jest.spyOn(biometrics, 'keysExist').mockResolvedValue(true);
  createKeys.mockResolvedValue({ publicKey: 'another' });
  expect(await Biometrics.getPublicKey()).toBe('open');
  jest.restoreAllMocks();
});

test('a key to the account outlives the session for biometric sign-in alone', async () => {
  forgetStoredSignIn();
  const keyAfter = async (ending: UnknownAction, isEnabled: boolean) => {
    store.dispatch(setEnableBiometric({ type: 'authenticate', value: isEnabled }));
    await Biometrics.saveRefreshToken('ann@example.com', 'key');
    await Biometrics.saveCredential('ann@example.com', 'key');
    store.dispatch(ending);
    await new Promise(setImmediate);
    const [, password] = await Biometrics.getCredential();
    const key = await Biometrics.getRefreshToken();
    expect(password).toBe(key);
    return key;
  };
  expect(await keyAfter(logoutAction(), true)).toBe('key');
  expect(await keyAfter(logoutAction(), false)).toBeUndefined();
  expect(await keyAfter(deregisterAction(), true)).toBeUndefined();
});

test('a new installation finds no key that a removed one has left', async () => {
  const keyAtStart = async (isEnabled: boolean) => {
    await Biometrics.saveRefreshToken('ann@example.com', 'key');
    store.dispatch(setEnableBiometric({ type: 'authenticate', value: isEnabled }));
    forgetStoredSignIn();
    return Biometrics.getRefreshToken();
  };
  expect(await keyAtStart(true)).toBe('key');
  expect(await keyAtStart(false)).toBeUndefined();
});
