import { convertToNumberSafely as number, sessionId } from '@/core';
import { type CouponRecord, paidCouponId } from '@/domain/coupons/coupon';
import type { GiftCardSelection } from '@/domain/discounts/discounts';
import { calculateMerchantDiscountAmount, hasCoupon } from '@/domain/paying/amounts';
import { toldPrice } from '@/domain/paying/figures';
import { conductPaymentFormV1dot5, getPaymentFormV1dot5 } from './merchantCases';
import { accepted, noTotal } from '@/domain/paying/outcomes';
import type { Generation } from './way';

/** What a coupon doesn't say stays unsaid: a limit of 0 would be one. */
const told = (value: unknown) => (value == null ? undefined : number(value));

const couponOf = (coupon: CouponRecord) => ({
  id: number(coupon.idCoupon),
  couponType: number(coupon.couponType),
  voucherAmount: told(coupon.voucherAmount),
  percentOff: told(coupon.percentOff),
  image: coupon.logos,
  couponName: coupon.couponName,
  maxOff: told(coupon.maxOff),
  couponCode: coupon.couponCode,
});

/** The server knows no empty list of gift cards. */
function listed<Item>(
  giftCards: GiftCardSelection = {},
  item: (card: GiftCardSelection[string]) => Item,
) {
  const cards = Object.values(giftCards);
  return cards.length ? cards.map(item) : null;
}

/** Whether what is taken off leaves less than a cent: a total of 0 for anything else isn't known. */
const coversPrice = (takenOff: Record<string, number>, price: number) =>
  price - Object.values(takenOff).reduce((sum, off) => sum + off, 0) < 0.01;

/** A cash card with a coupon, gift cards or points: the server works out everything. */
export const discountedPayment: Generation = {
  async quote({ storeInfo }, choices) {
    const { amount, coupon, giftCards, points = 0 } = choices;
    const outcome = await getPaymentFormV1dot5({
      amount,
      merchantId: storeInfo.fkUser ?? -1,
      point: points,
      giftCards: listed(giftCards, (card) => ({
        id: card.id ?? '',
        typeGift: card.type ?? '',
        name: card.name ?? '',
        balance: number(card.cert_value),
      })),
      coupon: hasCoupon(coupon) ? couponOf(coupon) : null,
    });
    if (outcome.kind !== 'accepted') return outcome;
    const form = outcome.result ?? {};
    const subTotal = toldPrice(form.originalAmount) || amount;
    const pointUse = form.pointUse ?? 0;
    const takenOff = {
      couponDiscount: toldPrice(form.couponTotal) ?? 0,
      giftCardDiscount: toldPrice(form.giftCardTotal) ?? 0,
      pointDiscount: toldPrice(form.pointAmountTotal) ?? 0,
    };
    const grandTotal = toldPrice(form.grandTotal);
    const ownDiscount = calculateMerchantDiscountAmount(storeInfo.storeDiscount, subTotal);
    const isFree = coversPrice(takenOff, subTotal - ownDiscount);
    if (grandTotal === undefined || (!grandTotal && !isFree)) return noTotal;
    return accepted({
      choices: { ...choices, amount: subTotal, points: pointUse },
      figures: {
        ...takenOff,
        version: 1.5,
        subTotal,
        grandTotal,
        fee: 0,
        cashback: form.cashBackPoint ?? 0,
        isAcceptPointRedemption: !!form.isAcceptPointRedemption,
        isDisabledPointRedemption: !form.redeemablePointAmount && !pointUse,
      },
    });
  },

  async pay({ storeInfo }, { choices }, pin) {
    const { card, coupon, giftCards, amount, points = 0 } = choices;
    const outcome = await conductPaymentFormV1dot5({
      amount,
      walletSessionId: card?.tokenValue ?? '',
      coupon: hasCoupon(coupon)
        ? { couponId: paidCouponId(coupon), couponCode: coupon.couponCode ?? '' }
        : null,
      giftCards: listed(giftCards, ({ id, type }) => ({ id: id ?? '', typeGift: type ?? '' })),
      merchantId: storeInfo.fkUser ?? 0,
      paymentMethod: card?.accountType ?? '',
      paymentFlow: 'APP_SCAN_TO_PAY',
      sessionId: sessionId(),
      point: points,
      terminalId: storeInfo.terminalId ?? '',
      pin,
    });
    // A receipt may tell the amount before the discounts.
    const isBefore = outcome.kind === 'accepted' && toldPrice(outcome.result.amount) === amount;
    return isBefore ? accepted({}) : outcome;
  },
};
