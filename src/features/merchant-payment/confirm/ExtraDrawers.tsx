import { CouponDrawer } from '@/domain/discounts/CouponDrawer';
import { GiftCardDrawer } from '@/domain/discounts/GiftCardDrawer';
import { PointRedemptionDrawer } from '@/domain/discounts/PointRedemptionDrawer';
import { translate } from '../texts';
import type { useConfirm } from './useConfirm';

/** Where the member chooses what is taken off a payment. */
export function ExtraDrawers({ payment }: { payment: ReturnType<typeof useConfirm> }) {
  const { target, choices, figures, choose, points, openDrawer, setOpenDrawer } = payment;
  const merchantId = target.storeInfo.fkUser ?? -1;
  const total = figures?.grandTotal ?? choices.amount;
  const onDismiss = () => setOpenDrawer('none');
  return (
    <>
      <PointRedemptionDrawer
        visible={openDrawer === 'points'}
        onDismiss={onDismiss}
        exchangeRate={points.rate}
        pointBalance={points.balance}
        totalAmount={total + (figures?.pointDiscount ?? 0)}
        initValue={choices.points}
        onSuccess={(given) => choose({ points: given, pointRate: points.rate })}
      />
      <CouponDrawer
        visible={openDrawer === 'coupons'}
        onDismiss={onDismiss}
        merchantId={merchantId}
        selectedCoupon={choices.coupon}
        onSuccess={(coupon) => choose({ coupon })}
      />
      <GiftCardDrawer
        visible={openDrawer === 'giftCards'}
        onDismiss={onDismiss}
        topBarTitle={translate('payment.paymentConfirm.selectGiftCard')}
        merchantId={merchantId}
        totalAmount={total}
        selectedGiftCards={choices.giftCards ?? {}}
        onSuccess={(giftCards) => choose({ giftCards })}
      />
    </>
  );
}
