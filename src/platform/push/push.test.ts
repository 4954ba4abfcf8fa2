import { simulate } from '@/platform/simulation';
import { push } from './index';

const mockLibrary = {
  handler: undefined as
    | undefined
    | {
        handleNotification(told: object): Promise<{ shouldShowBanner: boolean }>;
        handleSuccess(identifier: string): Promise<void>;
        handleError(identifier: string): void;
      },
  pressed: undefined as undefined | ((response: object) => void),
  isAllowed: true,
  last: null as object | null,
  task: undefined as undefined | ((body: { data: object }) => Promise<void>),
  scheduled: [] as { identifier: string; content: object }[],
  dismissed: [] as string[],
  channels: {} as Record<string, object>,
};
jest.mock('expo-task-manager', () => ({
  defineTask: (_name: string, task: never) => (mockLibrary.task = task),
}));
jest.mock('expo-notifications', () => ({
  setNotificationHandler: (handler: never) => (mockLibrary.handler = handler),
  addNotificationResponseReceivedListener(listener: never) {
    mockLibrary.pressed = listener;
    return { remove: () => (mockLibrary.pressed = undefined) };
  },
  getPermissionsAsync: async () => ({ granted: mockLibrary.isAllowed }),
  getLastNotificationResponse: () => mockLibrary.last,
  clearLastNotificationResponse: () => (mockLibrary.last = null),
  registerTaskAsync: async () => null,
  AndroidImportance: {},
  setNotificationChannelAsync: async (id: string, channel: object) =>
    void (mockLibrary.channels[id] = channel),
  scheduleNotificationAsync: async (request: never) => void mockLibrary.scheduled.push(request),
  dismissNotificationAsync: async (name: never) => void mockLibrary.dismissed.push(name),
}));

const sent = { pushType: '29', moneySpent: '12.50' };
const told = (trigger: object, data: object | null = null) => ({
  date: 1,
  request: { identifier: 'one', trigger, content: { title: 'Paid', body: null, data } },
});
const settled = () => new Promise((resolve) => setImmediate(resolve));

it('is asked about what arrives before anybody listens', async () => {
  const stop = push.onPress(() => undefined);
  await settled();
  expect(mockLibrary.handler).toBeDefined();
  stop();
});

it.each([
  ['an iPhone', told({ type: 'push', payload: sent })],
  ['Android', told({ type: 'push', remoteMessage: { data: sent } }, { other: 1 })],
  ['Android, where the system has shown it', told({ type: 'push', channelId: null }, sent)],
])('has what the servers sent along on %s', async (_system, notification) => {
  const listener = jest.fn(() => true);
  const stop = push.onMessage(listener);
  await settled();
  const shown = async () =>
    (await mockLibrary.handler!.handleNotification(notification)).shouldShowBanner;
  expect(await shown()).toBe(false);
  expect(listener).toHaveBeenCalledWith({ title: 'Paid', body: undefined, data: sent });
  stop();
  expect(await shown()).toBe(true);
});

