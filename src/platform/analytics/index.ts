import { appLifecycle } from '@/platform/app-lifecycle';
import { os } from '@/platform/os';
import { randomUUID } from '@/platform/uuid';
import { keepIdentity, knownIdentity, newIdentity } from './identity';
import { outbox } from './outbox';
import type { AnalyticsClient } from './types';

export type { AnalyticsClient };

const service = 'https://api.mixpanel.com';

/** For a build without a token: there is no project to tell anything. */
const silent: AnalyticsClient = {
  identify() {},
  setUserProperties() {},
  track() {},
  reset() {},
};

/**
 * Speaks to the analytics service itself. Its own package would link a second SDK for each phone, and
 * gives the properties of a member that are still unsent to the next one who signs in.
 */
export function createAnalytics(token: string, address = service): AnalyticsClient {
  if (!token) return silent;
  const events = outbox(`${address}/track`);
  const people = outbox(`${address}/engage`);
  let identity = knownIdentity();
  const distinctId = () => identity.user ?? `$device:${identity.device}`;

  appLifecycle.subscribe((state) => {
    if (state !== 'background') return;
    void events.flush();
    void people.flush();
  });

  return {
    identify: (user) => void (identity = keepIdentity({ ...identity, user: user || undefined })),
    setUserProperties: (properties) =>
      people.add({ $token: token, $distinct_id: distinctId(), $set: properties }),
    track: (event, properties) =>
      events.add({
        event,
        properties: {
          ...properties,
          token,
          time: Date.now(),
          $insert_id: randomUUID(),
          $os: os(),
          distinct_id: distinctId(),
          $device_id: identity.device,
          $user_id: identity.user,
        },
      }),
    reset: () => void (identity = newIdentity()),
  };
}
