import { logoutAction, setProfileAction, store } from '@/core';
import { push, type PushFacility } from '@/platform/push';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { announceData, noteArrivals } from './offers';

runSandbox();
noteArrivals();

it('tells of a message until the member signs out, also when the session has run out', async () => {
  let announcementOf!: Parameters<PushFacility['announceData']>[0];
  jest.spyOn(push, 'announceData').mockImplementation(async (given) => {
    announcementOf = given;
  });
  await announceData();
  const announced = () => announcementOf({ data: { author: 'Ann', twi_body: 'Are you home?' } });
  setUpStore();

  await sandbox.signIn();
  expect(await announced()).toMatchObject({ title: 'Ann', body: 'Are you home?' });
  store.dispatch(setProfileAction({ loginInformation: { expireTime: 1 } }));
  store.dispatch(logoutAction());
  expect(await announced()).toBeDefined();

  await sandbox.signIn();
  store.dispatch(logoutAction());
  expect(await announced()).toBeUndefined();
  await sandbox.signIn();
  expect(await announced()).toBeDefined();
});
