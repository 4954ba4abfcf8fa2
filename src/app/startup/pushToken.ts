import { setDeviceTokenAction, store } from '@/core';
import { keyValueStore } from '@/platform/key-value';
import { push } from '@/platform/push';

const key = 'device-token-ios';

const tell = (deviceToken: string | undefined) =>
  deviceToken && store.dispatch(setDeviceTokenAction({ deviceToken }));

/** Every request names the token, the first ones that of the last start. On both platforms. */
export const restorePushToken = () => tell(keyValueStore.getString(key));

function keep(deviceToken: string | undefined) {
  if (deviceToken) keyValueStore.set(key, deviceToken);
  tell(deviceToken);
}

const pause = () => new Promise((resolve) => setTimeout(resolve, 1_000));

/** Asks the system, never the member: without a permission the messages come unseen. */
export async function keepPushToken() {
  push.onToken(keep);
  keep(await push.token().catch(() => pause().then(push.token)));
}
