import { useState } from 'react';
import { useSelector } from 'react-redux';
import { authSelectors, NavigationService, useRouteParams } from '@/core';
import { addToWallet } from '@/domain/coupons/addToWallet';
import type { CouponRecord } from '@/domain/coupons/coupon';
import type { StoreInfo } from '@/domain/merchants/storeSlice';

/** One of the two may be missing, or be the same for several. */
export const campaignId = ({ idCampaignSpecail, idCoupon }: CouponRecord) =>
  `${idCampaignSpecail} ${idCoupon}`;

const offered = ({ campaignType, idCampaignSpecail, couponType, idCoupon }: CouponRecord) =>
  campaignType && campaignType > 0
    ? { type: campaignType, idSpecial: idCampaignSpecail ?? -1 }
    : { type: couponType ?? -1, idSpecial: idCoupon ?? -1 };

/** The way of a store's campaigns into the wallet, and how far each has come. */
export function useAdding(fkPlim: StoreInfo['idPlims']) {
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const opened = useRouteParams<'storeDetailScreen'>();
  const [states, setStates] = useState<Partial<Record<string, 'adding' | 'added'>>>({});
  return {
    stateOf: (campaign: CouponRecord) => states[campaignId(campaign)],
    async add(campaign: CouponRecord) {
      // Who has signed in comes back to this store.
      if (!isLoggedIn) return NavigationService.navigate('storeDetailScreen', opened);
      const id = campaignId(campaign);
      setStates((before) => ({ ...before, [id]: 'adding' }));
      const isAdded = await addToWallet({ ...offered(campaign), fkPlim: fkPlim ?? -1 });
      setStates((before) => ({ ...before, [id]: isAdded ? 'added' : undefined }));
    },
  };
}
