import { execFileSync } from 'node:child_process';
import { once } from 'node:events';
import { request } from 'node:http';
import { pathToFileURL } from 'node:url';
import { startSandbox } from './server';

type Envelope = { status: number; statusCode: string; result: never } & Record<string, never>;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let token = '';

const post = (path: string, body: object | string, headers: Record<string, string> = {}) =>
  fetch(sandbox.address + path, {
    method: 'POST',
    headers,
    body: typeof body === 'string' ? body : JSON.stringify(body),
  });

async function ask(operation: string, input: object = {}, fields = 'result'): Promise<Envelope> {
  const query = `query Q($input: I) { ${operation}(input: $input) { status statusCode ${fields} } }`;
  const response = await post('/graphql', { query, variables: { input } }, { token });
  const { data, errors } = await response.json();
  if (errors) throw new Error(errors[0].message);
  return data[operation];
}

async function signIn(name: string) {
  const session = await post('/control/session', { email: `${name}@example.com` });
  token = (await session.json()).loginInformation.token;
}

beforeAll(async () => (sandbox = await startSandbox()));
afterAll(() => sandbox.stop());
beforeEach(async () => {
  await post('/control/reset', {});
  await signIn('ann');
});

it('answers exactly what a document selects', async () => {
  const fields = 'accounts { tokens { last4 balance island cardInfo { name } } }';
  expect(await ask('getDefaultVelmoPlim', {}, fields)).toEqual({
    status: 200,
    statusCode: 'SUCCESS',
    accounts: [
      {
        tokens: { last4: '5526', balance: 2450.75, island: null, cardInfo: { name: 'Cash Card' } },
      },
    ],
  });
});

it('takes from the card what the payment form told, to the cent', async () => {
  const qrCode = 'CONCHKITCHEN00001';
  const walletSubsectionId = (await ask('getWalletSubsectionId', { accountId: 'card-1001-0' }))
    .result;
  for (const [amount, total] of [
    [33.33, 30.83],
    [0.07, 0.06],
    [19.99, 18.49],
  ]) {
    const form = await ask('getMerchantQrCodePaymentForm', { qrCode, paymentAmount: amount });
    expect(form.result).toMatchObject({ paymentAmount: amount, grandTotal: total });
    const payment = { amount, qrCode, pin: '1234', walletSubsectionId };
    expect(await ask('payWithMerchantQrCode', payment)).toMatchObject({ statusCode: 'SUCCESS' });
  }
  const left = 2401.37;
  expect((await ask('getAccountBalance')).result).toEqual({ balance: left, currency: 'BSD' });
  const { balance } = await ask('getBalance', { accountToken: 'card-1001-0' }, 'balance');
  expect(balance).toBe(left);
  const wanted = { userId: 6001, cardToken: '', type: '', startTimestamp: 0, endTimeStamp: 0 };
  const { result } = await ask('getUserTransactions2', { ...wanted, pageIndex: 1, pageSize: 3 });
  expect((result as { content: { amount: string }[] }).content.map(({ amount }) => amount)).toEqual(
    ['-BSD 18.49', '-BSD 0.06', '-BSD 30.83'],
  );
});

const byCode = {
  qrCode: 'HARBOURCOFFEE0001',
  pin: '1234',
  walletSubsectionId: 'subsection-100100',
};
const withExtras = {
  merchantId: 2001,
  point: 0,
  walletSessionId: 'card-1001-0',
  paymentMethod: 'VP',
  paymentFlow: 'APP_SCAN_TO_PAY',
  sessionId: '',
  terminalId: '',
};
const oldWay = {
  fkMerchantId: 2001,
  isScanToPay: true,
  paymentMethod: 'VP',
  pointRedeem: 0,
  sessionId: '',
  sourceCardToken: 'card-1001-0',
  walletPin: '1234',
  couponArray: '',
  giftPlimArray: '',
  plimInfo: '',
};

