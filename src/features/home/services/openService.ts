import { AppConfig, convertToNumberSafely, NavigationService, type Place } from '@/core';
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
  const biller = {
    norvaneId: convertToNumberSafely(merchantId),
    businessName: name ?? '',
    logo: urlPhoto ?? '',
  };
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
    case 'aliv':
      return { opens: 'billPayAlivBillDetails', params: { merchantInfo: biller } };
    case 'power-limited': {
      const selectedMerchant = { billPayCategory: provider, ...biller };
      return { opens: 'bplBillCheckScreen', params: { selectedMerchant } };
    }
    case 'cable-bahamas': {
      const selectedMerchant = { billPayCategory: provider, ...biller };
      return { opens: 'bahamasCableBillDetailScreen', params: { selectedMerchant } };
    }
    case 'court-pay':
      return {
        opens: 'payBillCourtCheckScreen',
        params: { merchant: { billPayCategory: provider, ...biller } },
      };
    default:
      return undefined;
  }
}

export function openService(service: ServiceRecord) {
  const way = wayOf(service);
  if (way?.isPublic) NavigationService.navigateWithoutAuthentication(way.opens, way.params);
  else if (way) NavigationService.navigate(way.opens, way.params);
}
