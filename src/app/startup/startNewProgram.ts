import { hasUnsentFile } from '@/features/chat/offers';
import { program } from '@/platform/program';
import { isAtLeisure, startAnew } from './startAnew';

/** In milliseconds. What keeps a member busy doesn't tell when it has ended. */
const pause = 1_000;

let isWaiting = false;

/**
 * What can't be fetched may have gone from the host with the version that it was a part of. The new one is started
 * as soon as the member, who still misses it, loses nothing by that.
 */
export async function startNewProgram(isMissed: () => boolean) {
  if (isWaiting) return;
  isWaiting = true;
  const isFree = () => isMissed() && isAtLeisure() && !hasUnsentFile();
  while (isMissed()) {
    if (isFree() && (!(await program.isReplaced()) || (await startAnew(isFree)))) break;
    await new Promise((resolve) => setTimeout(resolve, pause));
  }
  isWaiting = false;
}
