import { openSettings } from '../links';
import { simulated } from '../simulation';
import { nothingEnrolled, type BiometricFacility } from './types';

export type { BiometricFacility, BiometricSensor, BiometryType } from './types';

/** A browser lends pages no sensor: there is one only while it is simulated. */
export const biometrics: BiometricFacility = {
  sensor: async () =>
    simulated.get().biometrics?.sensor ?? { available: false, error: nothingEnrolled },
  prompt: async () => ({ success: simulated.get().biometrics?.prompt === 'success' }),
  openSettings,
  keysExist: async () => false,
  async createKeys() {
    throw new Error('A browser keeps no device keys.');
  },
  deleteKeys: async () => false,
};
