import options from 'build-options';
import { instanceId } from '../device-info/instanceId';
import { deliveredPush, simulate, simulated } from '../simulation';
import { addListener, tellListeners } from './listeners';
import type { AnnouncementOf, PushFacility } from './types';

export type { Announcement, PushFacility, PushMessage } from './types';

let wordsOf: AnnouncementOf | undefined;

deliveredPush.subscribe((message) => {
  if (!message || tellListeners(message)) return;
  const notification = { at: Date.now(), ...message };
  simulate({ notification });
  void wordsOf?.(message).then((words) => {
    if (!words || simulated.get().notification !== notification) return;
    simulate({ notification: { ...notification, title: words.title, body: words.body } });
  });
});

/** Nobody pushes messages to a page. In development the sandbox and the handle do. */
export const push: PushFacility = {
  isOfSystem: false,
  makeChannels: async () => undefined,
  token: async () => (options.isSteerable ? `browser-${instanceId()}` : undefined),
  onToken: () => () => undefined,
  async announceMessages(announcementOf) {
    wordsOf = announcementOf;
  },
  onMessage: addListener,
  async shown() {
    const { notification } = simulated.get();
    return notification ? [notification] : [];
  },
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
