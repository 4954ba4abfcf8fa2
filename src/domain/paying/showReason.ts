import { type ErrorOptions, hasOwnWords, type Outcome, showError } from '@/api';
import { PopupManager } from '@/core';
import { inTime } from '@/platform/inTime';

/** Why something can't be paid any more, and where the member goes on from there. */
export type Reason = { message: string; goOn: () => void };

/** In milliseconds: so long the member waits for more than the plain word. */
const longestSearch = 10_000;

/**
 * Tells of a payment that failed. Where the server has refused it with a code that says nothing to a
 * member, `find` looks at what was to be paid once more: it may be paid already, or not be sold any more.
 */
export async function showReason(
  outcome: Outcome<unknown>,
  find: () => Promise<Reason | undefined>,
  options?: ErrorOptions,
) {
  const isUnclear = outcome.kind === 'refused' && !hasOwnWords(outcome);
  const reason = isUnclear ? await inTime(find(), longestSearch, () => undefined) : undefined;
  if (!reason) return showError(outcome, options);
  PopupManager.instance?.show({
    message: reason.message,
    confirmButton: { onPress: reason.goOn },
  });
}
