import { permissions, type PermissionName, type PermissionStatus } from '@/platform/permissions';

/** Whether the member was asked already, as the device remembers it. */
export type Asked = { wasAsked: () => boolean; noteAsked: () => void };

/** The member is asked once; after that, only the system's settings change the answer. */
export async function askOnce(name: PermissionName, asked: Asked): Promise<PermissionStatus> {
  const status = await permissions.check(name);
  const isSettled = status !== 'denied' && status !== 'blocked';
  if (isSettled || asked.wasAsked()) return status;
  asked.noteAsked();
  return permissions.request(name);
}
