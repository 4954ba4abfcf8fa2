/*
 * Makes three coupons and three gift cards from short rows, adding ids that count from 1 and a
 * picture path derived from each name.
 */
import type { CouponRecord } from '../coupons/coupon';
import type { ScanQRGiftCardBaseInfo } from '../gift-cards/giftCardWords';

/**
 * Months count from 0, so 11 is December. The moment is fixed and does not move with the clock.
 */
const inAYear = Date.UTC(2027, 11, 31, 12);
/**
 * Encoding keeps signs in a name from breaking the path: `15% off` becomes `15%25%20off`.
 */
const drawn = (kind: string, name: string) => `/pictures/${kind}/${encodeURIComponent(name)}.svg`;

export const sampleCoupons: CouponRecord[] = [
  { couponName: '15% off at Harbour Coffee', couponType: 2, percentOff: 15 },
  { couponName: 'Five dollars off your next dinner with friends', couponType: 4, voucherAmount: 5 },
  { couponName: 'A free treat', couponType: 5 },
].map((coupon, index) => ({
  ...coupon,
  idCoupon: index + 1,
  description: 'On everything in the shop',
  imageShow: drawn('coupon', coupon.couponName),
  expireDate: inAYear,
}));

export const sampleGiftCards: ScanQRGiftCardBaseInfo[] = [
  ['harbour coffee gift card', 25],
  ['conch & co. gift card for long evenings', 1000],
  ['island books gift card', 12.5],
].map(([name, cert_value], index) => ({
  id: index + 1,
  name: String(name),
  cert_value,
  img: drawn('giftCard', String(name)),
}));
