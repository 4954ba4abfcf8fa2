import type { CrashReport } from './types';

const mockRecord = jest.fn(async (_error: object) => undefined);
jest.mock('react-native', () => ({
  TurboModuleRegistry: { get: () => ({ recordErrorPromise: mockRecord }) },
}));

it.each([
  [
    'at pay (address at index.android.bundle:1:2345)',
    { fn: 'pay', file: 'index.android.bundle:1:2345' },
  ],
  ['    at main.jsbundle:1:77', { fn: '?', file: 'main.jsbundle:1:77' }],
  ['pay@main.jsbundle:1:77', { fn: 'pay', file: 'main.jsbundle:1:77' }],
])('tells Firebase of "%s"', async (stack, frame) => {
  const { service } = require('./service') as typeof import('./service');
  const report: CrashReport = {
    name: 'Refused',
    code: 'x1',
    stack,
    time: 0,
    isFatal: false,
    attributes: {},
  };
  await service?.send(report);
  expect(mockRecord).toHaveBeenLastCalledWith(
    expect.objectContaining({ message: 'Refused: x1', frames: [expect.objectContaining(frame)] }),
  );
});