it('takes coupon, gift card and points off an older payment before the card pays', async () => {
  const here = { userId: 1001, merchantId: 2001, idProducts: '' };
  const [coupon] = (await ask('getCouponByUserAndProduct', here)).result as [
    { idCampaignSpecail: number },
  ];
  const giftCard = { transId: 100100, typeGift: 'GIFT_PLIM', currency: 'BSD', amount: 25 };
  const payment = {
    ...oldWay,
    amountOrigin: 100,
    couponArray: JSON.stringify([{ idCouponsTransaction: coupon.idCampaignSpecail }]),
    giftPlimArray: JSON.stringify([{ ...giftCard, userId: 1001 }]),
    pointRedeem: 1500,
  };
  const { result } = await ask('paymentRavloLegacy', payment);
  expect(result).toMatchObject([{ status: '0', amount: 48 }]);
  expect((await ask('getAllPointUser1', { fkUser: 1001 })).result).toMatchObject([
    { currentPoint: 96 },
  ]);
  expect((await ask('paymentRavloLegacy', payment)).statusCode).not.toBe('SUCCESS');
  expect((await ask('getAccountBalance')).result).toMatchObject({ balance: 2402.75 });
});

it.each([
  ['payWithMerchantQrCode', { ...byCode, amount: 5, pin: '9999' }, '1011006'],
  ['conductRavloPayment', { ...withExtras, amount: 5, pin: '9999' }, '1011006'],
  ['paymentRavloLegacy', { ...oldWay, amountOrigin: 5, walletPin: '9999' }, 'invalid_wallet_pin'],
  ['payWithMerchantQrCode', { ...byCode, amount: 2451 }, 'not_enough_money'],
  ['payWithMerchantQrCode', { ...byCode, amount: 2001 }, 'limit_transaction_daily'],
  ['payWithMerchantQrCode', { ...byCode, amount: -5 }, 'invalid_amount'],
  ['getPaymentCode', { paymentCode: 'NOBODY00000000001' }, 'qr_code_invalid'],
])('refuses %s %j with "%s" and moves no money', async (operation, input, statusCode) => {
  expect(await ask(operation, input)).toMatchObject({ statusCode });
  expect((await ask('getAccountBalance')).result).toMatchObject({ balance: 2450.75 });
});

it.each([
  ['validateWalletPin28', { pin: '1234', walletPin: '1234' }, 'walletPin is not known'],
  ['validateWalletPin28', { pin: 1234 }, 'pin is of another kind'],
  ['validateWalletPin28', {}, 'pin is missing'],
  [
    'getWalletCards',
    { accountSpecification: 'VC' },
    "accountSpecification is no word of the server's",
  ],
  [
    'conductRavloPayment',
    { ...withExtras, amount: 5, pin: '1234', giftCards: [{ id: 1 }] },
    'giftCards[0].typeGift is missing',
  ],
  [
    'paymentRavloLegacy',
    { ...oldWay, amountOrigin: 5, couponArray: '[{"idCouponsTransaction":"1"}]' },
    'couponArray[0].idCouponsTransaction is of another kind',
  ],
])('refuses an input that %s does not take: %j', async (operation, input, fault) => {
  await expect(ask(operation, input)).rejects.toThrow(`${operation}: ${fault}`);
});

it('locks the wallet after five wrong PINs, for the right one too', async () => {
  for (let tries = 0; tries < 4; tries += 1)
    expect((await ask('validateWalletPin28', { pin: '0000' })).result).toBe(false);
  expect((await ask('validateWalletPin28', { pin: '0000' })).statusCode).toBe('wallet_pin_locked');
  expect((await ask('validateWalletPin28', { pin: '1234' })).statusCode).toBe('wallet_pin_locked');
});

it('answers members in their session only', async () => {
  const refused = { status: 401, statusCode: 'invalid_token_or_device_id' };
  await post('/control/member', { email: 'ann@example.com', endSessions: true });
  expect(await ask('getAccountBalance')).toMatchObject(refused);
  expect(await ask('getBillPayCategories')).toMatchObject(refused);
  const account = { email: 'ann@example.com', password: 'Passw0rd!' };
  expect(await ask('loginV2', account)).toMatchObject({ statusCode: 'SUCCESS' });
  expect((await ask('loginV2', { ...account, password: 'x' })).statusCode).not.toBe('SUCCESS');
  token = '';
  expect(await ask('getAccountBalance')).toMatchObject(refused);
  expect(await ask('getBillPayCategories')).toMatchObject({ statusCode: 'SUCCESS' });
});

