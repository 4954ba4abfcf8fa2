import { askOnce, PopupManager, translate } from '@/core';
import { keyValueStore } from '@/platform/key-value';
import { openSettings } from '@/platform/links';
import { permissions, type PermissionStatus } from '@/platform/permissions';

const wasAskedKey = 'didRequestCamera';
export const wasAskedForCamera = () => !!keyValueStore.getBoolean(wasAskedKey);

export const askOnceForCamera = (): Promise<PermissionStatus> =>
  askOnce('camera', {
    wasAsked: wasAskedForCamera,
    noteAsked: () => keyValueStore.set(wasAskedKey, true),
  });

/**
 * For a camera that others draw: whether they may open it. One that was refused before leads to the
 * system's settings; whether there is any is for them to find out.
 */
export async function askForCamera(refused: { title: string; message: string }): Promise<boolean> {
  const wasAsked = wasAskedForCamera();
  const status = await askOnceForCamera();
  if (status === 'granted' || status === 'unavailable') return true;
  if (wasAsked)
    PopupManager.instance?.show({
      ...refused,
      cancelButton: { text: translate('cancel') },
      confirmButton: {
        text: translate('openSettings'),
        // A browser has no such page: its own question is all there is.
        onPress: () => void openSettings().catch(() => permissions.request('camera')),
      },
    });
  return false;
}
