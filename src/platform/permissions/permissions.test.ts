import { permissions } from '@/platform/permissions';
import { forgetSimulation, simulate } from '../simulation';

afterEach(forgetSimulation);

it.each([
  [{ camera: 'none' }, 'unavailable'],
  [{ camera: {} }, 'granted'],
  [{ camera: {}, permissions: { camera: 'blocked' } }, 'blocked'],
] as const)('tells with %j that the camera is %s', async (device, status) => {
  simulate(device);
  expect(await permissions.check('camera')).toBe(status);
  expect(await permissions.request('camera')).toBe(status);
});
