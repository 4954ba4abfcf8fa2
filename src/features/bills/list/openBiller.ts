import { NavigationService } from '@/core';
import type { Biller } from '../flow/bill';

/** Each biller has his own way to be paid; those without a known category share one. */
export function openBiller(biller: Biller) {
  switch (biller.billPayCategory) {
    case 'cable-bahamas':
      return NavigationService.navigate('bahamasCableBillDetailScreen', {
        selectedMerchant: biller,
      });
    case 'court-pay':
      return NavigationService.navigate('payBillCourtCheckScreen', { merchant: biller });
    case 'aliv':
      return NavigationService.navigate('billPayAlivBillDetails', { merchantInfo: biller });
    case 'power-limited':
      return NavigationService.navigate('bplBillCheckScreen', { selectedMerchant: biller });
    default:
      return NavigationService.navigate('payBillDetailsScreen', { selectedMerchant: biller });
  }
}
