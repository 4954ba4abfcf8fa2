import { reloadAppAsync } from 'expo';
import { logger, promiseTimeoutResolveNull, store } from '@/core';
import { getFetchingActionsState } from '@/api';
import { isTextTyped } from '@/common-ui';
import { isPaymentInFront } from '@/domain/paying/endPayment';
import { keyboard } from '@/platform/keyboard';
import { saveNow } from '../persistence/persistence';
import type { RootState } from '../state';

/** In milliseconds, for a device that is slow to keep the session's secrets. */
const longestWait = 3_000;

/** Whether a new start takes nothing from the member that is typed, on its way, or to be read of a payment. */
export const isAtLeisure = () =>
  !isPaymentInFront() &&
  !keyboard.height() &&
  !isTextTyped() &&
  // Such as a new password.
  Object.keys(getFetchingActionsState(store.getState<RootState>())).length === 0;

/** Starts the program anew, where the session and all that is kept go on. Tells whether that was still wanted. */
export async function startAnew(isStillWanted = () => true): Promise<boolean> {
  try {
    await promiseTimeoutResolveNull(longestWait, saveNow(store.getState<RootState>()));
  } catch (error) {
    logger.warn('Not everything could be kept:', (error as Error).message);
  }
  if (!isStillWanted()) return false;
  await reloadAppAsync().catch((error: Error) => logger.error('No new start:', error.message));
  return true;
}
