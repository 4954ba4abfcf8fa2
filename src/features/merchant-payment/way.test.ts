import { answers, type Outcome, showError } from '@/api';
import { QRCodeType } from '@/core';
import { getBalance, getCardList } from '@/domain/cards/cardCases';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { popups, setUpStore } from '../../../tests/store';
import { getMerchantInfo, requestPayForTerminal } from './merchantCases';
import type { PaymentTarget } from './target';
import { type MerchantChoices, payMerchant } from './way';

async function accepted<Result>(outcome: Promise<Outcome<Result>>): Promise<Result> {
  const ended = await outcome;
  if (ended.kind !== 'accepted') throw new Error(JSON.stringify(ended));
  return ended.result;
}

const lookUps = { merchant: getMerchantInfo, terminal: requestPayForTerminal };

/** Island Pharmacy, which takes 10 % off, or another's code. */
async function find(place: Place, code = place === 'terminal' ? 'IP001' : 'ISLANDPHARMACY001') {
  const kind = place === 'terminal' ? 'terminal' : 'merchant';
  const paymentType =
    QRCodeType[kind === 'terminal' ? 'QRCodeTypeRavloPOS' : 'QRCodeTypeRavloMerchant'];
  const storeInfo = await accepted(lookUps[kind]({ code }));
  const target: PaymentTarget = { paymentType, storeInfo };
  return place === 'store' ? target : { ...target, qrCode: code };
}

const kinds = ['cash', 'sandDollar', 'credit'] as const;
async function cardOf(kind: Kind) {
  const all = await accepted(getCardList({ action: 'PAYMENTMETHOD' }));
  return all[kinds.indexOf(kind)]!;
}

runSandbox();
beforeEach(async () => {
  setUpStore();
  answers.outdate();
  await sandbox.signIn();
});

type Place = 'merchant' | 'terminal' | 'store';
type Kind = (typeof kinds)[number];
type Extras = Partial<MerchantChoices>;

const coupon = {
  idCoupon: 100104,
  idCampaignSpecail: 600104,
  couponName: '15% off',
  couponCode: 'SAVE10014',
  campaignType: 2,
  couponType: 2,
  percentOff: 15,
  maxOff: 12,
};
const giftCards = { 100102: { id: 100102, name: 'Island', type: 'GIFT_PLIM', cert_value: '25' } };

const amount = 100;
const pin = '1234';
const byCode = { amount, pin, walletSubsectionId: 'subsection-100100' };
const discounted = {
  amount,
  pin,
  walletSessionId: 'card-1001-0',
  merchantId: 2002,
  paymentMethod: 'VP',
  paymentFlow: 'APP_SCAN_TO_PAY',
  sessionId: expect.any(String),
  point: 0,
  terminalId: '',
  coupon: null,
  giftCards: null,
};
const agreed = (total: number, channel: string) =>
  expect.stringMatching(`^{"orderID":"[0-9a-f-]{36}","amount":${total},"channel":"${channel}"}$`);
const older = {
  amountOrigin: amount,
  couponArray: '',
  giftPlimArray: '',
  pointRedeem: 0,
  sessionId: expect.any(String),
  walletPin: pin,
};
const cash = { paymentMethod: 'VP', sourceCardToken: 'card-1001-0' };
const credit = { paymentMethod: 'CC', sourceCardToken: 'card-1001-2' };
const couponArray = '[{"idCouponsTransaction":600104,"couponCode":"SAVE10014","couponType":2}]';
const giftPlimArray =
  '[{"transId":100102,"currency":"BSD","amount":25,"typeGift":"GIFT_PLIM","userId":1001}]';

