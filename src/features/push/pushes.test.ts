import { waitFor } from '@testing-library/react-native';
import { tellUntold, withHandleSessionTimeOut } from '@/api';
import {
  appEvents,
  type AuthRoot,
  authSelectors,
  NavigationService,
  routeNameRef,
  store,
} from '@/core';
import { getNumberUnreadMessage } from '@/domain/notifications/notificationCases';
import { deliverPush, simulate, simulated } from '@/platform/simulation';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { popups, setUpStore } from '../../../tests/store';
import { hearPushes, noteArrivals } from './offers';

runSandbox();
hearPushes();
noteArrivals();
beforeAll(() => {
  setUpStore();
  tellUntold();
});

const press = (data: object, at?: number, sentAt?: number) =>
  simulate({ pressedNotification: { data, at, sentAt } as never });
const root = () => store.getState<AuthRoot>();

it('has the server say how far the member is verified, whatever a message says', async () => {
  setUpStore();
  await sandbox.signIn('ben@example.com');
  const answer = { result: [{ kycStatus: 'PENDING' }] };
  await sandbox.change({ operation: 'getStatus', times: 'every', answer });
  const status = () => authSelectors.getAccountInformation(root())?.status;
  press({ pushType: '26', dataKyc: 'APPROVED_VERIFIED' });
  expect(status()).not.toBe('APPROVED_VERIFIED');
  await waitFor(() => expect(status()).toBe('PENDING'));
});

it.each([
  ['APPROVED_VERIFIED', 'kycBenefitsScreen'],
  ['REJECTED', 'resubmitKycStep'],
  ['', undefined],
])('leads from an old refusal to what holds now: %p', async (kycStatus, route) => {
  setUpStore();
  await sandbox.signIn('ben@example.com');
  const change = kycStatus ? { answer: { result: [{ kycStatus }] } } : { status: 500 };
  await sandbox.change({ operation: 'getStatus', times: 'every', ...change });
  const opened = jest.spyOn(NavigationService, 'navigate').mockClear();
  press({ pushType: '26', dataKyc: 'REJECTED' });
  await waitFor(() => expect(opened.mock.calls.length + popups.shown.length).toBe(1));
  expect(opened.mock.calls[0]?.[0]).toBe(route);
});

it('ends no session for a sign-in elsewhere that came before it', async () => {
  setUpStore();
  const before = Date.now() - 1;
  await sandbox.signIn();
  press({ pushType: '35' }, before);
  expect(popups.shown).toEqual([]);
  press({ pushType: '35' });
  expect(popups.open?.message).toMatch(/another device/);
});

const hour = 3_600_000;

/** Opens this route, with no notification to be seen. */
function stand(name: string) {
  simulate({ notification: undefined });
  appEvents.emit('currentRouteName', { name });
  routeNameRef.current = name;
}

it('lets an old sign-in elsewhere end no newer session, also where it comes late', async () => {
  setUpStore();
  await sandbox.signIn();
  const data = { pushType: '35' };
  deliverPush({ data, sentAt: Date.now() - hour });
  press(data, Date.now() + 1, Date.now() - hour);
  expect(popups.shown).toEqual([]);
  expect(simulated.get().notification).toBeUndefined();
  // Clocks differ.
  deliverPush({ data, sentAt: Date.now() - hour / 12 });
  expect(popups.shown).toHaveLength(1);
  popups.hide();
});

it.each(['29', '33'])('opens a late payment by code (%s) only when it is pressed', async (type) => {
  setUpStore();
  await sandbox.signIn();
  stand('paymentQRCode');
  const opened = jest.spyOn(NavigationService, 'navigate').mockClear();
  const data = { pushType: type, moneySpent: '12.5' };
  deliverPush({ data, sentAt: Date.now() - hour });
  expect(opened).not.toHaveBeenCalled();
  expect(simulated.get().notification).toMatchObject({ data });
  press(data);
  expect(opened).toHaveBeenCalledTimes(1);
  simulate({ notification: undefined });
  deliverPush({ data, sentAt: Date.now() - 1 });
  expect(simulated.get().notification).toBeUndefined();
});

