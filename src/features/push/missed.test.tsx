import { act, screen, waitFor } from '@testing-library/react-native';
import { tellUntold, withHandleSessionTimeOut } from '@/api';
import { DestinationBackup, navigationRootRef, NavigationService } from '@/core';
import { pinIsAsked } from '@/common-ui';
import { deliverPush, simulate } from '@/platform/simulation';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { hearPushes } from './offers';

runSandbox();
beforeAll(() => {
  setUpStore();
  hearPushes();
  tellUntold();
});

const data = { pushType: '29', moneySpent: '12.5', senderName: 'Harbour Coffee' };
const result = 'paymentStatusNewScreen';
const paid = /^Your payment of .+ went through/;

const now = Date.now.bind(Date);
let passed = 0;

/** A minute after whatever came before. */
async function goes(appState: 'background' | 'active') {
  passed += 60_000;
  await act(async () => simulate({ appState }));
  passed += 60_000;
}
type Way = { isHandedOn?: boolean; isShown?: boolean };
function isPaid({ isHandedOn = true, isShown = false }: Way = {}) {
  if (isHandedOn) deliverPush({ data });
  simulate({ notification: isShown ? { data, at: Date.now() } : undefined });
}
const press = (pressed: Record<string, unknown>) =>
  act(async () => simulate({ pressedNotification: { data: pressed, at: Date.now() } }));

/** Every open route of the main stack. */
const routes = () =>
  navigationRootRef.current?.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name) ?? [];

beforeEach(async () => {
  localStorage.clear();
  jest.spyOn(Date, 'now').mockImplementation(() => now() + passed);
  setUpStore();
  await sandbox.signIn();
  await renderScreen('paymentQRCode', {});
  await goes('background');
});
afterEach(() => simulate({ appState: undefined, notification: undefined }));

it.each<[string, Way]>([
  ['handed on', {}],
  ['shown', { isHandedOn: false, isShown: true }],
  ['handed on and shown', { isShown: true }],
])(
  'shows once what a cashier has taken while the phone was dark, where it was %s',
  async (...row) => {
    isPaid(row[1]);
    expect(openRoute()).toBe('paymentQRCode');
    await goes('active');
    expect(openRoute()).toBe(result);
    await act(async () => NavigationService.replace('paymentQRCode', {}));
    await goes('background');
    await goes('active');
    expect(openRoute()).toBe('paymentQRCode');
  },
);

it.each(['before', 'after'])(
  'opens one result where it is pressed %s the return',
  async (order) => {
    isPaid();
    if (order === 'before') await press(data);
    await goes('active');
    if (order === 'after') await press(data);
    expect(routes().filter((name) => name === result)).toHaveLength(1);
  },
);

it('opens one result where it is pressed while a PIN keeps it waiting', async () => {
  isPaid();
  pinIsAsked.set(true);
  await goes('active');
  await press(data);
  expect(openRoute()).toBe('paymentQRCode');
  const opened = jest.spyOn(NavigationService, 'navigate');
  await act(async () => pinIsAsked.set(false));
  await waitFor(() => expect(openRoute()).toBe(result));
  expect(opened).toHaveBeenCalledTimes(1);
});

it('tells of it where another message has led away from the code', async () => {
  isPaid();
  await press({ pushType: '28' });
  await goes('active');
  expect(openRoute()).toBe('notificationListScreen');
  await screen.findByText(paid);
});

it('tells its member alone of it where the session has run out meanwhile', async () => {
  isPaid();
  const end = withHandleSessionTimeOut();
  await goes('active');
  await act(() => end);
  expect(routes()).not.toContain(result);
  await act(() => sandbox.signIn('ben@example.com'));
  expect(screen.queryByText(paid)).toBeNull();
  await act(() => withHandleSessionTimeOut());
  await act(() => sandbox.signIn());
  await screen.findByText(paid);
});

it.each(['before', 'after'])(
  'tells once of what is pressed %s the sign-in, when its note has outlived the session',
  async (order) => {
    isPaid();
    const end = withHandleSessionTimeOut();
    await goes('active');
    await act(() => end);
    if (order === 'before') await press(data);
    expect(DestinationBackup.getBackup().screenName).toBeUndefined();
    await act(() => sandbox.signIn());
    await screen.findByText(paid);
    if (order === 'after') await press(data);
    expect(routes()).not.toContain(result);
  },
);

it('tells of both who has paid the same twice', async () => {
  isPaid();
  isPaid();
  await goes('active');
  expect(openRoute()).toBe(result);
  await screen.findByText(paid);
});
