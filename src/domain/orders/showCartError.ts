import { type Outcome, showError } from '@/api';
import { PopupManager } from '@/core';
import { translate } from './texts';

const messages = new Map<string | null | undefined, string>([
  ['cart_has_been_changed', translate('shoppingCart.messageCartChange')],
  ['cart_paid', translate('shoppingCart.messageCartPaid')],
]);

/**
 * Tells what a request about a cart failed of. Where the server no longer has the cart that the member was
 * shown, `onOutdated` follows: it shows the one that there is, before anybody pays.
 */
export function showCartError(outcome: Outcome<unknown>, onOutdated: () => void) {
  const failure = 'failure' in outcome ? outcome.failure : undefined;
  const message = failure && 'statusCode' in failure && messages.get(failure.statusCode);
  if (message) PopupManager.instance?.show({ message, onGone: onOutdated });
  else showError(outcome);
}
