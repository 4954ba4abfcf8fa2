import type { Credential, SecureStore } from './types';

export type { Credential, SecureStore };

// A browser has no safe place for a secret: it is held for this tab's session only.
const keyOf = (service: string) => `secret:${service}`;

export const secureStore: SecureStore = {
  async get(service) {
    const text = sessionStorage.getItem(keyOf(service));
    return text ? (JSON.parse(text) as Credential) : undefined;
  },
  async set(service, credential) {
    sessionStorage.setItem(keyOf(service), JSON.stringify(credential));
  },
  async remove(service) {
    sessionStorage.removeItem(keyOf(service));
  },
};
