import { keyValueStore } from '@/platform/key-value';
import { forgetSimulation, simulate, simulated } from '@/platform/simulation';
import { popups, setUpStore } from '../../../tests/store';
import { appEvents } from '../events/emitter';
import { LocationService } from './LocationService';
import { promiseTimeoutResolveNull } from './promiseTimeoutResolveNull';
import { firstCheckAndRequestPermission, isLocationEnabled } from './useLocation';

beforeEach(() => {
  setUpStore();
  forgetSimulation();
  keyValueStore.getAllKeys().forEach(keyValueStore.delete);
});
afterEach(() => void jest.useRealTimers());

const askAnd = (answer: 'granted' | 'limited' | 'blocked') =>
  simulate({
    permissions: { location: 'denied', locationCoarse: 'denied', locationAlways: 'denied' },
    permissionAnswers: { location: answer },
  });

it.each([
  ['granted', true],
  ['limited', true],
  ['blocked', false],
] as const)('asks nobody again who has refused: %s', async (answer, isAllowed) => {
  askAnd(answer);
  expect(await LocationService.getCurrentPermission()).toBe('denied');
  expect(await firstCheckAndRequestPermission()).toBe(isAllowed);
  expect(await isLocationEnabled()).toBe(isAllowed);

  // "Only this time" is over at the next start.
  askAnd('blocked');
  expect(await LocationService.getCurrentPermission()).toBe(isAllowed ? 'denied' : 'notDetermined');
  expect(await firstCheckAndRequestPermission()).toBe(false);
  expect(simulated.get().permissions?.location).toBe(isAllowed ? 'blocked' : 'denied');
  askAnd('granted');
  expect(await firstCheckAndRequestPermission()).toBe(false);
});

it('asks nothing for a request that names nothing for this phone', async () => {
  askAnd('granted');
  expect(await LocationService.requestPermission()).toBe(false);
  expect(await LocationService.requestPermission({ ios: 'whenInUse' })).toBe(false);
  expect(LocationService.hasFirstCheckedPermission()).toBe(false);
});

const whenInUse = { ios: 'whenInUse', android: { detail: 'coarse' } } as const;
const always = { ios: 'always', android: { detail: 'fine' } } as const;
it.each([
  ['ios', { locationAlways: 'granted' }, 'authorizedAlways', true, true],
  ['ios', { location: 'granted' }, 'authorizedWhenInUse', true, false],
  ['android', { location: 'granted' }, 'authorizedFine', true, true],
  ['android', { locationCoarse: 'granted' }, 'authorizedCoarse', true, false],
] as const)('on %s, %j is %s', async (os, permissions, status, less, more) => {
  const denied = {
    location: 'denied',
    locationCoarse: 'denied',
    locationAlways: 'denied',
  } as const;
  simulate({ os, permissions: { ...denied, ...permissions } });
  expect(await LocationService.getCurrentPermission()).toBe(status);
  expect(await LocationService.checkPermission(whenInUse)).toMatchObject({ isGranted: less });
  expect(await LocationService.checkPermission(always)).toEqual({
    isGranted: more,
    canRequestPermission: false,
  });
});

it('tells of the permission when the member comes back from the settings', async () => {
  const updates: unknown[] = [];
  const subscription = LocationService.subscribeToPermissionUpdates((update) =>
    updates.push(update),
  );
  await LocationService.appStateUpdates('background');
  await LocationService.appStateUpdates('active');
  expect(updates).toEqual([]);

  askAnd('granted');
  await firstCheckAndRequestPermission();
  for (const state of ['background', 'active', 'active'] as const)
    await LocationService.appStateUpdates(state);
  await LocationService.broadcastPermissionUpdates();
  expect(updates).toEqual([{ permission: 'authorizedFine' }, 'authorizedFine']);
  subscription.remove();
  appEvents.emit('permission.authorizationStatusDidChange');
  expect(updates).toHaveLength(2);
});

it('says so when the settings can’t be opened', async () => {
  LocationService.showPopupIfPermissionIsBlocked();
  expect(popups.open).toMatchObject({ message: expect.stringContaining('Ondalo') });
  askAnd('blocked');
  popups.press('Open Settings');
  await new Promise(process.nextTick);
  expect(popups.open).toMatchObject({ message: 'Unable to open settings', mode: 'alert' });
});

it('waits for the next position, and not for ever', async () => {
  jest.useFakeTimers();
  simulate({ position: { latitude: 25, longitude: -77 } });
  const next = LocationService.getLatestLocation();
  await jest.advanceTimersByTimeAsync(1);
  expect((await next)?.coords).toEqual({ latitude: 25, longitude: -77 });

  const never = new Promise<string>(() => undefined);
  const waiting = promiseTimeoutResolveNull(100, never);
  await jest.advanceTimersByTimeAsync(100);
  expect(await waiting).toBeNull();
  await expect(promiseTimeoutResolveNull(100, Promise.reject(new Error('off')))).rejects.toThrow();
});
