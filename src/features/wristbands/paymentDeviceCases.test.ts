import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import {
  getAllLinkedDevices,
  getPaymentDeviceDetail,
  unlinkPaymentDevice,
  updatePaymentDeivce,
} from './paymentDeviceCases';

runSandbox();

const rawCode = 'B4-117';
const device = { deviceId: 7, name: 'Ring', linkedDate: '2026-03-14T15:30:00Z' };
const paused = { status: 'INACTIVE', threshold: { daily: 50 } } as const;

test.each([
  [
    'getPaymentDevice',
    () => getAllLinkedDevices({ pageIndex: 1, pageSize: 20 }),
    { pageIndex: 1, pageSize: 20 },
    { content: [device] },
    [device],
  ],
  [
    'getPaymentDeviceDetail',
    () => getPaymentDeviceDetail({ rawCode }),
    { rawCode },
    { ownerName: 'Ann Rolle' },
    { ownerName: 'Ann Rolle' },
  ],
  [
    'updatePaymentDeviceDetail',
    () => updatePaymentDeivce({ rawCode, updatePaymentDeviceInfo: paused }),
    { rawCode, updatePaymentDeviceInfo: paused },
    { status: 'INACTIVE' },
    { status: 'INACTIVE' },
  ],
  [
    'unlinkPaymentDeviceDetail',
    () => unlinkPaymentDevice({ rawCode }),
    { rawCode },
    { ownerName: 'Ann Rolle' },
    { ownerName: 'Ann Rolle' },
  ],
])('%s takes a device by its code', async (operation, ask, input, result, expected) => {
  setUpStore();
  await sandbox.signIn();
  await sandbox.change({ operation, answer: { result } });
  expect(await ask()).toMatchObject({ kind: 'accepted', result: expected });
  expect(await sandbox.requests(operation)).toMatchObject([{ variables: { input } }]);
});