type Sent = [operation: string, input: object];
it.each<[Place, Kind, Extras, total: number, Sent]>([
  [
    'merchant',
    'cash',
    {},
    90,
    ['payWithMerchantQrCode', { ...byCode, qrCode: 'ISLANDPHARMACY001' }],
  ],
  ['terminal', 'cash', {}, 90, ['payWithMerchantDeviceQrCode', { ...byCode, qrCode: 'IP001' }]],
  [
    'merchant',
    'cash',
    { coupon, giftCards },
    53,
    [
      'conductRavloPayment',
      {
        ...discounted,
        coupon: { couponId: 600104, couponCode: 'SAVE10014' },
        giftCards: [{ id: 100102, typeGift: 'GIFT_PLIM' }],
      },
    ],
  ],
  [
    'terminal',
    'cash',
    { giftCards },
    65,
    [
      'conductRavloPayment',
      {
        ...discounted,
        giftCards: [{ id: 100102, typeGift: 'GIFT_PLIM' }],
        terminalId: 'terminal-2002',
      },
    ],
  ],
  [
    'merchant',
    'sandDollar',
    {},
    90,
    [
      'paymentRavloLegacy',
      {
        ...older,
        paymentMethod: 'SD',
        sourceCardToken: 'card-1001-1',
        plimInfo: agreed(90, '4'),
        fkMerchantId: 2002,
        isScanToPay: true,
      },
    ],
  ],
  [
    'merchant',
    'credit',
    { coupon, giftCards },
    54.75,
    [
      'paymentRavloLegacy',
      {
        ...older,
        ...credit,
        couponArray,
        giftPlimArray,
        plimInfo: agreed(54.75, '10'),
        fkMerchantId: 2002,
        isScanToPay: true,
      },
    ],
  ],
  [
    'terminal',
    'credit',
    {},
    92.97,
    [
      'ravloV27ByTerminal',
      { ...older, ...credit, plimInfo: agreed(92.97, '10'), terminalId: 'terminal-2002' },
    ],
  ],
  [
    'store',
    'cash',
    { giftCards },
    65,
    [
      'paymentRavloLegacy',
      {
        ...older,
        ...cash,
        giftPlimArray,
        plimInfo: agreed(65, '4'),
        fkMerchantId: 2002,
        isScanToPay: false,
      },
    ],
  ],
])('pays at a %s with a %s card and %j', async (place, kind, extras, total, [operation, input]) => {
  const way = payMerchant(await find(place));
  const card = await cardOf(kind);
  const quote = await accepted(way.quote({ card, amount, ...extras }));
  expect(quote.figures).toMatchObject({ subTotal: amount, grandTotal: total });

  const paid = await accepted(way.pay(quote, pin));
  expect(paid.amount ?? quote.figures.grandTotal).toBe(total);
  const [request, ...others] = await sandbox.requests(operation);
  expect(request?.variables).toEqual({ input });
  expect(others).toEqual([]);
  const left = await accepted(getBalance({ accountToken: card.tokenValue! }));
  expect(left).toBe(kind === 'credit' ? 0 : Number((card.balance! - total).toFixed(2)));
});

it.each([
  ['cash', 'conductRavloPayment'],
  ['credit', 'paymentRavloLegacy'],
] as const)(
  'names a coupon of no campaign by its own number, with a %s card',
  async (kind, pays) => {
    const way = payMerchant(await find('merchant'));
    const own = { ...coupon, idCampaignSpecail: 0 };
    const quote = await accepted(way.quote({ card: await cardOf(kind), amount, coupon: own }));
    await way.pay(quote, pin);
    const [request] = await sandbox.requests(pays);
    expect(JSON.stringify(request?.variables)).toContain(':100104');
  },
);

it('spends no more points than the server lets, and none where that leaves none', async () => {
  const card = await cardOf('cash');
  const points = { points: 500, pointRate: 0.01 };
  const atCafe = payMerchant(await find('merchant', 'HARBOURCOFFEE0001'));
  const some = await accepted(atCafe.quote({ card, amount: 2, ...points }));
  expect(some).toMatchObject({
    choices: { points: 200 },
    figures: { version: 1.5, grandTotal: 0 },
  });

  const none = { originalAmount: 2, pointUse: 0, grandTotal: 2 };
  await sandbox.change({ operation: 'getConsumerPaymentTransaction', answer: { result: none } });
  const plain = await accepted(atCafe.quote({ card, amount: 2, ...points }));
  expect(plain).toMatchObject({ choices: { points: 0 }, figures: { version: 2, grandTotal: 2 } });
});

it('takes the points of a quote without their tail', async () => {
  const form = { originalAmount: 40, pointUse: 118.99999999999999, grandTotal: 38.81 };
  await sandbox.change({ operation: 'getConsumerPaymentTransaction', answer: { result: form } });
  const way = payMerchant(await find('merchant', 'HARBOURCOFFEE0001'));
  const choices = { card: await cardOf('cash'), amount: 40, points: 119, pointRate: 0.01 };
  expect(await accepted(way.quote(choices))).toMatchObject({ choices: { points: 119 } });
});

