import type { FirebaseRemoteMessage, Notification, NotificationResponse } from 'expo-notifications';
import { os } from '@/platform/os';
import type { Unsubscribe } from '../observable';
import { addListener, isDealtWith } from './listeners';
import type { AnnouncementOf, PushFacility, PushMessage } from './types';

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

/** Each system has what the servers sent along in another place. */
function messageOf({ request: { content, trigger } }: Notification): PushMessage {
  const sent = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  return {
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    data: sent?.payload ?? sent?.remoteMessage?.data ?? content.data ?? {},
  };
}

/** One that the application itself shows: everybody has heard of it already. */
const isOwn = ({ request: { trigger } }: Notification) =>
  !trigger || !('type' in trigger) || trigger.type !== 'push';

async function handleNotification(notification: Notification) {
  const isShown = isOwn(notification) || !isDealtWith(messageOf(notification));
  return {
    shouldShowBanner: isShown,
    shouldShowList: isShown,
    shouldPlaySound: isShown,
    shouldSetBadge: false,
  };
}

async function announce(
  { data, messageId }: FirebaseRemoteMessage,
  announcementOf: AnnouncementOf,
) {
  if (isDealtWith({ data })) return;
  const announcement = await announcementOf({ data });
  const { dismissNotificationAsync, scheduleNotificationAsync } = await load();
  // The library shows some by itself, without their sender: what has the same name takes their place.
  const identifier = String(data.tag ?? messageId);
  if (!announcement) return dismissNotificationAsync(identifier);
  const { channelId, ...words } = announcement;
  await scheduleNotificationAsync({
    identifier,
    content: { ...words, data },
    trigger: { channelId },
  });
}

const dataTask = 'push-data';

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
  async announceData(announcementOf) {
    if (os() !== 'android') return;
    // Both at once: only while the program loads does a missing native module end nothing but this.
    const [{ defineTask }, { registerTaskAsync }] = await Promise.all([
      import('expo-task-manager'),
      load(),
    ]);
    // It is told of every message and of some presses.
    defineTask<FirebaseRemoteMessage | NotificationResponse>(dataTask, async ({ data: told }) => {
      if ('messageId' in told && !told.notification) await announce(told, announcementOf);
    });
    await registerTaskAsync(dataTask);
  },
  onMessage(listener) {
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