describe('on Android, where the library tells a task of every message', () => {
  const data = { author: 'Ann', twi_body: 'Are you home?' };
  const dataAlone = { messageId: 'm1', data, notification: null };
  const words = { title: 'Ann', body: 'Are you home?' };
  const announcementOf = jest.fn(
    async (_message: object) => ({ ...words, channelId: 'usual' }) as never,
  );
  const arrives = async (message: object) => {
    mockLibrary.scheduled = [];
    await push.announceMessages(announcementOf);
    await mockLibrary.task!({ data: message });
    return mockLibrary.scheduled;
  };

  it.each([
    ['data alone', 1, dataAlone],
    ['a press', 0, { actionIdentifier: 'reply', notification: {} }],
  ])('%s is announced %i times', async (_what, times, message) => {
    expect(await arrives(message)).toHaveLength(times);
  });

  it('a message with words of its own is announced in them, and shown once', async () => {
    const listener = jest.fn(() => false);
    const stop = push.onMessage(listener);
    await arrives({ ...dataAlone, notification: { title: 'Paid', body: null } });
    const message = { title: 'Paid', body: undefined, data };
    expect(announcementOf).toHaveBeenLastCalledWith(message);
    const remote = told({ type: 'push', remoteMessage: { data } });
    const shown = await mockLibrary.handler!.handleNotification(remote);
    expect(shown.shouldShowBanner).toBe(false);
    expect(listener.mock.calls).toEqual([[message]]);
    stop();
  });

  it('only the announcement is heard, not what the library shows before it', async () => {
    await push.makeChannels([{ id: 'usual', name: 'Wallet' }], 'Wallet (silent)');
    expect(mockLibrary.channels).toMatchObject({
      expo_notifications_fallback_notification_channel: { sound: null, enableVibrate: false },
      usual: { sound: 'default', enableVibrate: true },
    });
  });

  it('the announcement is shown in front without being heard as a message, and holds the data', async () => {
    const listener = jest.fn(() => false);
    const stop = push.onMessage(listener);
    const [own] = await arrives(dataAlone);
    expect(own).toEqual({
      identifier: 'm1',
      content: { ...words, data },
      trigger: { channelId: 'usual' },
    });
    const request = { ...own, trigger: { type: 'channel', channelId: 'usual' } };
    const shown = await mockLibrary.handler!.handleNotification({ date: 1, request });
    expect(shown.shouldShowBanner).toBe(true);
    expect(listener).toHaveBeenCalledTimes(1);
    stop();
  });

  it('what a listener has dealt with is not announced, and what nobody is to see goes', async () => {
    const stop = push.onMessage(() => true);
    expect(await arrives(dataAlone)).toEqual([]);
    stop();
    announcementOf.mockResolvedValueOnce(undefined as never);
    expect(await arrives(dataAlone)).toEqual([]);
    expect(mockLibrary.dismissed).toEqual(['m1']);
  });
});

it.each([
  ['for the application alone', 1, {}, true],
  ['that it shows, and tells of as it does', 0, { alert: 'Paid' }, true],
  ['that it may not show', 1, { alert: 'Paid' }, false],
])('an iPhone hands on a message %s %i times', async (_what, times, aps, isAllowed) => {
  Object.assign(mockLibrary, { isAllowed, scheduled: [] });
  const listener = jest.fn(() => false);
  const stop = push.onMessage(listener);
  await push.announceMessages(async () => ({ title: '', body: '', channelId: '' }));
  await mockLibrary.task!({ data: { data: sent, aps, notification: null } });
  expect(listener.mock.calls).toEqual(Array(times).fill([{ data: sent }]));
  expect(mockLibrary.scheduled).toEqual([]);
  stop();
});

it('an iPhone in use shows what arrives as it was sent, unless other words fit better', async () => {
  simulate({ os: 'ios' });
  const stop = push.onMessage(() => false);
  const arrives = async (title: string, isInTime = true) => {
    mockLibrary.scheduled = [];
    await push.announceMessages(async () => ({ title, body: '', channelId: 'usual' }));
    const shown = await mockLibrary.handler!.handleNotification(
      told({ type: 'push', payload: sent }),
    );
    if (!isInTime) mockLibrary.handler!.handleError('one');
    else await mockLibrary.handler!.handleSuccess('one');
    return [shown.shouldShowBanner, ...mockLibrary.scheduled.map(({ content }) => content)];
  };
  expect(await arrives('Paid')).toEqual([true]);
  expect(await arrives('Ben')).toEqual([
    false,
    { title: 'Ben', body: '', data: sent, sound: true },
  ]);
  // The system has shown it already.
  expect(await arrives('Ben', false)).toEqual([false]);
  simulate({ os: undefined });
  stop();
});

it('tells once of the press that started the application, also after a later start', async () => {
  const press = { notification: told({ type: 'push', payload: sent }) };
  mockLibrary.last = press;
  const listener = jest.fn();
  const stop = push.onPress(listener);
  await settled();
  mockLibrary.pressed?.(press);
  expect(listener).toHaveBeenCalledTimes(1);

  stop();
  await settled();
  mockLibrary.last = press;
  push.onPress(listener);
  await settled();
  expect(listener).toHaveBeenCalledTimes(1);
});
