import type { Routes } from '@/core';
import type { GiftCardModel } from '@/domain/discounts/giftCardWords';

declare module '@/core' {
  interface RouteParams {
    giftCardInfoScreen: { giftCard: GiftCardModel };
  }
}

export const giftCardRoutes: Routes = {};
