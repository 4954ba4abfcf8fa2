import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    /**
     * Without a card it starts with the member's first. `notedCard` is one as a payment's note has it: its
     * token's `numberOf`.
     */
    transactionHistoryScreen: { cardToken?: string; notedCard?: number };
    /** A push message knows the transaction alone. */
    transactionDetails: { id: string; cardToken?: string };
  }
}

export const transactionsRoutes: Routes = {
  transactionHistoryScreen: {
    load: () => import('./TransactionHistoryScreen'),
    tab: 'transactions',
    isAlsoAboveTabs: true,
    recordOf: ({ cardToken, notedCard }) => cardToken ?? notedCard,
  },
  transactionDetails: {
    load: () => import('./TransactionDetailScreen'),
    recordOf: ({ id }) => id,
  },
};
