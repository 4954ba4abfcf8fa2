import { logoutAction, store } from '@/core';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { changePeople, deleteGroup, getMyConnections, leaveGroups } from './groupCases';

runSandbox();

const email = 'ann@example.com';
const [ben, cleo, hector] = [8003, 8004, 8005];

it('changes the groups of nobody who has signed in meanwhile', async () => {
  setUpStore();
  await sandbox.signIn();
  await sandbox.changeMember({
    email,
    groups: { Friends: [ben], Mondays: [ben] },
  });
  const operation = 'addConnectionToGroup';
  const first = await sandbox.hold({ operation });
  const left = leaveGroups({ fkPlim: ben });
  await first.asked();
  const waiting = changePeople({ group: { tagsId: 1 }, removed: [ben] });
  store.dispatch(logoutAction());
  await sandbox.signIn('hector@example.com');
  await first.comes();
  await left;
  expect(await waiting).toMatchObject({ kind: 'notSent' });
  expect(await sandbox.requests(operation)).toHaveLength(1);
});

it('leaves in a group whom another phone has put there, also when two changes meet', async () => {
  setUpStore();
  await sandbox.signIn();
  await sandbox.changeMember({ email, groups: { Friends: [ben] } });
  const known = await getMyConnections({});
  const group = known.kind === 'accepted' ? known.result.items[0]! : {};
  await sandbox.changeMember({ email, groups: { Friends: [ben, cleo] } });
  await Promise.all([
    changePeople({ group, added: [hector] }),
    changePeople({ group, removed: [ben] }),
  ]);
  const sent = await sandbox.requests('addConnectionToGroup');
  const whole = `${ben},${cleo},${hector}`;
  expect(sent.map(({ variables }) => variables)).toMatchObject([
    { input: { listfkPlimOld: `${ben},${cleo}`, listfkPlimNews: whole } },
    { input: { listfkPlimOld: whole, listfkPlimNews: `${cleo},${hector}` } },
  ]);
});

it('takes a group for deleted that is gone, and for kept that is still there', async () => {
  setUpStore();
  await sandbox.signIn();
  await sandbox.changeMember({ email, groups: { Friends: [ben] } });
  const known = await getMyConnections({});
  const group = known.kind === 'accepted' ? known.result.items[0]! : {};
  const operation = 'deleteConnectionGroup';
  await sandbox.change({ operation, drop: 'before' });
  expect(await deleteGroup(group)).toMatchObject({ kind: 'unknown' });
  await sandbox.change({ operation, drop: 'after' });
  expect(await deleteGroup(group)).toMatchObject({ kind: 'accepted' });
});
