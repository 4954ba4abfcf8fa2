import type { Routes } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { InteractionType } from '@/domain/cards/vocabulary';

/** Without a source the money leaves the member's cash card. */
type Source = { sourceCard?: CardRecord };

declare module '@/core' {
  interface RouteParams {
    withdrawCardListScreen: {
      interactionType?: InteractionType;
      /** The money leaves it. */
      initTargetCardLoadAtStore?: CardRecord;
    };
    withdrawAmountInput: Source & { interactionType?: InteractionType };
    withdrawInStore: { sourceCard: CardRecord; amountValue: string };
    withdrawToBankAccount: Source & { bankAccount: CardRecord };
  }
}

export const withdrawRoutes: Routes = {
  withdrawCardListScreen: {
    isHeld: true,
    load: () => import('./WithdrawCardListScreen'),
    leadsTo: ['withdrawAmountInput', 'withdrawToBankAccount'],
    recordOf: ({ initTargetCardLoadAtStore }) => initTargetCardLoadAtStore?.tokenValue,
  },
  withdrawAmountInput: {
    load: () => import('./in-store/WithdrawAmountScreen'),
    leadsTo: ['withdrawInStore'],
    recordOf: ({ sourceCard }) => sourceCard?.tokenValue,
  },
  withdrawInStore: {
    load: () => import('./in-store/WithdrawInStoreScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf: ({ sourceCard, amountValue }) => `${sourceCard.tokenValue} ${amountValue}`,
  },
  withdrawToBankAccount: {
    load: () => import('./to-bank/WithdrawToBankAccountScreen'),
    leadsTo: ['withdrawToBankAccountStatusScreen'],
    recordOf: ({ bankAccount }) => bankAccount.tokenValue,
  },
};