it('renews a refresh token once, and leaves the last one valid when the session ends', async () => {
  const renew = async (refreshToken: string, credentials = 'app:') => {
    const response = await post(
      '/oauth2/token',
      String(new URLSearchParams({ refresh_token: refreshToken, grant_type: 'refresh_token' })),
      { Authorization: `Basic ${btoa(credentials)}` },
    );
    return { status: response.status, ...(await response.json()) };
  };
  const account = { email: 'ben@example.com', password: 'Passw0rd!' };
  const { refreshToken } = (await ask('loginV2', account)).result as { refreshToken: string };
  expect(await renew(refreshToken, '')).toMatchObject({ status: 401 });
  const first = await renew(refreshToken);
  expect(await renew(refreshToken)).toMatchObject({ status: 400, error: 'invalid_grant' });

  const exchange = { email: account.email, token: first.access_token };
  expect(await ask('loginSessionViaWSO2Token', exchange)).toMatchObject({ statusCode: 'SUCCESS' });
  await post('/oidc/logout', String(new URLSearchParams({ id_token_hint: first.id_token })));
  expect((await ask('loginSessionViaWSO2Token', exchange)).statusCode).toBe('1111016');
  expect(await renew(first.refresh_token)).toMatchObject({ status: 200 });
});

it('lets a test change the next answers and see what was asked', async () => {
  await post('/control', { operation: 'getRewardInfo', times: 2, answer: { status: 426 } });
  await post('/control', { operation: 'getPointExchangeRate', drop: 'after' });
  expect((await ask('getRewardInfo', { a: 1 })).status).toBe(426);
  expect((await ask('getRewardInfo')).status).toBe(426);
  expect((await ask('getRewardInfo')).status).toBe(200);
  await expect(ask('getPointExchangeRate')).rejects.toThrow();
  await expect(ask('flyToTheMoon')).rejects.toThrow('flyToTheMoon');

  const asked = await fetch(`${sandbox.address}/control/requests?operation=getRewardInfo`);
  const requests = await asked.json();
  expect(requests).toHaveLength(3);
  expect(requests[0]).toMatchObject({ variables: { input: { a: 1 } }, headers: { token } });
});

it('gives what the last test left under way no answer of the next one', async () => {
  const left = request(`${sandbox.address}/graphql`, {
    method: 'POST',
    headers: { Expect: '100-continue' },
  });
  left.flushHeaders();
  await once(left, 'continue');
  await post('/control/reset', {});
  await signIn('ann');
  await post('/control', { operation: 'getAccountBalance', answer: { statusCode: 'closed' } });
  left.end(JSON.stringify({ query: '{ getAccountBalance { statusCode } }' }));
  const [response] = await once(left, 'response');
  await once(response.resume(), 'end');
  expect(await ask('getAccountBalance')).toMatchObject({ statusCode: 'closed' });
});

it('has every picture that its answers name', async () => {
  await signIn('hector');
  const held = { userId: 1002, merchantId: 2001 };
  const firstPage = { pageIndex: 1, pageSize: 10 };
  const answers = await Promise.all([
    ask('getWalletCards', {}, 'accounts'),
    ask('issueCardCheck'),
    ask('getBillPayCategories'),
    ask('getSupportedMultiCurrencies'),
    ask('getLinqoZoneAtHomeUser', { latitude: 25, longitude: -77 }),
    ask('getPaymentCode', { paymentCode: 'HARBOURCOFFEE0001' }),
    ask('getCouponByUserAndProduct', { ...held, idProducts: '' }),
    ask('getGiftPlimByUserAndMerchantId', held),
    ask('loadTicketList', { ...firstPage, lang: 'en', status: 'All', type: 'All' }),
  ]);
  const addresses = new Set(JSON.stringify(answers).match(/http[^"]+\/pictures\/[^"]+/g));
  const missing = await Promise.all(
    [...addresses].map(async (address) => {
      const response = await fetch(address);
      return response.ok && (await response.text()).startsWith('<svg') ? [] : [address];
    }),
  );
  expect(addresses.size).toBeGreaterThan(30);
  expect(missing.flat()).toEqual([]);
});

it('draws with what packages hold also when a script has loaded it', () => {
  const script = `
    import { tsImport } from 'tsx/esm/api';
    const { drawPicture } = await tsImport('./sandbox/pictures/index.ts', '${pathToFileURL('./')}');
    for (const name of ['service/top-up', 'flag/BS'])
      console.log(drawPicture(new URL('http://sandbox/pictures/' + name + '.svg')).body.slice(0, 4));`;
  const drawn = execFileSync(process.execPath, ['--input-type=module', '-e', script]);
  expect(drawn.toString()).toBe('<svg\n<svg\n');
});
