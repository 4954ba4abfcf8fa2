import { askedFlag, askOnce, leadToSettings } from '@/core';
import type { PermissionStatus } from '@/platform/permissions';

const asked = askedFlag('didRequestCamera');
export const wasAskedForCamera = asked.wasAsked;

export const askOnceForCamera = (): Promise<PermissionStatus> => askOnce('camera', asked);

/**
 * For a camera that others draw: whether they may open it. One that was refused before leads to the
 * system's settings; whether there is any is for them to find out.
 */
export async function askForCamera(refused: { title: string; message: string }): Promise<boolean> {
  const wasAsked = wasAskedForCamera();
  const status = await askOnceForCamera();
  if (status === 'granted' || status === 'unavailable') return true;
  if (wasAsked) leadToSettings('camera', refused);
  return false;
}
