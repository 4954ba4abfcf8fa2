import { useState } from 'react';
import { CouponChoice } from './CouponChoice';
import { getCouponByUserAndProduct } from './discountCases';
import type { CouponRecord } from '@/domain/coupons/coupon';
import { DiscountScreen } from './DiscountScreen';
import { translate } from './texts';
import { type OrderedProduct, usableCoupons } from './usable';
import { useListOnOpening } from './useListOnOpening';

type CouponDrawerProps = {
  visible?: boolean;
  /** The member has done with it: the caller clears `visible`. */
  onDismiss?: () => void;
  /** Hears of the coupon to use; of none when the one in use is taken away. */
  onSuccess?: (coupon?: CouponRecord) => void;
  /** The one in use. */
  selectedCoupon?: CouponRecord | null;
  merchantId: number;
  /** An order of products, which coupons that give goods for goods depend on. */
  isBuyProduct?: boolean;
  listProducts?: readonly OrderedProduct[];
};

/** The member's coupons for one merchant, to use at most one of them. */
export function CouponDrawer({
  visible = false,
  merchantId,
  isBuyProduct = false,
  listProducts = [],
  ...choice
}: CouponDrawerProps) {
  const products = isBuyProduct ? listProducts : [];
  const buying = { merchantId, idProducts: products.map(({ idProducts }) => idProducts).join(',') };
  const list = useListOnOpening(visible, { ask: getCouponByUserAndProduct, filters: buying });
  /** By its code. One that the server's list has is left to that, and so goes once it is spent. */
  const [found, setFound] = useState<CouponRecord>();
  const listed = usableCoupons(list.items, products);
  const isListed = (coupon: CouponRecord) =>
    listed.some(({ idCoupon }) => idCoupon === coupon.idCoupon);

  return (
    <DiscountScreen
      visible={visible}
      onDismiss={choice.onDismiss}
      title={translate('payment.paymentConfirm.selectCoupon')}
    >
      <CouponChoice
        {...choice}
        visible={visible}
        buying={buying}
        list={{ ...list, items: !found || isListed(found) ? listed : [found, ...listed] }}
        onFound={(coupon) => isListed(coupon) || setFound(coupon)}
      />
    </DiscountScreen>
  );
}
