import { logoutAction, store } from '@/core';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { leaveGroups } from './groupCases';

runSandbox();

it('changes the groups of nobody who has signed in meanwhile', async () => {
  const ben = 8003;
  setUpStore();
  await sandbox.signIn();
  await sandbox.changeMember({
    email: 'ann@example.com',
    groups: { Friends: [ben], Mondays: [ben] },
  });
  const operation = 'addConnectionToGroup';
  const first = await sandbox.hold({ operation });
  const left = leaveGroups({ fkPlim: ben });
  await first.asked();
  store.dispatch(logoutAction());
  await sandbox.signIn('hector@example.com');
  await first.comes();
  await left;
  expect(await sandbox.requests(operation)).toHaveLength(1);
});
