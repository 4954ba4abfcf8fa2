import { CouponDrawer } from './CouponDrawer';
import type { Discounts } from './discounts';
import { GiftCardDrawer } from './GiftCardDrawer';
import { PointRedemptionDrawer } from './PointRedemptionDrawer';
import { translate } from './texts';
import type { OrderedProduct } from './usable';

export type Discount = 'coupons' | 'giftCards' | 'points';

type DiscountDrawersProps = {
  open: Discount | 'none';
  onDismiss: () => void;
  merchantId: number;
  chosen: Discounts;
  /** What is left to pay with all that is chosen. */
  total: number;
  points: {
    /** What one is worth. */
    rate: number;
    balance: number;
    /** What they are offered for. */
    amount: number;
    /** More than these would pay nothing. */
    most?: number;
  };
  /** Of an order, which some coupons depend on. */
  products?: readonly OrderedProduct[];
  onChoose: (change: Discounts & { pointRate?: number }) => void;
};

/** Where the member chooses what is taken off a payment. */
export function DiscountDrawers(props: DiscountDrawersProps) {
  const { open, onDismiss, merchantId, chosen, total, points, products, onChoose } = props;
  return (
    <>
      <PointRedemptionDrawer
        visible={open === 'points'}
        onDismiss={onDismiss}
        exchangeRate={points.rate}
        pointBalance={points.balance}
        totalAmount={points.amount}
        maximumPoints={points.most}
        initValue={chosen.points}
        onSuccess={(given) => onChoose({ points: given, pointRate: points.rate })}
      />
      <CouponDrawer
        visible={open === 'coupons'}
        onDismiss={onDismiss}
        merchantId={merchantId}
        isBuyProduct={!!products}
        listProducts={products}
        selectedCoupon={chosen.coupon}
        onSuccess={(coupon) => onChoose({ coupon })}
      />
      <GiftCardDrawer
        visible={open === 'giftCards'}
        onDismiss={onDismiss}
        topBarTitle={translate('payment.paymentConfirm.selectGiftCard')}
        merchantId={merchantId}
        totalAmount={total}
        selectedGiftCards={chosen.giftCards ?? {}}
        onSuccess={(giftCards) => onChoose({ giftCards })}
      />
    </>
  );
}
