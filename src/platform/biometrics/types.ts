export type BiometryType = 'FaceID' | 'TouchID' | 'Biometrics';

export type BiometricSensor = {
  available: boolean;
  biometryType?: BiometryType;
  /**
   * Why it isn't available; nothing where it soon will be. Names `nothingEnrolled` where no face or finger
   * is known to it.
   */
  error?: string;
};

export const nothingEnrolled = 'BIOMETRIC_ERROR_NONE_ENROLLED';

export type BiometricFacility = {
  sensor(): Promise<BiometricSensor>;
  /** The system's own check of a face or a finger; the phone's passcode never stands in for it. */
  prompt(texts: { message: string; cancel: string }): Promise<{ success: boolean }>;
  /** Where the phone is told whose face or finger counts, and who may ask for it. */
  openSettings(): Promise<void>;
  /** The device's key pair. Its private half never leaves the device. */
  keysExist(): Promise<boolean>;
  createKeys(): Promise<{ publicKey: string }>;
  deleteKeys(): Promise<boolean>;
};
