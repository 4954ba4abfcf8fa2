import type { Notification, NotificationResponse } from 'expo-notifications';
import type { Unsubscribe } from '../observable';
import { addListener, isDealtWith } from './listeners';
import type { Announcement, PushFacility, PushMessage } from './types';

export type { Announcement, PushFacility, PushMessage } from './types';

// Evaluated when somebody asks for it, not before the first screen.
const load = () => import('expo-notifications');
type Library = Awaited<ReturnType<typeof load>>;

function listen(subscribe: (library: Library) => { remove(): void }): Unsubscribe {
  let isStopped = false;
  const listening = load().then((library) => (isStopped ? undefined : subscribe(library)));
  return () => {
    isStopped = true;
    listening.then(
      (subscription) => subscription?.remove(),
      () => undefined,
    );
  };
}

let announcementOf: ((message: PushMessage) => Announcement) | undefined;

/** Each system has what the servers sent along in another place. */
function messageOf({ request: { content, trigger } }: Notification): PushMessage {
  const sent = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  return {
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    data: sent?.payload ?? sent?.remoteMessage?.data ?? content.data ?? {},
  };
}

/** Those that are shown in our words: everybody has heard of them already. */
const announced = new Set<string>();

async function announce(of: string, data: PushMessage['data'], announcement: Announcement) {
  const { scheduleNotificationAsync } = await load();
  const { channelId, ...words } = announcement;
  const identifier = `${of} announced`;
  announced.add(identifier);
  await scheduleNotificationAsync({
    identifier,
    content: { ...words, data },
    trigger: { channelId },
  });
}

/** Android has nothing to show of a message that came as data alone. */
const isWordless = ({ request: { content, trigger } }: Notification) =>
  !content.title &&
  !!trigger &&
  'remoteMessage' in trigger &&
  !!trigger.remoteMessage &&
  !trigger.remoteMessage.notification;

async function isToBeShown(notification: Notification): Promise<boolean> {
  const { identifier } = notification.request;
  if (announced.delete(identifier)) return true;
  const message = messageOf(notification);
  if (isDealtWith(message)) return false;
  if (!announcementOf || !isWordless(notification)) return true;
  await announce(identifier, message.data, announcementOf(message));
  return false;
}

async function handleNotification(notification: Notification) {
  const isShown = await isToBeShown(notification);
  return {
    shouldShowBanner: isShown,
    shouldShowList: isShown,
    shouldPlaySound: isShown,
    shouldSetBadge: false,
  };
}

export const push: PushFacility = {
  isOfSystem: true,
  async makeChannels(channels) {
    const { AndroidImportance, setNotificationChannelAsync } = await load();
    for (const { id, name, sound = 'default' } of channels)
      await setNotificationChannelAsync(id, {
        name,
        sound,
        importance: AndroidImportance.HIGH,
        showBadge: false,
        enableVibrate: true,
      });
  },
  async token() {
    const { getDevicePushTokenAsync } = await load();
    return (await getDevicePushTokenAsync()).data;
  },
  onToken: (listener) =>
    listen(({ addPushTokenListener }) => addPushTokenListener(({ data }) => listener(data))),
  onMessage(listener, ownAnnouncementOf) {
    announcementOf = ownAnnouncementOf;
    void load().then(({ setNotificationHandler }) =>
      setNotificationHandler({ handleNotification }),
    );
    return addListener(listener);
  },
  onPress: (listener) =>
    listen((library) => {
      let last: string | undefined;
      // The press that started the application can be told twice: as an event, and as the last one.
      function tell({ notification }: NotificationResponse) {
        const press = `${notification.request.identifier} ${notification.date}`;
        if (press === last) return;
        last = press;
        library.clearLastNotificationResponse();
        // iOS tells it in seconds.
        const at = notification.date < 1e11 ? notification.date * 1_000 : notification.date;
        listener({ ...messageOf(notification), at });
      }
      const subscription = library.addNotificationResponseReceivedListener(tell);
      const first = library.getLastNotificationResponse();
      if (first) tell(first);
      return subscription;
    }),
};
