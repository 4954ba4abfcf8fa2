import { AppConfig, translatorOf } from '@/core';
import { getCustomSound } from '@/domain/notifications/pushSound';
import { PUSH_TYPE } from '@/domain/notifications/pushTypes';
import { isChatPush, readChatPush } from '@/features/chat/offers';
import { keyValueStore } from '@/platform/key-value';
import { permissions } from '@/platform/permissions';
import { type Announcement, push, type PushMessage } from '@/platform/push';

const translate = translatorOf({
  notification: { untitled: 'New Notification', silent: 'silent' },
});

const usualChannel = `${AppConfig.ANDROID_APP_ID}_id`;
/** Points that were gained have a sound, and so a channel, of their own. */
const pointsChannel = String(PUSH_TYPE.PUSH_GAIN_POINT);
const soundFile = 'commission_notification_sound.wav';

export const makeChannels = () =>
  push.makeChannels(
    [
      { id: usualChannel, name: AppConfig.APP_NAME ?? '' },
      {
        id: pointsChannel,
        name: `${AppConfig.APP_NAME} ♪`,
        sound: soundFile,
      },
    ],
    `${AppConfig.APP_NAME} (${translate('notification.silent')})`,
  );

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** In its own words, where it has some. Otherwise it names its sender. */
export async function announcementOf(message: PushMessage): Promise<Announcement> {
  const { data } = message;
  const { title, body } = isChatPush(data) ? await readChatPush(message) : message;
  return {
    title: title || text(data.senderName) || translate('notification.untitled'),
    body: body || text(data.message),
    channelId:
      getCustomSound(text(data.pushType), text(data.sound)) === 'default'
        ? usualChannel
        : pointsChannel,
  };
}

const askedKey = 'request-device-token-ios';

/** Asks once, when somebody has signed in whose money the messages are about. */
export async function askForMessages() {
  if (!push.isOfSystem || keyValueStore.getBoolean(askedKey)) return;
  keyValueStore.set(askedKey, true);
  await permissions.request('notifications');
}
