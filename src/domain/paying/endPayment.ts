import { changed } from '@/api';
import { NavigationService, type RouteArguments, type RouteKey } from '@/core';

/**
 * Once money has moved: cards, balance and points are asked for anew, and the member sees how it ended,
 * on whichever route tells it.
 */
export function endPayment<Key extends RouteKey>(result: Key, ...told: RouteArguments<Key>) {
  changed('getCardList');
  NavigationService.navigate(result, ...told);
}
