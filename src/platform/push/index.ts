import type {
  FirebaseRemoteMessage,
  Notification,
  NotificationContentInput,
  NotificationResponse,
} from 'expo-notifications';
import { appLifecycle } from '@/platform/app-lifecycle';
import { keyValueStore } from '@/platform/key-value';
import { os } from '@/platform/os';
import type { Unsubscribe } from '../observable';
import { addListener, tellListeners } from './listeners';
import type { AnnouncementOf, PushFacility, PushMessage } from './types';

export type { Announcement, PushFacility, PushMessage } from './types';

type Library = typeof import('expo-notifications');

let loading: Promise<Library> | undefined;

/** Evaluated when somebody asks for it, not before the first screen. It would show by itself all that arrives. */
const load = () =>
  (loading ??= import('expo-notifications').then((library) => {
    library.setNotificationHandler({ handleNotification, handleSuccess, handleError });
    return library;
  }));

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

/** Where Android has it in what it shows by itself; what we show has it there, too. */
const sentKey = 'google.sent_time';

/** Each system has what the servers sent along in another place. */
function messageOf({ request: { content, trigger } }: Notification): PushMessage {
  const sent = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  const { data, sentTime } = sent?.remoteMessage ?? {};
  return {
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    data: sent?.payload ?? data ?? content.data ?? {},
    sentAt: (sentTime ?? Number(content.data?.[sentKey])) || undefined,
  };
}

/** With when it came. iOS tells it in seconds. */
const messageWithTime = (notification: Notification): PushMessage => ({
  ...messageOf(notification),
  at: notification.date < 1e11 ? notification.date * 1_000 : notification.date,
});

/** One that the application itself shows: everybody has heard of it already. */
const isOwn = ({ request: { trigger } }: Notification) =>
  !trigger || !('type' in trigger) || trigger.type !== 'push';

// On Android it is the application that announces what arrives while it runs.
let isAnnouncing = false;
let wordsOf: AnnouncementOf | undefined;

/** What is to be shown in the place of a message, by the name of that. */
const otherWords = new Map<string, NotificationContentInput>();

/** An iPhone in use shows what arrives as it was sent: where other words fit better, they take its place. */
async function isShownAsSent(notification: Notification): Promise<boolean> {
  if (!wordsOf) return true;
  const message = messageOf(notification);
  const words = await wordsOf(message);
  if (!words) return false;
  const { title, body } = words;
  if (title === message.title && body === (message.body ?? '')) return true;
  const content = { title, body, data: message.data, sound: true };
  otherWords.set(notification.request.identifier, content);
  return false;
}

async function handleNotification(notification: Notification) {
  const isShown =
    isOwn(notification) ||
    (!isAnnouncing &&
      !tellListeners(messageOf(notification)) &&
      (await isShownAsSent(notification)));
  return {
    shouldShowBanner: isShown,
    shouldShowList: isShown,
    shouldPlaySound: isShown,
    shouldSetBadge: false,
  };
}

/** The system shows by itself what it hears nothing of for three seconds: only an answer in time gets here. */
async function handleSuccess(identifier: string) {
  const content = otherWords.get(identifier);
  if (!content) return;
  otherWords.delete(identifier);
  const { scheduleNotificationAsync } = await load();
  await scheduleNotificationAsync({ content, trigger: null });
}

const handleError = (identifier: string) => void otherWords.delete(identifier);

async function announce(
  { data, messageId, notification, sentTime }: FirebaseRemoteMessage,
  announcementOf: AnnouncementOf,
) {
  const { title, body } = notification ?? {};
  const sentAt = sentTime || undefined;
  const message = { title: title ?? undefined, body: body ?? undefined, data, sentAt };
  if (tellListeners(message)) return;
  const announcement = await announcementOf(message);
  const { dismissNotificationAsync, scheduleNotificationAsync } = await load();
  // What has the same name takes the place of what the library has shown by itself.
  const identifier = String(data.tag ?? messageId);
  if (!announcement) return dismissNotificationAsync(identifier);
  const { channelId, ...words } = announcement;
  await scheduleNotificationAsync({
    identifier,
    content: { ...words, data: { ...data, ...(sentAt && { [sentKey]: sentAt }) } },
    trigger: { channelId },
  });
}

/** What an iPhone hands on, with what is meant for the system apart. */
type IphoneMessage = { data: Record<string, unknown>; aps: { alert?: unknown } };

/** An iPhone shows by itself what is to be shown, and what it shows in front is heard of then. */
async function hearOnIphone({ data, aps }: IphoneMessage) {
  const isShown = !!aps.alert && appLifecycle.current() !== 'background';
  if (isShown && (await (await load()).getPermissionsAsync()).granted) return;
  tellListeners({ data });
}

const messageTask = 'push-data';

/**
 * In which the library shows some messages by itself while nobody looks, without their sender. Ours follow
 * at once, and they alone are heard.
 */
const libraryChannel = 'expo_notifications_fallback_notification_channel';

const pressesKey = 'push-presses';

/**
 * The press that started the application can be told twice: as an event, and as the last one. Android tells
 * of it once more when the application is opened again from the list of recent ones.
 */
function isNewPress({ request: { identifier }, date }: Notification): boolean {
  const press = `${identifier} ${date}`;
  const told = keyValueStore.getString(pressesKey)?.split('\n') ?? [];
  if (told.includes(press)) return false;
  keyValueStore.set(pressesKey, [press, ...told.slice(0, 19)].join('\n'));
  return true;
}

export const push: PushFacility = {
  isOfSystem: true,
  async makeChannels(channels, silentName) {
    const { AndroidImportance, setNotificationChannelAsync } = await load();
    await setNotificationChannelAsync(libraryChannel, {
      name: silentName,
      sound: null,
      importance: AndroidImportance.LOW,
      showBadge: false,
      enableVibrate: false,
    });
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
  async announceMessages(announcementOf) {
    wordsOf = announcementOf;
    // Both at once: only while the program loads does a missing native module end nothing but this.
    const [{ defineTask }, { registerTaskAsync }] = await Promise.all([
      import('expo-task-manager'),
      load(),
    ]);
    // It is told of every message and of some presses, and on an iPhone of the start.
    defineTask<FirebaseRemoteMessage | NotificationResponse | IphoneMessage>(
      messageTask,
      async ({ data: told }) => {
        if ('messageId' in told) await announce(told, announcementOf);
        else if ('aps' in told) await hearOnIphone(told);
      },
    );
    await registerTaskAsync(messageTask);
    isAnnouncing = os() === 'android';
  },
  onMessage(listener) {
    void load();
    return addListener(listener);
  },
  async shown() {
    const { getPresentedNotificationsAsync } = await load();
    return (await getPresentedNotificationsAsync()).map(messageWithTime);
  },
  onPress: (listener) =>
    listen((library) => {
      function tell({ notification }: NotificationResponse) {
        library.clearLastNotificationResponse();
        if (isNewPress(notification)) listener(messageWithTime(notification));
      }
      const subscription = library.addNotificationResponseReceivedListener(tell);
      const first = library.getLastNotificationResponse();
      if (first) tell(first);
      return subscription;
    }),
};
