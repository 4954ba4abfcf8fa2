import { AppConfig, convertToNumberSafely, NavigationService, type Place } from '@/core';
import { ownPlaceOf } from '@/features/bills/offers';
import type { ServiceRecord } from '../homeSlice';

/** A guest opens it without signing in first. */
type Way = Place & { isPublic?: boolean };

const topUp = (phoneServiceType: 'AIR_TIME' | 'MOBILE_PLAN'): Way => ({
  opens: 'prepaidPhoneTopupScreen',
  params: { phoneServiceType },
});
const shopping = (initialTab: string): Way => ({
  opens: 'shoppingScreen',
  params: { isNeedNavigate: true, initialTab },
});

/** Where a service leads, by its provider; nowhere when this version doesn't know it. */
export function wayOf({ provider, name, urlPhoto, merchantId }: ServiceRecord): Way | undefined {
  switch (provider) {
    case 'top-up':
      return topUp('AIR_TIME');
    case 'phone-plan':
      return topUp('MOBILE_PLAN');
    case 'shopping':
      return shopping('nearby');
    case 'gift-card':
      return shopping('giftCards');
    case 'linqo-zub':
      return { opens: 'linqoZubListScreen', isPublic: true };
    case 'quorra':
      return { opens: 'quorraScreen', isPublic: true };
    case 'commission-simulator': {
      const params = { url: AppConfig.COMMISSION_SIMULATOR_PAGE_URL, title: name ?? '' };
      return { opens: 'WebViewScreen', params, isPublic: true };
    }
    case 'invite-friend':
      return { opens: 'userGroupListScreen' };
    case 'pay-bill':
      return { opens: 'listMerchantScreen' };
    default:
      return ownPlaceOf({
        billPayCategory: provider,
        norvaneId: convertToNumberSafely(merchantId),
        businessName: name ?? '',
        logo: urlPhoto ?? '',
      });
  }
}

export function openService(service: ServiceRecord) {
  const way = wayOf(service);
  if (way?.isPublic) NavigationService.navigateWithoutAuthentication(way.opens, way.params);
  else if (way) NavigationService.navigate(way.opens, way.params);
}
