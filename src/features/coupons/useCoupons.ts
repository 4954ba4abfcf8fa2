import { useState } from 'react';
import { useSelector } from 'react-redux';
import { authSelectors, NavigationService, useRouteParams } from '@/core';
import { useItemsList } from '@/common-ui';
import { addToWallet } from '@/domain/coupons/addToWallet';
import { getCouponList, type OfferedCoupon } from '@/domain/coupons/couponCases';
import { wantedOf } from '@/domain/merchants/contentGroups';

/** The coupons of one of a merchant's groups, and their way into the wallet. */
export function useCoupons() {
  const group = useRouteParams<'couponsListScreen'>();
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const [adding, setAdding] = useState<readonly unknown[]>([]);
  const list = useItemsList({
    ask: getCouponList,
    filters: {
      ...wantedOf(group),
      latitude: 0,
      longitude: 0,
      orderBy: 'NEW_TO_OLD',
      pageSize: 15,
    },
    renewOn: ['return'],
    tell: () => undefined,
  });
  return {
    list,
    adding,
    async add({ idCoupons, couponType }: OfferedCoupon) {
      // Who has signed in comes back to these coupons.
      if (!isLoggedIn) return NavigationService.navigate('couponsListScreen', group);
      setAdding((before) => [...before, idCoupons]);
      await addToWallet({
        idSpecial: idCoupons || -1,
        type: couponType || -1,
        fkPlim: group.idPlims ?? -1,
      });
      setAdding((before) => before.filter((id) => id !== idCoupons));
    },
  };
}
