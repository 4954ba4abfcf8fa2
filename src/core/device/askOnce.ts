import { keyValueStore } from '@/platform/key-value';
import { openSettings } from '@/platform/links';
import {
  permissions,
  type PermissionName,
  type PermissionStatus,
  type Rationale,
} from '@/platform/permissions';
import { logger } from '../logger/logger';
import { PopupManager } from '../popup/PopupManager';
import { translate } from '../texts';

/** Whether the member was asked already, as the device remembers it. */
export type Asked = { wasAsked: () => boolean; noteAsked: () => void };

/** Remembers it by a flag of that name. */
export const askedFlag = (key: string): Asked => ({
  wasAsked: () => !!keyValueStore.getBoolean(key),
  noteAsked: () => keyValueStore.set(key, true),
});

/** Who has refused isn't asked again: only the system's settings change the answer. */
export async function askOnce(
  name: PermissionName,
  asked: Asked,
  rationale?: Rationale,
): Promise<PermissionStatus> {
  const status = await permissions.check(name);
  const isSettled = status !== 'denied' && status !== 'blocked';
  if (isSettled || (asked.wasAsked() && !permissions.wasGranted(name))) return status;
  asked.noteAsked();
  return permissions.request(name, rationale);
}

/**
 * Opens the application's page of the system's settings, where a permission that was refused can still be given.
 * A browser has no such page: its own question is all there is, and who has refused that hears so.
 */
export async function allowInSettings(name: PermissionName): Promise<PermissionStatus> {
  try {
    await openSettings();
    return await permissions.check(name);
  } catch (error) {
    logger.error('open settings: ', (error as Error).message);
    const status = await permissions.request(name);
    if (status === 'blocked' || status === 'unavailable')
      PopupManager.instance?.show({ message: 'Unable to open settings', mode: 'alert' });
    return status;
  }
}

/** Tells what a permission is needed for that was refused before, and leads to the system's settings. */
export const leadToSettings = (name: PermissionName, why: { title: string; message: string }) =>
  PopupManager.instance?.show({
    ...why,
    cancelButton: { text: translate('cancel') },
    confirmButton: {
      text: translate('openSettings'),
      onPress: () => void allowInSettings(name),
    },
  });
