import type { Routes } from '@/core';
import type { GiftCardModel } from '@/domain/gift-cards/giftCardWords';
import type { WantedGroup } from '@/domain/merchants/contentGroups';
import type { Purchase } from './purchase';

declare module '@/core' {
  interface RouteParams {
    giftCardInfoScreen: { giftCard: GiftCardModel };
    giftCardConfirmationScreen: { purchase: Purchase };
    featuredGiftCardsListByMerchantId: { id?: unknown; merchantName?: string | null };
    contentGiftcardListScreen: WantedGroup;
  }
}

export const giftCardRoutes: Routes = {
  giftCardInfoScreen: {
    load: () => import('./purchase/GiftCardInfoScreen'),
    leadsTo: ['giftCardConfirmationScreen'],
    recordOf: ({ giftCard }) => String(giftCard.idGiftPlim),
  },
  giftCardConfirmationScreen: {
    load: () => import('./confirmation/GiftCardConfirmationScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf: ({ purchase }) => purchase.id,
  },
  giftCardDetailScreen: { load: () => import('./held/GiftCardDetailScreen') },
  redemptionHistoryScreen: { load: () => import('./history/RedemptionHistoryScreen') },
  contentGiftcardListScreen: {
    load: () => import('./lists/ContentGiftCardsList'),
    leadsTo: ['giftCardInfoScreen'],
    recordOf: ({ fkUser, groupID }) => `${fkUser} ${groupID}`,
  },
  featuredGiftCardsListByMerchantId: {
    load: () => import('./lists/FeaturedGiftCardsListByMerchantId'),
    leadsTo: ['giftCardInfoScreen'],
    recordOf: ({ id }) => String(id),
  },
};
