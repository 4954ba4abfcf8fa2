import { defineCase, defineMoneyCase, invoke, LoadGQL, PaymentGQL } from '@/api';
import { convertToNumberSafely, logger, sessionId, roundMoney } from '@/core';
import { subsectionOf } from '@/domain/cards/cardCases';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { toldFee, toldPrice } from '@/domain/paying/figures';
import type { MoveFigures } from '@/domain/paying/useMoveMoney';
import { WalletItem } from '@/domain/cards/WalletItem';

export type Load = { amount: number; source: CardRecord; target: CardRecord };
type Paid = Load & { pin: string };

function withFee(amount: number, told: unknown): MoveFigures {
  const fee = toldFee(told);
  if (fee === undefined) throw new Error("The fee can't be read");
  return { fee, total: roundMoney(amount + fee) };
}

export const getLoadFee = defineCase(
  'loadFromCard/getLoadFee',
  async ({ amount, source }: Load) => {
    const remitterPaymentMethod = source.accountType ?? '';
    const { result } = await invoke(LoadGQL.GetLoadFee, { amount, remitterPaymentMethod });
    return withFee(amount, result?.totalFee);
  },
);

export const getLoadFeeLegacy = defineCase(
  'loadFromCard/getLoadFeeLegacy',
  async ({ amount, source }: Load) => {
    const cardType = source.accountType ?? '';
    const { result } = await invoke(LoadGQL.GetLoadFeeLegacy, { amount, cardType });
    return withFee(amount, result?.feeInfo?.totalFee);
  },
);

/** Where it can't be had, the server judges whether a load can do without. */
const subsectionIfAny = (card: CardRecord) =>
  subsectionOf(card).catch((error: Error) => {
    logger.error('No wallet subsection:', error.message);
    return '';
  });

async function subsectionsOf({ source, target }: Load) {
  const [remitterWalletSubsection, beneficiaryWalletSubsection] = await Promise.all([
    subsectionIfAny(source),
    subsectionIfAny(target),
  ]);
  return { remitterWalletSubsection, beneficiaryWalletSubsection };
}

/** What a load from a credit card comes to. */
export const getConfirmTransferForm = defineCase(
  'loadFromCard/getConfirmTransferForm',
  async (load: Load): Promise<MoveFigures> => {
    const accounts = await subsectionsOf(load);
    const { result } = await invoke(LoadGQL.GetConfirmTransferForm, {
      amount: load.amount,
      ...accounts,
    });
    return { fee: toldFee(result?.fee), total: toldPrice(result?.grandTotal) };
  },
);

/** From the member's Sand Dollar card to the cash card. */
export const loadFromCard = defineMoneyCase('loadFromCard/loadFromCard', LoadGQL.LoadFromCard, {
  input: ({ amount, source, target, pin }: Paid) => ({
    amount,
    beneficiaryCardType: target.accountType ?? '',
    beneficiaryWalletSessionId: target.tokenValue ?? '',
    remitterCardType: source.accountType ?? '',
    remitterWalletSessionId: source.tokenValue ?? '',
    pin,
  }),
  takes: ({ result }) => ({ fee: result?.fee }),
});

export const conductTransferFromCreditCardToCashCard = defineMoneyCase(
  'loadFromCard/conductTransferFromCreditCardToCashCard',
  LoadGQL.ConductTransferFromCreditCardToCashCard,
  {
    input: async ({ pin, ...load }: Paid) => ({
      amount: load.amount,
      ...(await subsectionsOf(load)),
      pin,
    }),
    takes: ({ result }) => ({ amount: result?.amount, fee: result?.totalFee }),
  },
);

/** Between all other cards. A one-time code may stand in for the PIN. */
export const loadWithSavingCard = defineMoneyCase(
  'loadFromCard/loadWithSavingCard',
  LoadGQL.LoadWithSavingCardCard,
  {
    input: ({ amount, source, target, pin, channel }: Paid & { channel?: string }) => ({
      amount,
      sourceCardToken: source.tokenValue ?? '',
      destCardToken: target.tokenValue ?? '',
      walletPin: pin,
      channel: channel ?? new WalletItem(source).getChannel(),
      sessionId: sessionId(),
    }),
    takes: () => ({}),
  },
);

/** What an exchange between the saving card and another comes to; without an amount, its rate. */
export const getEstimateLoad = defineCase('loadFromCard/getEstimateLoad', LoadGQL.GetEstimateLoad, {
  input: ({ amount, source, target }: Load) => ({
    amount: String(amount),
    destToken: target.tokenValue ?? undefined,
    sourceToken: source.tokenValue ?? undefined,
  }),
  takes: ({ result }): MoveFigures => ({
    rate: result?.estimatedExchangeRate,
    fee: toldFee(result?.estimatedFee),
    total: toldPrice(result?.youPay),
    arrives: toldPrice(result?.youGet),
  }),
});

/** The fewest points that become money. */
export const getMinPointToConvert = defineCase(
  'loadFromCard/getMinPointToConvert',
  LoadGQL.GetMinPointToConvert,
  { isBackground: true, takes: ({ result }) => convertToNumberSafely(result?.min) },
);

/** What points are worth in money, all of them and one. */
export const getGrandTotal = defineCase(
  'loadFromCard/getGrandTotal',
  async ({ points }: { points: number }): Promise<MoveFigures> => {
    const { result: pointsForOne } = await invoke(PaymentGQL.GetPointExchangeQuery);
    const worth = 1 / convertToNumberSafely(pointsForOne);
    if (!(worth > 0 && worth < Infinity)) throw new Error('Points are worth nothing at present');
    // Most are worth whole cents.
    const rate = roundMoney(worth) || worth;
    if (!points) return { rate, total: 0 };
    const asked = { amount: points, exchangeRate: rate, fee: 0 };
    const { result } = await invoke(LoadGQL.GetGrandTotal, asked);
    return { rate, total: toldPrice(result?.total) };
  },
);

export const fundCashCardByPoint = defineMoneyCase(
  'loadFromCard/fundCashCardByPoint',
  LoadGQL.FundCashCardByPoint,
  {
    input: ({ points, target, pin }: { points: number; target: CardRecord; pin: string }) => ({
      cardToken: target.tokenValue ?? '',
      points,
      walletPin: pin,
    }),
    takes: ({ result }) => ({ amount: result?.totalAmount }),
  },
);

/** Which ways to load a card the platform offers at present. */
export const getPaymentMethodConfig = defineCase(
  'payment/getPaymentMethodConfig',
  PaymentGQL.GetPaymentMethodConfig,
);
