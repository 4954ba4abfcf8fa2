import { findPoint } from '@/domain/points/pointCases';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, popups, setUpStore } from '../../../tests/store';
import { discountsAnew } from './discountsAnew';

runSandbox();

it('learns what a payment can spend, though the points on the screens are asked for meanwhile', async () => {
  setUpStore();
  await sandbox.signIn();
  const points = await sandbox.hold({ operation: 'getAllPointUser1' });
  const now = discountsAnew({ points: 2_000 }, { merchantId: 2001 });
  await points.asked();
  void findPoint();
  await points.comes();
  expect(await now).toMatchObject({ kind: 'accepted', result: { points: 1_500 } });
});

it('waits for the connection with points, too: a press on Pay is never left without a word', async () => {
  setUpStore();
  await sandbox.signIn();
  connect(false);
  const now = discountsAnew({ points: 500 }, { merchantId: 2001 });
  expect(popups.open?.title).toBe('Internet connection lost');
  connect(true);
  expect(await now).toMatchObject({ result: { points: 500, pointRate: 0.01 } });
});
