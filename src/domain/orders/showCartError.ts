import { type ErrorOptions, type Outcome, showError, statusCodeOf } from '@/api';
import { PopupManager } from '@/core';
import { translate } from './texts';

const messages = {
  cart_has_been_changed: 'shoppingCart.messageCartChange',
  cart_paid: 'shoppingCart.messageCartPaid',
} as const;

/**
 * Says that the server no longer has the cart that the member was shown. `onRead` then shows the one that
 * there is, before anybody pays.
 */
export const tellOfOtherCart = (code: keyof typeof messages, onRead?: () => void) =>
  void PopupManager.instance?.show({ message: translate(messages[code]), onGone: onRead });

/** Tells what a request about a cart failed of. */
export function showCartError(
  outcome: Outcome<unknown>,
  onRead?: () => void,
  options?: ErrorOptions,
) {
  const code = statusCodeOf(outcome);
  if (code === 'cart_has_been_changed' || code === 'cart_paid') tellOfOtherCart(code, onRead);
  else showError(outcome, options);
}
