import { changed, onChange, type Outcome } from '@/api';
import { ApplicationActions, type AuthRoot, authSelectors, startTask, store } from '@/core';
import { getDefaultVelmoCard, refreshCardList } from '@/domain/cards/cardCases';
import { findAccountBalance, findPoint } from '@/domain/points/pointCases';

/** In milliseconds: what ends a payment is often told by several, one after another. */
const burst = 200;
/** In milliseconds: until then a server whose answer is lost may still be at work on a payment. */
const lateEnds = [5_000, 20_000, 60_000];

let isWaiting = false;
/** The member has been away, or an answer is missing: a payment is in doubt just when the connection is lost. */
let isStale = false;

async function ask() {
  isWaiting = false;
  if (!authSelectors.isLoggedIn(store.getState<AuthRoot>())) return;
  const all = [refreshCardList(), getDefaultVelmoCard(), findAccountBalance(), findPoint()];
  const outcomes = await Promise.all<Outcome<unknown>>(all);
  isStale = outcomes.some(({ kind }) => kind === 'notSent' || kind === 'unknown');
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
      else if (appState === 'active' && isStale) askSoon();
    },
  });
}
