import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { checkWalletPin } from './offers';

runSandbox();

it('tells a right PIN from a wrong one, and both from a check that failed', async () => {
  setUpStore();
  await sandbox.signIn();
  const check = (pin: string) => checkWalletPin({ pin });
  expect(await check('1234')).toEqual({ kind: 'accepted', result: true });
  expect(await check('0000')).toEqual({ kind: 'accepted', result: false });
  await sandbox.change({ operation: 'validateWalletPin28', answer: { result: null } });
  expect(await check('1234')).toEqual({ kind: 'accepted', result: false });
  await sandbox.change({ operation: 'validateWalletPin28', answer: { statusCode: 'locked' } });
  expect(await check('1234')).toMatchObject({ kind: 'refused' });
});
