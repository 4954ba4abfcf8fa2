import type { CouponRecord } from '@/domain/coupons/coupon';
import { type OrderedProduct, usableCoupons, usableGiftCards, withFirst } from './usable';

const forGoods: CouponRecord = { idCoupon: 1, couponType: 3, idProduct: 7, quantityBuy: 2 };
const percentOff: CouponRecord = { idCoupon: 2, couponType: 2 };
const idsOf = (coupons: CouponRecord[]) => coupons.map(({ idCoupon }) => idCoupon);

it.each<[string, OrderedProduct[], number[]]>([
  ['a payment', [], [2]],
  ['an order with too few of the goods', [{ idProducts: '7', quantity: 1 }], [2]],
  ['an order with other goods', [{ idProducts: 8, quantity: 2 }], [2]],
  ['an order with enough of them', [{ idProducts: 7, quantity: '2' }], [1, 2]],
])('offers for %s the coupons that fit it', (_, products, expected) => {
  expect(idsOf(usableCoupons([forGoods, percentOff], products))).toEqual(expected);
});

it('shows each discount once, and none that has no name or is worth nothing', () => {
  const coupons = [{ idCoupon: 0 }, { idCoupon: -1 }, {}, percentOff, percentOff, { idCoupon: 9 }];
  expect(idsOf(usableCoupons(coupons))).toEqual([2, 9]);

  const giftCards = [
    { id: 1, cert_value: 0 },
    { id: 2, cert_value: '30' },
    { cert_value: 5 },
    { id: 3, cert_value: 50 },
    { id: 2, cert_value: 10 },
    { id: 4 },
  ];
  const [spendable, other] = [giftCards[1]!, giftCards[3]!];
  expect(usableGiftCards(giftCards, {})).toEqual([spendable, other]);
  expect(usableGiftCards(giftCards, { 3: other })).toEqual([other, spendable]);
});

it('puts the coupon in use first, and leaves the order alone where there is none', () => {
  const coupons = [{ idCoupon: 30 }, { idCoupon: 4 }, { idCoupon: 20 }];
  expect(idsOf(withFirst(coupons, { idCoupon: 20 }))).toEqual([20, 4, 30]);
  expect(idsOf(withFirst(coupons, undefined))).toEqual([30, 4, 20]);
});
