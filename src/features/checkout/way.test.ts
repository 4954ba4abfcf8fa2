import { answers, type Outcome } from '@/api';
import { getCardList } from '@/domain/cards/cardCases';
import { loadCart } from '@/domain/orders/cartCases';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { nextPickup, type Shipping } from './shipping';
import { type OrderChoices, payCart } from './way';

async function accepted<Result>(outcome: Promise<Outcome<Result>>): Promise<Result> {
  const ended = await outcome;
  if (ended.kind !== 'accepted') throw new Error(JSON.stringify(ended));
  return ended.result;
}

runSandbox();
beforeEach(async () => {
  setUpStore();
  answers.outdate();
  await sandbox.signIn();
});

const receiver = {
  fullName: 'Ben Knowles',
  phoneNumber: '2425551003',
  callingCodes: '+1',
  alpha2Code: 'BS',
};
const delivery: Shipping = {
  shippingType: 'DELIVERY',
  deliveryInformation: { ...receiver, address: '12 Bay Street', isLeaveAtDoor: true },
};
const pickup = (storeId: number): Shipping => ({
  ...delivery,
  shippingType: 'PICKUP',
  pickupInformation: nextPickup(receiver, {
    businessLocationId: storeId,
    businessLocation: '1 Main Street, Nassau',
  }),
});

const coupon = {
  idCoupon: 100100,
  idCampaignSpecail: 600100,
  couponCode: 'SAVE10010',
  campaignType: 2,
  couponType: 2,
  percentOff: 15,
  maxOff: 12,
};
const giftCards = { 100100: { id: 100100, type: 'GIFT_PLIM', cert_value: '25' } };
const points = { points: 300, pointRate: 0.01 };

const written = (fields: object) => expect.stringContaining(JSON.stringify(fields).slice(1, -1));
const card = (token: string, channel: string, amount: number) =>
  expect.stringMatching(`"amount":${amount},"channel":"${channel}".*"cardToken":"${token}"`);

// Harbour Coffee: 55.60 with 5.56 of tax.
it.each<[string, cardAt: number, Shipping, Partial<OrderChoices>, total: number, sent: object]>([
  [
    'a delivery',
    0,
    delivery,
    {},
    61.16,
    {
      amountOrigin: 61.16,
      deliverOption: '2',
      deliveryInfo: written({ receiverAddress: '12 Bay Street', receiveMethod: 'LEAVE_AT_DOOR' }),
      couponArray: '',
      giftPlimArray: '',
      paymentMethod: 'VP',
      plimInfo: card('card-1001-0', '4', 61.16),
    },
  ],
  [
    'a pickup with all that takes something off',
    2,
    pickup(20011),
    { coupon, giftCards, ...points },
    // Of which 0.79 is the card's fee.
    24.78,
    {
      amountOrigin: 23.99,
      deliverOption: '1',
      deliveryInfo: written({ businessLocationId: 20011 }),
      couponArray: written({ idCouponsTransaction: 600100 }),
      giftPlimArray: written({ transId: 100100, currency: 'BSD', amount: 25 }),
      point: 300,
      pointRedeem: 300,
      paymentMethod: 'CC',
      plimInfo: card('card-1001-2', '10', 24.78),
    },
  ],
])('pays %s', async (_, cardAt, shipping, extras, total, sent) => {
  const [cart] = await accepted(loadCart({}));
  const cards = await accepted(getCardList({ action: 'PAYMENTMETHOD' }));
  const way = payCart(cart!, () => shipping);
  const quote = await accepted(way.quote({ card: cards[cardAt], ...extras }));
  expect(quote.figures.grandTotal).toBe(total);

  await accepted(way.pay(quote, '1234'));
  const [request] = await sandbox.requests('paymentCart');
  expect(request?.variables).toEqual({
    input: expect.objectContaining({
      cartId: cart!.cartId,
      version: cart!.version,
      fkMerchantId: 2001,
      walletPin: '1234',
      productInfoArray:
        '[{"listAttribute":[],"productId":1,"quantity":1},{"listAttribute":[],"productId":7,"quantity":2}]',
      ...sent,
    }),
  });
  expect(await accepted(loadCart({}))).not.toContainEqual(
    expect.objectContaining({ cartId: cart!.cartId }),
  );
});

it('asks once more for what another phone may have spent', async () => {
  const [cart] = await accepted(loadCart({}));
  const [first] = await accepted(getCardList({ action: 'PAYMENTMETHOD' }));
  const way = payCart(cart!, () => delivery);
  const shown = await accepted(way.quote({ card: first, giftCards }));
  const left = { id: 100100, type: 'GIFT_PLIM', cert_value: 5 };
  await sandbox.change({
    operation: 'getGiftPlimByUserAndMerchantId',
    answer: { result: [left] },
  });
  const now = await accepted(way.quoteAnew!(shown.choices));
  expect([shown, now].map(({ figures, choices }) => way.settles!(figures, choices))).toEqual([
    [36.16, 25, 0, 0],
    [56.16, 5, 0, 0],
  ]);
});
