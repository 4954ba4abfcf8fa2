import { push } from './index';

const mockLibrary = {
  handler: undefined as
    undefined | { handleNotification(told: object): Promise<{ shouldShowBanner: boolean }> },
  pressed: undefined as undefined | ((response: object) => void),
  last: null as object | null,
};
jest.mock('expo-notifications', () => ({
  setNotificationHandler: (handler: never) => (mockLibrary.handler = handler),
  addNotificationResponseReceivedListener(listener: never) {
    mockLibrary.pressed = listener;
    return { remove: () => (mockLibrary.pressed = undefined) };
  },
  getLastNotificationResponse: () => mockLibrary.last,
  clearLastNotificationResponse: () => (mockLibrary.last = null),
}));

const sent = { pushType: '29', moneySpent: '12.50' };
const told = (trigger: object, data: object | null = null) => ({
  date: 1,
  request: { identifier: 'one', trigger, content: { title: 'Paid', body: null, data } },
});
const settled = () => new Promise((resolve) => setImmediate(resolve));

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
