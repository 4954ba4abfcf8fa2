import { onChange } from '@/api';
import { store } from '@/core';
import { itemActions, type ItemRoot } from '@/common-ui';

const prefix = 'transactions/';

/** The name of the list that a choice has found. */
export const threadOf = (choice: object) => prefix + JSON.stringify(choice);

/** Where a payment may have been made or not, nobody is to look it up in a list from before. */
export function forgetTransactionsInDoubt() {
  onChange(['moneyUnconfirmed'], () => {
    for (const threadId of Object.keys(store.getState<ItemRoot>().itemState.threads))
      if (threadId.startsWith(prefix)) store.dispatch(itemActions.deleteListThread({ threadId }));
  });
}
