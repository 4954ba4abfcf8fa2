import type { Routes } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { InteractionType } from '@/domain/cards/vocabulary';

/** Without a target the member's cash card is loaded. */
type Load = { sourceCard: CardRecord; targetCard?: CardRecord };

declare module '@/core' {
  interface RouteParams {
    paymentMethod: {
      interactionType?: InteractionType;
      /** The card to be loaded. */
      initTargetCardLoadAtStore?: CardRecord;
      /** Cards alone: the other ways stand on the menu that led here. */
      isQWV?: boolean;
    };
    /** The same card, for the tenant that has a menu of the ways to load it. */
    paymentMethodExclusiveToQWV: {
      interactionType?: InteractionType;
      initTargetCardLoadAtStore?: CardRecord;
    };
    loadFromAnotherCard: Load;
    loadFromPaymentAccountScreen: Load;
    loadInStore: { targetCard: CardRecord };
    refundWidget: { card: CardRecord };
    loadWithPointsScreen: { targetCard: CardRecord };
    /** Money leaves the source for the saving card, or the saving card for the target. */
    loadWithSavingCardScreen: {
      sourceCard?: CardRecord;
      targetCard?: CardRecord;
      loadType?: InteractionType;
    };
  }
}

const load = {
  load: () => import('./amount/LoadScreen'),
  leadsTo: ['paymentStatusNewScreen' as const],
  recordOf: ({ sourceCard, targetCard }: Load) =>
    `${sourceCard.tokenValue} ${targetCard?.tokenValue}`,
};

export const loadRoutes: Routes = {
  paymentMethod: {
    load: () => import('./source/LoadSourceScreen'),
    leadsTo: ['loadFromAnotherCard', 'loadInStore'],
    recordOf: ({ initTargetCardLoadAtStore }) => initTargetCardLoadAtStore?.tokenValue,
  },
  paymentMethodExclusiveToQWV: {
    load: () => import('./methods/LoadMethodsScreen'),
    leadsTo: ['paymentMethod', 'loadInStore'],
    recordOf: ({ initTargetCardLoadAtStore }) => initTargetCardLoadAtStore?.tokenValue,
  },
  loadFromAnotherCard: load,
  loadFromPaymentAccountScreen: load,
  loadWithSavingCardScreen: {
    isHeld: true,
    load: () => import('./amount/ExchangeScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf: ({ sourceCard, targetCard }) => `${sourceCard?.tokenValue} ${targetCard?.tokenValue}`,
  },
  loadWithPointsScreen: {
    isHeld: true,
    load: () => import('./amount/PointsScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf: ({ targetCard }) => targetCard.tokenValue,
  },
  loadInStore: {
    load: () => import('./store-code/LoadInStoreScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf: ({ targetCard }) => targetCard.tokenValue,
  },
  refundWidget: {
    load: () => import('./store-code/RefundScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf: ({ card }) => card.tokenValue,
  },
};
