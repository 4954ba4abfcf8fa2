import {
  authenticateWithOptions,
  createKeys,
  deleteKeys,
  getKeyAttributes,
  isSensorAvailable,
} from '@sbaiahmed1/react-native-biometrics';
import { Linking } from 'react-native';
import { appLifecycle } from '../app-lifecycle';
import { os } from '../os';
import { nothingEnrolled, type BiometricFacility, type BiometryType } from './types';

export type { BiometricFacility, BiometricSensor, BiometryType } from './types';

// A phone without a sensor, or without a passcode, knows nobody's face or finger either.
const withoutAnybody = /NoneEnrolled|NoHardware|Unsupported|NOT_ENROLLED|PASSCODE_NOT_SET/;
/** After too many tries, or while something else uses the sensor. It is no reason to do without for good. */
const passes = /LOCKOUT|HwUnavailable|StatusUnknown/;

export const biometrics: BiometricFacility = {
  async sensor() {
    const { available, biometryType, error, errorCode } = await isSensorAvailable();
    if (available) return { available, biometryType: biometryType as BiometryType };
    const code = errorCode ?? error ?? '';
    if (passes.test(code)) return { available };
    return { available, error: withoutAnybody.test(code) ? nothingEnrolled : code };
  },
  async prompt({ message, cancel }) {
    // Out of sight, Android shows no prompt and never answers.
    if (appLifecycle.current() === 'background') return { success: false };
    const ask = (allowDeviceCredentials: boolean) =>
      authenticateWithOptions({
        title: message,
        subtitle: '',
        cancelLabel: cancel,
        allowDeviceCredentials,
        disableDeviceFallback: !allowDeviceCredentials,
      });
    try {
      // After too many tries an iPhone looks at nobody before it has been given its passcode.
      if (os() === 'ios' && /LOCKOUT/.test((await isSensorAvailable()).errorCode ?? ''))
        await ask(true);
      const { success } = await ask(false);
      return { success };
    } catch {
      return { success: false };
    }
  },
  openSettings: () =>
    os() === 'android'
      ? Linking.sendIntent('android.settings.SECURITY_SETTINGS')
      : Linking.openSettings(),
  async keysExist() {
    return (await getKeyAttributes()).exists;
  },
  createKeys: () => createKeys(),
  async deleteKeys() {
    return (await deleteKeys()).success;
  },
};
