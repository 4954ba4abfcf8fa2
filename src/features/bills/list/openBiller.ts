import { NavigationService } from '@/core';
import { type Biller, categories } from '../flow/bill';

/** Each biller has his own way to be paid; those without a known category share one. */
export function openBiller(biller: Biller) {
  switch (biller.billPayCategory) {
    case categories.cable:
      return NavigationService.navigate('bahamasCableBillDetailScreen', {
        selectedMerchant: biller,
      });
    case categories.court:
      return NavigationService.navigate('payBillCourtCheckScreen', { merchant: biller });
    case categories.mobile:
      return NavigationService.navigate('billPayAlivBillDetails', { merchantInfo: biller });
    case categories.power:
      return NavigationService.navigate('bplBillCheckScreen', { selectedMerchant: biller });
    default:
      return NavigationService.navigate('payBillDetailsScreen', { selectedMerchant: biller });
  }
}
