import { Platform } from 'react-native';
import { heldBy } from './heldBy';
import type { WayUp } from './types';
import { orientation } from '.';

type Reading = { x: number; y: number; z: number };

const mockListeners = new Set<(reading: Reading) => void>();
jest.mock('expo-sensors', () => ({
  Accelerometer: {
    setUpdateInterval: () => undefined,
    addListener(listener: (reading: Reading) => void) {
      mockListeners.add(listener);
      return { remove: () => mockListeners.delete(listener) };
    },
  },
}));

const libraryIsThere = () => import('expo-sensors').then(() => undefined);

it.each<[what: string, x: number, y: number, last: WayUp, held: WayUp]>([
  ['upright', 0, 1, 'LANDSCAPE-LEFT', 'PORTRAIT'],
  ['on its head', 0.1, -0.9, 'PORTRAIT', 'PORTRAIT-UPSIDEDOWN'],
  ['with its top to the left', 1, 0, 'PORTRAIT', 'LANDSCAPE-RIGHT'],
  ['with its top to the right', -0.8, 0.2, 'PORTRAIT', 'LANDSCAPE-LEFT'],
  ['leant back, as it is read', 0.1, 0.5, 'LANDSCAPE-LEFT', 'PORTRAIT'],
  ['halfway, coming from upright', 0.72, 0.69, 'PORTRAIT', 'PORTRAIT'],
  ['halfway, coming from its side', 0.69, 0.72, 'LANDSCAPE-RIGHT', 'LANDSCAPE-RIGHT'],
  ['flat on a table', 0.02, -0.05, 'LANDSCAPE-LEFT', 'LANDSCAPE-LEFT'],
])('knows a phone that is held %s', (_, x, y, last, held) =>
  expect(heldBy({ x, y }, last)).toBe(held),
);

// At rest and upright, an iPhone's sensor says -1 where Android's says 1.
it.each([
  ['ios', -1],
  ['android', 1],
] as const)('has the sensor of %s run only while somebody listens', async (os, up) => {
  jest.replaceProperty(Platform, 'OS', os);
  const heard: WayUp[] = [];
  const lie = (x: number, y: number) =>
    mockListeners.forEach((listener) => listener({ x: x * up, y: y * up, z: 0 }));
  orientation.watchPhone((held) => heard.push(held))();
  await libraryIsThere();
  expect(mockListeners.size).toBe(0);

  const stop = orientation.watchPhone((held) => heard.push(held));
  await libraryIsThere();
  lie(0, 1);
  lie(1, 0);
  lie(0.9, 0.1);
  lie(0, 1);
  expect(heard).toEqual(['LANDSCAPE-RIGHT', 'PORTRAIT']);
  stop();
  expect(mockListeners.size).toBe(0);
});
