import { AppState } from 'react-native';
import { biometrics } from './index';
import { nothingEnrolled } from './types';

const mockLibrary = { answer: {} as object, ask: jest.fn() };
jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  isSensorAvailable: async () => mockLibrary.answer,
  authenticateWithOptions: (options: object) => mockLibrary.ask(options),
}));

it.each([
  ['nobody’s face on iOS', 'BIOMETRY_NOT_ENROLLED', nothingEnrolled],
  ['nobody’s finger on Android', 'BiometricErrorNoneEnrolled', nothingEnrolled],
  ['a refusal', 'BIOMETRY_NOT_AVAILABLE', 'BIOMETRY_NOT_AVAILABLE'],
  // Biometric sign-in would go off for good.
  ['too many tries', 'BIOMETRY_LOCKOUT', undefined],
  ['a sensor in use', 'BiometricErrorHwUnavailable', undefined],
])('tells of %s', async (_what, errorCode, error) => {
  mockLibrary.answer = { available: false, biometryType: 'None', error: 'In words', errorCode };
  expect(await biometrics.sensor()).toEqual({ available: false, error });
});

it('has an iPhone that was tried too often open its sensor first, which opens nothing else', async () => {
  const askedFor = async (errorCode?: string) => {
    mockLibrary.answer = { available: !errorCode, errorCode };
    mockLibrary.ask.mockReset().mockResolvedValue({ success: true });
    expect(await biometrics.prompt({ message: '', cancel: '' })).toEqual({ success: true });
    return mockLibrary.ask.mock.calls.map(([options]) => options.allowDeviceCredentials);
  };
  expect(await askedFor()).toEqual([false]);
  expect(await askedFor('BIOMETRY_LOCKOUT')).toEqual([true, false]);
  mockLibrary.ask.mockReset().mockRejectedValue(new Error('Cancelled'));
  expect(await biometrics.prompt({ message: '', cancel: '' })).toEqual({ success: false });
});

it('asks nobody who has left the application, where no answer would ever come', async () => {
  AppState.currentState = 'background';
  mockLibrary.ask.mockReset().mockReturnValue(new Promise(() => undefined));
  expect(await biometrics.prompt({ message: '', cancel: '' })).toEqual({ success: false });
});
