import { push } from './index';

const mockLibrary = {
  handler: undefined as
    undefined | { handleNotification(told: object): Promise<{ shouldShowBanner: boolean }> },
  pressed: undefined as undefined | ((response: object) => void),
  last: null as object | null,
  scheduled: [] as { identifier: string; content: object }[],
};
jest.mock('expo-notifications', () => ({
  setNotificationHandler: (handler: never) => (mockLibrary.handler = handler),
  addNotificationResponseReceivedListener(listener: never) {
    mockLibrary.pressed = listener;
    return { remove: () => (mockLibrary.pressed = undefined) };
  },
  getLastNotificationResponse: () => mockLibrary.last,
  clearLastNotificationResponse: () => (mockLibrary.last = null),
  scheduleNotificationAsync: async (request: never) => void mockLibrary.scheduled.push(request),
}));

const sent = { pushType: '29', moneySpent: '12.50' };
const told = (trigger: object, data: object | null = null) => ({
  date: 1,
  request: { identifier: 'one', trigger, content: { title: 'Paid', body: null, data } },
});
const announcementOf = () => ({ title: 'Ann', body: 'Are you home?', channelId: 'usual' });
const settled = () => new Promise((resolve) => setImmediate(resolve));

it.each([
  ['an iPhone', told({ type: 'push', payload: sent })],
  ['Android', told({ type: 'push', remoteMessage: { data: sent } }, { other: 1 })],
  ['Android, where the system has shown it', told({ type: 'push', channelId: null }, sent)],
])('has what the servers sent along on %s', async (_system, notification) => {
  const listener = jest.fn(() => true);
  const stop = push.onMessage(listener, announcementOf);
  await settled();
  const shown = async () =>
    (await mockLibrary.handler!.handleNotification(notification)).shouldShowBanner;
  expect(await shown()).toBe(false);
  expect(listener).toHaveBeenCalledWith({ title: 'Paid', body: undefined, data: sent });
  stop();
  expect(await shown()).toBe(true);
});

it('finds words for a message that reaches Android as data alone, and tells of it once', async () => {
  const data = { author: 'Ann', twi_body: 'Are you home?' };
  const listener = jest.fn(() => false);
  const stop = push.onMessage(listener, announcementOf);
  await settled();
  const shows = async (request: object) =>
    (await mockLibrary.handler!.handleNotification({ date: 1, request })).shouldShowBanner;
  const trigger = { type: 'push', remoteMessage: { data, notification: null } };
  const content = { title: null, body: null, data: null };
  expect(await shows({ identifier: 'one', trigger, content })).toBe(false);
  const [own] = mockLibrary.scheduled;
  expect(own).toMatchObject({ content: { title: 'Ann', body: 'Are you home?', data } });
  expect(await shows({ ...own, trigger: null })).toBe(true);
  expect(listener).toHaveBeenCalledTimes(1);
  stop();
});

it('tells once of the press that started the application', async () => {
  const press = { notification: told({ type: 'push', payload: sent }) };
  mockLibrary.last = press;
  const listener = jest.fn();
  const stop = push.onPress(listener);
  await settled();
  mockLibrary.pressed?.(press);
  expect(listener).toHaveBeenCalledTimes(1);

  stop();
  await settled();
  push.onPress(listener);
  await settled();
  expect(listener).toHaveBeenCalledTimes(1);
});
