import { changed, onChange, type Outcome } from '@/api';
import {
  ApplicationActions,
  type AuthRoot,
  authSelectors,
  getAppState,
  isSessionExpired,
  startTask,
  store,
} from '@/core';
import { getDefaultVelmoCard, refreshCardList } from '@/domain/cards/cardCases';
import { findAccountBalance, findPoint } from '@/domain/points/pointCases';

/** In milliseconds: what ends a payment is often told by several, one after another. */
const burst = 200;
/** In milliseconds: until then a server whose answer is lost may still be at work on a payment. */
const lateEnds = [5_000, 20_000, 60_000];

let isWaiting = false;
/** The member has been away, or an answer is missing: a payment is in doubt just when the connection is lost. */
let isStale = false;

const root = () => store.getState<AuthRoot & Parameters<typeof getAppState>[0]>();

async function ask() {
  isWaiting = false;
  // Nobody looks, and a message to all would have every phone ask at the same moment: the return asks.
  if (getAppState(root()) === 'background') return void (isStale = true);
  if (!authSelectors.isLoggedIn(root())) return;
  isStale = false;
  const all = [refreshCardList(), getDefaultVelmoCard(), findAccountBalance(), findPoint()];
  const outcomes = await Promise.all<Outcome<unknown>>(all);
  isStale ||= outcomes.some(({ kind }) => kind === 'notSent' || kind === 'unknown');
}

function askSoon() {
  if (!isWaiting) setTimeout(ask, burst);
  isWaiting = true;
}

/**
 * Once money has moved, or may have, what is known of the member's is asked for anew. Whoever moved it
 * only says so, and screens that read the state are right by themselves.
 */
export function keepMoneyFresh() {
  onChange(['cardAdded', 'getCardList', 'walletScreenRefresh', 'moneyUnconfirmed'], askSoon);
  onChange(['moneyUnconfirmed'], () => {
    for (const later of lateEnds) setTimeout(() => changed('getCardList'), later);
  });
  startTask({
    actionCreator: ApplicationActions.setConnected,
    effect: ({ payload }) => void (payload.isConnected && isStale && askSoon()),
  });
  startTask({
    actionCreator: ApplicationActions.setAppState,
    effect({ payload: { appState } }) {
      if (appState === 'background') isStale = true;
      // Another phone may have paid. A session that has run out meanwhile ends by itself.
      else if (appState === 'active' && isStale && !isSessionExpired(root()))
        changed('getCardList');
    },
  });
}
