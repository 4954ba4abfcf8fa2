import { billOf } from '../../../sandbox/world/bill';
import { createMembers } from '../../../sandbox/world/members';
import { merchants } from '../../../sandbox/world/merchants';
import { calculateMerchantDiscountAmount, calculatePaymentAmount, shareGiftCards } from './amounts';

const card = (id: number, cert_value: unknown) => ({ id, cert_value: cert_value as string });
const percentOff = { campaignType: 2, percentOff: 15, maxOff: 12 };
const example = {
  subTotal: 100,
  merchantDiscount: 10,
  coupon: percentOff,
  giftCards: { 1: card(1, '30'), 2: card(2, '25') },
  pointRate: 0.01,
};

type Sum = Parameters<typeof calculatePaymentAmount>[0];
type Result = Partial<ReturnType<typeof calculatePaymentAmount>>;

test.each<[string, Sum, Result]>([
  [
    'takes one discount after the other',
    { ...example, points: 1500 },
    {
      couponDiscountAmount: 12,
      giftCardDiscountAmount: 55,
      redeemPointValue: 1500,
      redeemPointDiscountValue: 15,
      totalAmount: 8,
      isDisabledPointRedemption: false,
    },
  ],
  [
    'spends no more points than are needed',
    { ...example, points: 3000 },
    { redeemPointValue: 2300, redeemPointDiscountValue: 23, totalAmount: 0 },
  ],
  [
    'spends whole points alone',
    { subTotal: 0.35, points: 5, pointRate: 0.1 },
    { redeemPointValue: 3, redeemPointDiscountValue: 0.3, totalAmount: 0.05 },
  ],
  [
    'lets points pay it all, though 8.2 / 0.01 is a little less than 820',
    { subTotal: 8.2, points: 1000, pointRate: 0.01 },
    { redeemPointValue: 820, totalAmount: 0 },
  ],
  [
    'keeps points that are worth nothing',
    { subTotal: 20, points: 1000, pointRate: 0 },
    { redeemPointValue: 0, totalAmount: 20 },
  ],
  [
    'leaves nothing to the others when a voucher pays it all',
    {
      ...example,
      subTotal: 42.5,
      merchantDiscount: 0,
      coupon: { campaignType: 4, voucherAmount: 50 },
    },
    {
      couponDiscountAmount: 42.5,
      giftCardDiscountAmount: 0,
      redeemPointValue: 0,
      isDisabledPointRedemption: true,
      totalAmount: 0,
    },
  ],
  [
    'gives goods for a coupon of goods',
    { subTotal: 20, coupon: { campaignType: 3, percentOff: 50 } },
    { totalAmount: 20 },
  ],
  [
    'gives nothing for a share without its most',
    { subTotal: 20, coupon: { campaignType: 2, percentOff: 50 } },
    { totalAmount: 20 },
  ],
  [
    'gives no more for a share above the whole than there is to pay',
    { subTotal: 20, coupon: { campaignType: 2, percentOff: 150, maxOff: 50 } },
    { couponDiscountAmount: 20, giftCardDiscountAmount: 0, totalAmount: 0 },
  ],
  [
    'charges nothing for a voucher',
    { subTotal: 20, coupon: { campaignType: 4, voucherAmount: -5 } },
    { couponDiscountAmount: 0, totalAmount: 20 },
  ],
  [
    'rounds at every step',
    { subTotal: 33.33, merchantDiscount: (7.5 / 100) * 33.33 },
    { totalAmount: 30.83 },
  ],
  ['adds a tax', { subTotal: 10, extra: 1.2 }, { totalAmount: 11.2 }],
  [
    'rounds a tie up, and nothing that only looks like one',
    { subTotal: 1.005 },
    { totalAmount: 1 },
  ],
])('%s', (_, sum, result) => expect(calculatePaymentAmount(sum)).toMatchObject(result));

it('spends the gift cards one after the other', () => {
  const cards = { 1: card(1, 25), 2: card(2, '10'), 3: card(3, 10) };
  expect(shareGiftCards(cards, 30).map(({ amount }) => amount)).toEqual([25, 5, 0]);
});

it('takes a merchant’s discount for none where there is none', () => {
  expect([
    calculateMerchantDiscountAmount(10, 25),
    calculateMerchantDiscountAmount(null, 25),
  ]).toEqual([2.5, 0]);
});

it('comes to what a server charges that rounds alike, whatever the price', () => {
  const [member] = createMembers();
  const differing = [];
  for (const percent of [5, 7.5, 10, 12.5, 15])
    for (let cents = 5; cents < 10_000; cents += 5) {
      const subTotal = cents / 100;
      const merchantDiscount = calculateMerchantDiscountAmount(percent, subTotal);
      const { totalAmount } = calculatePaymentAmount({ subTotal, merchantDiscount });
      const { total } = billOf(member!, merchants[0]!, cents, { discountPercent: percent });
      if (total !== Math.round(totalAmount * 100)) differing.push([percent, subTotal]);
    }
  expect(differing).toEqual([]);
});