it('takes a fee within the total for no part of the merchant’s discount', async () => {
  const form = { paymentAmount: 100, grandTotal: 91, withdrawFee: '1.00' };
  await sandbox.change({ operation: 'getMerchantQrCodePaymentForm', answer: { result: form } });
  const way = payMerchant(await find('merchant'));
  const { figures } = await accepted(way.quote({ card: await cardOf('cash'), amount }));
  expect(figures).toMatchObject({ merchantDiscount: 10, fee: 0, grandTotal: 91 });
});

it.each(['cash', 'credit'] as const)('spends a tenth of a point with a %s card', async (kind) => {
  const way = payMerchant(await find('merchant', 'HARBOURCOFFEE0001'));
  const choices = { card: await cardOf(kind), amount: 40, points: 12.5, pointRate: 0.01 };
  const quote = await accepted(way.quote(choices));
  expect(quote.figures.pointDiscount).toBe(0.13);
  await accepted(way.pay(quote, pin));
  expect((await sandbox.ledger()).map(({ left }) => left)).toEqual([
    Math.round(quote.figures.grandTotal * 100),
    13,
  ]);
});

it.each([
  ['getMerchantQrCodePaymentForm', 'cash', {}, null],
  ['getConsumerPaymentTransaction', 'cash', { coupon }, null],
  ['getUserProcessingFee', 'credit', {}, { feeInfo: { totalFee: 'soon' } }],
] as const)('has no figures when %s tells none', async (operation, kind, extras, result) => {
  const way = payMerchant(await find('merchant'));
  await sandbox.change({ operation, answer: { result } });
  const outcome = await way.quote({ card: await cardOf(kind), amount, ...extras });
  expect(outcome.kind).toBe('refused');
});

it.each<[Extras, unknown, number | undefined]>([
  [{}, '1,250.00', 1250],
  [{}, 'BSD 40.00', 40],
  [{}, '', undefined],
  [{}, -5, undefined],
  // Nothing has taken it off.
  [{}, 0, undefined],
  [{ coupon }, 0, undefined],
  [{ giftCards }, '0.00', 0],
])('with %j, a form’s total of %p is %p', async (extras, grandTotal, total) => {
  const way = payMerchant(await find('merchant'));
  const form = { paymentAmount: 25, originalAmount: 25, couponTotal: 5, grandTotal };
  const result = { ...form, giftCardTotal: extras.giftCards ? 22.5 : 0, discountRate: 0.1 };
  for (const operation of ['getMerchantQrCodePaymentForm', 'getConsumerPaymentTransaction'])
    await sandbox.change({ operation, answer: { result } });
  const outcome = await way.quote({ card: await cardOf('cash'), amount: 25, ...extras });
  expect(outcome.kind === 'accepted' ? outcome.result.figures.grandTotal : undefined).toBe(total);
});

it.each([
  [[{ status: '1', statusCode: 'not_enough_money' }], 'refused'],
  [[], 'unknown'],
  [[{ status: null }], 'unknown'],
  // It may come alone.
  [{ status: '0', userFee: 2.97 }, 'accepted'],
  [{ status: '1', statusCode: 'not_enough_money' }, 'refused'],
  [{}, 'unknown'],
])('takes the receipt %j for %s', async (result, kind) => {
  const way = payMerchant(await find('merchant'));
  const quote = await accepted(way.quote({ card: await cardOf('credit'), amount }));
  await sandbox.change({ operation: 'paymentRavloLegacy', answer: { result } });
  expect((await way.pay(quote, pin)).kind).toBe(kind);
});

const limit = { limit: 1250.5, currency: 'USD' };
it.each([[limit], [[limit]]])('tells the limit that a refusal names as %j', async (result) => {
  const way = payMerchant(await find('merchant'));
  const quote = await accepted(way.quote({ card: await cardOf('credit'), amount }));
  const answer = { statusCode: 'limit_transaction_daily', result };
  await sandbox.change({ operation: 'paymentRavloLegacy', answer });
  showError(await way.pay(quote, pin));
  expect(popups.open?.message).toBe('You cannot transact more than USD 1,250.50 a day.');
});