it('goes by the servers’ time where the phone’s clock is ahead, and when it is right again', async () => {
  setUpStore();
  const real = Date.now.bind(Date);
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => real() + hour / 3);
  for (const email of ['hector@example.com', 'ben@example.com']) {
    await sandbox.signIn(email);
    await getNumberUnreadMessage();
  }
  await sandbox.signIn();
  stand('HomeTab');
  stand('paymentQRCode');
  const data = { pushType: '29', moneySpent: '12.5' };
  const isDealtWith = (sentAt: number) => {
    simulate({ notification: undefined });
    deliverPush({ data, sentAt });
    return !simulated.get().notification;
  };
  expect([real() - hour, real()].map(isDealtWith)).toEqual([false, true]);
  clock.mockRestore();
  const opened = jest.spyOn(NavigationService, 'navigate').mockClear();
  press(data, Date.now());
  expect(opened).toHaveBeenCalledTimes(1);
});

it('knows a former member’s message by the phone’s own clock where a press has started the program', async () => {
  const real = Date.now.bind(Date);
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => real() + hour / 3);
  setUpStore();
  for (const email of ['hector@example.com', 'ben@example.com']) {
    await sandbox.signIn(email);
    await getNumberUnreadMessage();
  }
  await sandbox.signIn();
  jest.isolateModules(() => {
    const { isOfFormerMember } = jest.requireActual<typeof import('./arrival')>('./arrival');
    const isFormer = (at: number) => isOfFormerMember({ data: {}, at });
    expect([Date.now() - hour / 6, Date.now()].map(isFormer)).toEqual([true, false]);
  });
  clock.mockRestore();
});

it('tells a member later of a payment that came while the session was ending', async () => {
  setUpStore();
  await sandbox.signIn();
  stand('paymentQRCode');
  deliverPush({ data: { pushType: '35' } });
  deliverPush({ data: { pushType: '29', moneySpent: '12.5' } });
  popups.press('OK');
  await waitFor(() => expect(authSelectors.isLoggedIn(root())).toBe(false));
  await sandbox.signIn('ben@example.com');
  expect(popups.open).toBeUndefined();
  await withHandleSessionTimeOut();
  await sandbox.signIn();
  expect(popups.open?.message).toMatch(/^Your payment of .+ went through/);
});

it.each([
  ['40', undefined, '1.50'],
  ['40', '', ''],
  ['45', '', '1.50'],
])('says of a withdrawal by push %p with the fee %p that it took %p', async (...row) => {
  const [pushType, amountFee, feeValue] = row;
  setUpStore();
  await sandbox.signIn();
  const opened = jest.spyOn(NavigationService, 'navigate');
  press({ pushType, amountFee, totalFee: '1.50', amount: '30' });
  expect(opened).toHaveBeenCalledWith(
    'paymentStatusNewScreen',
    expect.objectContaining({ feeValue }),
  );
});

it('shows what was paid with a gift card’s share in it', async () => {
  setUpStore();
  await sandbox.signIn();
  const opened = jest.spyOn(NavigationService, 'navigate');
  press({ pushType: '33', moneySpent: '12.5', business_name: 'Harbour Coffee' });
  expect(opened).toHaveBeenCalledWith(
    'paymentStatusNewScreen',
    expect.objectContaining({
      amountValue: '12.5',
      storeInfo: expect.objectContaining({ name: 'Harbour Coffee' }),
    }),
  );
});

it('says nothing of a refused refund to whoever waits for it at the till', () => {
  const shownOn = (route: string) => {
    simulate({ notification: undefined });
    routeNameRef.current = route;
    deliverPush({ data: { pushType: '47' } });
    return !!simulated.get().notification;
  };
  expect([shownOn('refundWidget'), shownOn('HomeTab')]).toEqual([false, true]);
});
