import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    /** Without a card it starts with the member's first. */
    transactionHistoryScreen: { cardToken?: string };
    transactionDetails: { id: string; cardToken?: string };
  }
}

export const transactionsRoutes: Routes = {};
