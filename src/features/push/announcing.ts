import { AppConfig } from '@/core';
import { keyValueStore } from '@/platform/key-value';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';

const pointsGained = 100;
const soundFile = 'commission_notification_sound.wav';

/** Points that were gained are announced with a sound of their own, everything else alike. */
export const makeChannels = () =>
  push.makeChannels([
    { id: `${AppConfig.ANDROID_APP_ID}_id`, name: AppConfig.APP_NAME ?? '' },
    {
      id: String(pointsGained),
      name: `${AppConfig.APP_NAME} ♪`,
      sound: soundFile,
    },
  ]);

const askedKey = 'request-device-token-ios';

/** Asks once, when somebody has signed in whose money the messages are about. */
export async function askForMessages() {
  if (!push.isOfSystem || keyValueStore.getBoolean(askedKey)) return;
  keyValueStore.set(askedKey, true);
  await permissions.request('notifications');
}
