import { keyValueStore } from '@/platform/key-value';
import { randomUUID } from '@/platform/uuid';

const key = 'analytics-identity';

/** Who events are told of: this installation, and the member once there is one. */
export type Identity = { device: string; user?: string };

export function keepIdentity(identity: Identity): Identity {
  keyValueStore.set(key, JSON.stringify(identity));
  return identity;
}

export const newIdentity = (): Identity => keepIdentity({ device: randomUUID() });

export function knownIdentity(): Identity {
  try {
    const { device, user } = JSON.parse(keyValueStore.getString(key) ?? '') as Identity;
    return device ? { device, user } : newIdentity();
  } catch {
    return newIdentity();
  }
}
