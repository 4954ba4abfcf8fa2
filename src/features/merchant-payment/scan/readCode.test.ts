import { SAND_DOLLAR_PATTERN, store } from '@/core';
import { getCardList } from '@/domain/cards/cardCases';
import { getCardListState } from '@/domain/cards/paymentSlice';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { setUpStore } from '../../../../tests/store';
import { readCode } from './readCode';

runSandbox();

beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

async function cardOfKind(kind: string) {
  await getCardList({});
  return getCardListState(store.getState()).find(({ accountType }) => accountType === kind);
}

it('waits for the card that pays, and tells of whom the code is', async () => {
  const card = await sandbox.hold({ operation: 'getDefaultVelmoPlim' });
  const reading = readCode(' HARBOURCOFFEE0001 ', {});
  await card.comes();
  expect(await reading).toMatchObject({
    kind: 'leads',
    to: {
      opens: 'scanQRAmountInput',
      params: {
        target: {
          qrCode: 'HARBOURCOFFEE0001',
          paymentType: 17,
          storeInfo: { plimName: 'Harbour Coffee' },
        },
        card: { accountType: 'VP' },
      },
    },
  });
  const [asked] = await sandbox.requests('getPaymentCode');
  expect(asked?.variables).toMatchObject({
    input: { paymentCode: 'HARBOURCOFFEE0001', cardToken: expect.stringMatching(/^card-/) },
  });
});

const address = `ondalo+77${SAND_DOLLAR_PATTERN}`;
const terminal = 'scanTerminalSDQRCodeBySDCard';

it.each([
  // From the transfer, money goes to addresses of others alone; from elsewhere, to none of them.
  ['SD', true, 'zudo:qr/SOMEONE?amount=25', 'zudo:qr/SOMEONE?amount=25', 'scanQrBySDCard', 25],
  ['SD', true, `zudo:qr/A=${'9'.repeat(400)}`, `zudo:qr/A=${'9'.repeat(400)}`, 'scanQrBySDCard', 7],
  ['SD', true, 'zudo:qr/José', 'zudo:qr/José', 'scanQrBySDCard', 7],
  ['SD', true, 'abcDEF123456', 'zudo:qr/ABCDEF123456', 'scanQrBySDCard', 7],
  ['SD', true, 'ZUDO:QR/Ann', 'zudo:qr/Ann', 'scanQrBySDCard', 7],
  ['SD', false, address.toUpperCase(), `zudo:qr/${address}`, terminal, 7],
  ['SD', false, `${address}?amount=12.5`, `zudo:qr/${address}?amount=12.5`, terminal, 7],
  ['SD', false, 'SHOP+INV', 'SHOP+INV', terminal, 7],
  ['VP', false, address],
  ['VP', true, 'zudo:qr/SOMEONE'],
  ['SD', false, 'zudo:qr/SOMEONE'],
  ['SD', false, 'zudo:qr/SOMEONE?memo=shop+inv'],
  ['SD', false, `zudo:qr/SOMEONE?memo=${address}`],
  // Reads SOMEONE.
  ['SD', true, 'zudo:qr/\u202eENOEMOS'],
  ['SD', true, 'zudo:qr/SOME\u200bONE'],
  ['SD', true, 'zudo:qr/\u3164'],
  ['SD', true, 'zudo:qr/?amount=25'],
  ['SD', true, address],
  ['SD', true, 'HARBOURCOFFEE0001'],
  ['VP', false, 'NOBODYSCODE000001'],
  ['VP', false, 'NOT A CODE'],
])('with a card %s, sending to others %s, reads %s', async (kind, isToOthers, code, ...leads) => {
  const [qrCode, interactionType, initialAmount] = leads;
  const sourceCard = await cardOfKind(kind);
  const reading = await readCode(code, {
    sourceCard,
    onlyTransferToExternal: isToOthers,
    initialAmount: 7,
  });
  const params = { sourceCard, qrCode, interactionType, initialAmount };
  expect(reading).toMatchObject(
    qrCode ? { kind: 'leads', to: { opens: 'transferFormScreen', params } } : { kind: 'invalid' },
  );
});

it.each([
  [
    'asks for a verified identity',
    { answer: { status: 0, statusCode: 'kyc_lv2_required' } },
    false,
  ],
  ['breaks down', { status: 500 }, true],
  ['never answers', { drop: 'before' }, true],
] as const)('calls no code invalid when the server %s', async (_, change, isWorthAnotherTry) => {
  await sandbox.change({ operation: 'getPaymentCode', ...change });
  expect(await readCode('BAYJEWELLERS00001', {})).toMatchObject({
    kind: 'failed',
    isWorthAnotherTry,
  });
});

it('pays nobody whom the server has no number of', async () => {
  await sandbox.change({ operation: 'getPaymentCode', answer: { result: {} } });
  expect(await readCode('HARBOURCOFFEE0001', {})).toEqual({ kind: 'invalid' });
});
