import * as ExpoSecureStore from 'expo-secure-store';
import type { Credential, SecureStore } from './types';

export type { Credential, SecureStore };

// Key names may hold letters, digits, ".", "-" and "_" only.
const keyOf = (service: string) => service.replace(/[^\w.-]/g, '_');

export const secureStore: SecureStore = {
  async get(service) {
    const text = await ExpoSecureStore.getItemAsync(keyOf(service));
    return text ? (JSON.parse(text) as Credential) : undefined;
  },
  set: (service, credential) =>
    ExpoSecureStore.setItemAsync(keyOf(service), JSON.stringify(credential), {
      // A push message starts the program while the phone is locked, and the member stays signed in.
      keychainAccessible: ExpoSecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    }),
  remove: (service) => ExpoSecureStore.deleteItemAsync(keyOf(service)),
};
