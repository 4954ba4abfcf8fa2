import { signOut, withHandleSessionTimeOut } from '@/api';
import { deregisterAction, store } from '@/core';
import { keyValueStore } from '@/platform/key-value';
import { push, type PushFacility } from '@/platform/push';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { isOfFormerMember } from './arrival';
import { announceMessages, noteArrivals } from './offers';

runSandbox();
noteArrivals();

it('tells of a message until the member signs out, also when the session has ended by itself', async () => {
  let announcementOf!: Parameters<PushFacility['announceMessages']>[0];
  jest.spyOn(push, 'announceMessages').mockImplementation(async (given) => {
    announcementOf = given;
  });
  await announceMessages();
  const data = { twi_message_type: 'new', author: 'Ann', twi_body: 'Are you home?' };
  const announced = () => announcementOf({ data });
  setUpStore();

  await sandbox.signIn();
  expect(await announced()).toMatchObject({ title: 'Ann', body: 'Are you home?' });
  await withHandleSessionTimeOut();
  expect(await announced()).toBeDefined();

  await sandbox.signIn();
  await signOut(async () => undefined);
  expect(await announced()).toBeUndefined();
  await sandbox.signIn();
  expect(await announced()).toBeDefined();
});

it('keeps a deleted member’s messages from the next one without knowing who that was', async () => {
  setUpStore();
  await sandbox.signIn();
  const message = { data: {}, at: Date.now() - 1 };
  expect(isOfFormerMember(message)).toBe(false);
  store.dispatch(deregisterAction());
  expect(keyValueStore.getString('push-member')).not.toContain('1001');
  await sandbox.signIn('ben@example.com');
  expect(isOfFormerMember(message)).toBe(true);
});
