import type { Routes } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { ContentGroup, GiftCardMerchant } from './homeSlice';

type WantedContent = Pick<ContentGroup, 'fkUser' | 'groupID' | 'linqoType' | 'linqogroup'> & {
  activePlim?: number | null;
};
type Position = { latitude: number; longitude: number };
type Biller = { norvaneId: number; businessName: string; logo: string };
type KnownBiller = Biller & { billPayCategory: string };

declare module '@/core' {
  interface RouteParams {
    paymentQRCode: { initSourceCard?: CardRecord };
    nfcAllDeviceListScreen: { accountId: string };
    prepaidPhoneTopupScreen: { phoneServiceType: 'AIR_TIME' | 'MOBILE_PLAN' };
    billPayAlivBillDetails: { merchantInfo: Biller };
    bplBillCheckScreen: { selectedMerchant: KnownBiller };
    bahamasCableBillDetailScreen: { selectedMerchant: KnownBiller };
    payBillCourtCheckScreen: { merchant: KnownBiller };
    WebViewScreen: { url: string; title?: string };
    featuredGiftCardsListByMerchantId: GiftCardMerchant;
    contentGiftcardListScreen: WantedContent;
    imagesContentScreen: WantedContent;
    videoListScreen: WantedContent;
    businessCardScreen: { businessCardContent: ContentGroup };
    couponsListScreen: ContentGroup;
    specialListScreen: ContentGroup;
    productListByMerchantScreen: ContentGroup & Position;
    ticketsListToBuyScreen: ContentGroup & Position;
  }
}

export const homeRoutes: Routes = {
  HomeTab: { tab: 'home', load: () => import('./HomeScreen') },
  featuredMerchantsListScreen: { load: () => import('./lists/FeaturedMerchantsListScreen') },
  featuredProductsListScreen: { load: () => import('./lists/FeaturedProductsListScreen') },
  featuredGiftCardsListScreen: { load: () => import('./lists/FeaturedGiftCardsListScreen') },
};
