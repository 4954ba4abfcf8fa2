import { keyValueStore } from '@/platform/key-value';
import { secureStore } from '@/platform/secure-store';
import { storeKeyPrefix, type Storage } from '../client/StateStore';

// The device's store for secrets doesn't tell what it holds.
const namesKey = 'identity-entries';
const names = () => JSON.parse(keyValueStore.getString(namesKey) ?? '[]') as string[];
const nameAll = (all: Set<string>) => keyValueStore.set(namesKey, JSON.stringify([...all]));

const oldKeys = () => keyValueStore.getAllKeys().filter((key) => key.startsWith(storeKeyPrefix));

/** Keeps the client's entries among the device's secrets. */
export const OidcStore: Storage = {
  async setItem(key, secret) {
    nameAll(new Set(names()).add(key));
    await secureStore.set(key, { account: 'identity', secret });
  },
  async getItem(key) {
    const secret = (await secureStore.get(key))?.secret;
    // Earlier versions kept them where anybody who gets at the files can read them.
    const old = keyValueStore.getString(key);
    if (old !== undefined && secret === undefined) await OidcStore.setItem(key, old);
    if (old !== undefined) keyValueStore.delete(key);
    return secret ?? old;
  },
  async removeItem(key) {
    await secureStore.remove(key);
    nameAll(new Set(names().filter((name) => name !== key)));
  },
  getAllKeys: async () => [...new Set([...names(), ...oldKeys()])],
};
