import { NavigationService, type Place } from '@/core';
import { type Biller, type BillKind, categories } from '../flow/bill';

/** Where the payment of each kind of bill begins. */
const starts: Record<BillKind, (biller: Biller) => Place> = {
  generic: (biller) => ({ opens: 'payBillDetailsScreen', params: { selectedMerchant: biller } }),
  cable: (biller) => ({
    opens: 'bahamasCableBillDetailScreen',
    params: { selectedMerchant: biller },
  }),
  court: (biller) => ({ opens: 'payBillCourtCheckScreen', params: { merchant: biller } }),
  mobile: (biller) => ({ opens: 'billPayAlivBillDetails', params: { merchantInfo: biller } }),
  power: (biller) => ({ opens: 'bplBillCheckScreen', params: { selectedMerchant: biller } }),
};

const ownKinds = Object.keys(categories) as (keyof typeof categories)[];

/** Where a biller with a way of its own is paid; nowhere for all others. */
export function ownPlaceOf(biller: Biller): Place | undefined {
  const kind = ownKinds.find((own) => categories[own] === biller.billPayCategory);
  return kind && starts[kind](biller);
}

export function openBiller(biller: Biller) {
  const { opens, params } = ownPlaceOf(biller) ?? starts.generic(biller);
  NavigationService.navigate(opens, params);
}
