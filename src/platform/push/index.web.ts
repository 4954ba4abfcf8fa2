import options from 'build-options';
import { appLifecycle } from '@/platform/app-lifecycle';
import { instanceId } from '../device-info/instanceId';
import { deliveredPush, simulate, simulated } from '../simulation';
import { addListener, isDealtWith } from './listeners';
import type { PushFacility } from './types';

export type { Announcement, PushFacility, PushMessage } from './types';

deliveredPush.subscribe((message) => {
  const isInFront = appLifecycle.current() === 'active';
  if (message && !(isInFront && isDealtWith(message)))
    simulate({ notification: { at: Date.now(), ...message } });
});

/** Nobody pushes messages to a page. In development the sandbox and the handle do. */
export const push: PushFacility = {
  isOfSystem: false,
  makeChannels: async () => undefined,
  token: async () => (options.isSteerable ? `browser-${instanceId()}` : undefined),
  onToken: () => () => undefined,
  announceMessages: async () => undefined,
  onMessage: addListener,
  onPress(listener) {
    function tell() {
      const { pressedNotification } = simulated.get();
      if (!pressedNotification) return;
      simulate({ pressedNotification: undefined });
      listener(pressedNotification);
    }
    tell();
    return simulated.subscribe(tell);
  },
};
