import { logger, setEnableBiometric, store } from '@/core';
import { biometrics, type BiometryType } from '@/platform/biometrics';
import { keyValueStore } from '@/platform/key-value';

/** Whether the phone has a biometric sensor that this application may use. */
export const BiometricStatus = {
  available: 'available',
  /** None, or nobody's face or finger is known to it. */
  unavailable: 'unavailable',
  /** There, but refused to this application. */
  locked: 'locked',
} as const;
export type BiometricStatus = keyof typeof BiometricStatus;

export const SupportBiometricKey = 'has-support-biometric-key';
export const BiometricTypeKey = 'biometric-type-key';

type SensorState = { status?: BiometricStatus; type?: BiometryType };

const nothingEnrolled = /BIOMETRIC_ERROR_NONE_ENROLLED|Code=-7/;

function record({ status, type }: Required<Pick<SensorState, 'status'>> & SensorState) {
  keyValueStore.set(SupportBiometricKey, status);
  if (type) keyValueStore.set(BiometricTypeKey, type);
  else {
    keyValueStore.delete(BiometricTypeKey);
    store.dispatch(setEnableBiometric({ type: 'authenticate', value: false }));
  }
  return { status, type };
}

/** Asks the sensor and remembers its state. Biometric sign-in goes off where it can't be used. */
export async function checkSensor(): Promise<SensorState> {
  try {
    const { available, biometryType, error } = await biometrics.sensor();
    if (error)
      return record({
        status: nothingEnrolled.test(error) ? BiometricStatus.unavailable : BiometricStatus.locked,
      });
    if (!available) return {};
    return record({
      status: biometryType ? BiometricStatus.available : BiometricStatus.unavailable,
      type: biometryType,
    });
  } catch (error) {
    logger.error('The biometric sensor did not answer:', (error as Error).message);
    return { status: BiometricStatus.unavailable };
  }
}
