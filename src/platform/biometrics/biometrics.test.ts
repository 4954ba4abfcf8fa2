import { AppState } from 'react-native';
import { biometrics } from './index';
import { nothingEnrolled } from './types';

const mockLibrary = { answer: {} as object };
jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  isSensorAvailable: async () => mockLibrary.answer,
  authenticateWithOptions: () => new Promise(() => undefined),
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

it('asks nobody who has left the application, where no answer would ever come', async () => {
  AppState.currentState = 'background';
  expect(await biometrics.prompt({ message: '', cancel: '' })).toEqual({ success: false });
});
