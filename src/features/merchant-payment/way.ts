import type { ErrorOptions, Outcome } from '@/api';
import { roundMoney } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { Discounts } from '@/domain/discounts/discounts';
import { discountsAnew } from '@/domain/discounts/discountsAnew';
import { accepted } from '@/domain/paying/outcomes';
import { agreedIn } from '@/domain/paying/sumUp';
import type { PaymentWay, Quote } from '@/domain/paying/usePaying';
import { discountedPayment } from './discountedPayment';
import { findMerchant } from './merchantAnew';
import type { Paid } from './merchantCases';
import { olderPayment } from './olderPayment';
import { getPaymentVersion, hasExtras, type PaymentVersion } from './paymentVersion';
import { plainPayment } from './plainPayment';
import type { PaymentTarget } from './target';

export type MerchantChoices = Discounts & {
  card?: CardRecord;
  amount: number;
  /** What one of the chosen points is worth. */
  pointRate?: number;
};

export type MerchantFigures = {
  version: PaymentVersion;
  subTotal: number;
  grandTotal: number;
  /** Of a credit card. */
  fee: number;
  /** The server's own, which is part of the total and has no line. */
  feeWithin?: number;
  /** What the merchant takes off by itself: the difference of all the others. */
  merchantDiscount: number;
  couponDiscount: number;
  giftCardDiscount: number;
  pointDiscount: number;
  /** Asked for by itself where the quote doesn't tell it. */
  cashback?: number;
  /** Told by the newer payments; for the older one it is the merchant's own setting. */
  isAcceptPointRedemption?: boolean;
  isDisabledPointRedemption: boolean;
  /** By this id the newest payment names the card. */
  walletSubsectionId?: string;
};

export type MerchantQuote = Quote<MerchantChoices, MerchantFigures>;

type Figures = Omit<MerchantFigures, 'merchantDiscount'>;

/** One of the server's payments. */
export type Generation = {
  quote(
    target: PaymentTarget,
    choices: MerchantChoices,
  ): Promise<Outcome<Quote<MerchantChoices, Figures>>>;
  pay(target: PaymentTarget, quote: MerchantQuote, pin: string): Promise<Outcome<Paid>>;
  telling?: ErrorOptions;
};

const generations: Record<PaymentVersion, Generation> = {
  1: olderPayment,
  1.5: discountedPayment,
  2: plainPayment,
};

/** So that the figures add up, whoever has rounded them. */
function merchantDiscountOf({ subTotal, fee, feeWithin = 0, ...figures }: Figures): number {
  const { grandTotal, couponDiscount, giftCardDiscount, pointDiscount } = figures;
  const others = couponDiscount + giftCardDiscount + pointDiscount;
  return Math.max(0, roundMoney(subTotal + fee + feeWithin - grandTotal - others));
}

/** Pays a merchant, whichever of the server's payments the card and the extras call for. */
export function payMerchant(
  target: PaymentTarget,
): PaymentWay<MerchantChoices, MerchantFigures, Paid> {
  // Without a code there is nothing that the newer payments could take.
  const versionOf = (choices: MerchantChoices) =>
    target.qrCode ? getPaymentVersion(choices.card?.accountType, hasExtras(choices)) : 1;

  async function quote(choices: MerchantChoices): Promise<Outcome<MerchantQuote>> {
    const version = versionOf(choices);
    const outcome = await generations[version].quote(target, choices);
    // Where the server leaves none of the extras, another payment takes the card.
    if (outcome.kind !== 'accepted') return outcome;
    const { choices: taken, figures } = outcome.result;
    if (versionOf(taken) !== version) return quote(taken);
    const merchantDiscount = merchantDiscountOf(figures);
    return accepted({ choices: taken, figures: { ...figures, merchantDiscount } });
  }
  /** The older payment's discount is worked out here. */
  async function targetAnew(choices: MerchantChoices): Promise<Outcome<PaymentTarget>> {
    if (versionOf(choices) !== 1) return accepted(target);
    const merchant = await findMerchant(target, choices.card);
    if (merchant.kind !== 'accepted') return merchant;
    const { storeDiscount } = merchant.result;
    return accepted({ ...target, storeInfo: { ...target.storeInfo, storeDiscount } });
  }

  return {
    quote,
    async quoteAnew(choices) {
      const [now, chosen] = await Promise.all([
        targetAnew(choices),
        discountsAnew(choices, { merchantId: target.storeInfo.fkUser ?? -1 }),
      ]);
      if (now.kind !== 'accepted') return now;
      return chosen.kind === 'accepted' ? payMerchant(now.result).quote(chosen.result) : chosen;
    },
    settles: agreedIn,
    pay: (paid, pin) => generations[paid.figures.version].pay(target, paid, pin),
    telling: ({ figures }) => generations[figures.version].telling ?? {},
  };
}
