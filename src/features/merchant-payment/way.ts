import type { Outcome } from '@/api';
import { type AuthRoot, authSelectors, convertToNumberSafely, store } from '@/core';
import { getWalletSubsectionId } from '@/domain/cards/cardCases';
import { isCreditCard, type CardRecord } from '@/domain/cards/cardRecord';
import type { Discounts } from '@/domain/discounts/discounts';
import {
  calculateMerchantDiscountAmount,
  calculatePaymentAmount,
  hasCoupon,
  roundMoney,
} from '@/domain/paying/amounts';
import { getCreditCardFee } from '@/domain/paying/feeCases';
import type { PaymentWay, Quote } from '@/domain/paying/usePaying';
import {
  conductPaymentFormV1dot5,
  getPaymentFormV1dot5,
  type Paid,
  payByCode,
  paymentForms,
} from './merchantCases';
import { payOlder } from './olderPayment';
import { getPaymentVersion, hasExtras, type PaymentVersion } from './paymentVersion';
import { isTerminal, type PaymentTarget } from './target';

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

type Generation = {
  quote(target: PaymentTarget, choices: MerchantChoices): Promise<Outcome<MerchantQuote>>;
  pay(target: PaymentTarget, quote: MerchantQuote, pin: string): Promise<Outcome<Paid>>;
};

const number = convertToNumberSafely;
const accepted = <Result>(result: Result) => ({ kind: 'accepted', result }) as const;
const kindOf = (target: PaymentTarget) => (isTerminal(target) ? 'terminal' : 'merchant');
/** A total that the server didn't tell is no total of 0. */
const untold: Outcome<never> = {
  kind: 'refused',
  failure: new Error('The payment form has no total'),
};
const none = { couponDiscount: 0, giftCardDiscount: 0, pointDiscount: 0, fee: 0 };

/** Every figure is worked out here; the server knows the fee of a credit card alone. */
const onTheDevice: Generation = {
  async quote({ storeInfo }, choices) {
    const { amount: subTotal, card } = choices;
    const merchantDiscount = calculateMerchantDiscountAmount(storeInfo.storeDiscount, subTotal);
    const sum = calculatePaymentAmount({ ...choices, subTotal, merchantDiscount });
    const fee =
      card && isCreditCard(card)
        ? await getCreditCardFee({ merchant: storeInfo, amount: sum.totalAmount })
        : accepted(0);
    if (fee.kind !== 'accepted') return fee;
    return accepted({
      choices: {
        ...choices,
        // A coupon that leaves nothing to pay frees the gift cards again.
        giftCards: sum.giftCardDiscountAmount > 0 ? choices.giftCards : undefined,
        points: sum.redeemPointValue,
      },
      figures: {
        version: 1,
        subTotal,
        merchantDiscount,
        couponDiscount: sum.couponDiscountAmount,
        giftCardDiscount: sum.giftCardDiscountAmount,
        pointDiscount: sum.redeemPointDiscountValue,
        isDisabledPointRedemption: sum.isDisabledPointRedemption,
        fee: fee.result,
        grandTotal: roundMoney(sum.totalAmount + fee.result),
      },
    });
  },
  pay: payOlder,
};

/** The server works out everything, with the discounts that were chosen. */
const withDiscounts: Generation = {
  async quote({ storeInfo }, choices) {
    const { amount, coupon, giftCards = {}, points = 0 } = choices;
    const cards = Object.values(giftCards);
    const outcome = await getPaymentFormV1dot5({
      amount,
      merchantId: storeInfo.fkUser ?? -1,
      point: points,
      giftCards: cards.length
        ? cards.map((card) => ({
            id: card.id ?? '',
            typeGift: card.type ?? '',
            name: card.name ?? '',
            balance: number(card.cert_value),
          }))
        : null,
      coupon: hasCoupon(coupon)
        ? {
            id: number(coupon.idCoupon),
            couponType: number(coupon.couponType),
            voucherAmount: number(coupon.voucherAmount),
            percentOff: number(coupon.percentOff),
            image: coupon.logos,
            couponName: coupon.couponName,
            maxOff: number(coupon.maxOff),
            couponCode: coupon.couponCode,
          }
        : null,
    });
    if (outcome.kind !== 'accepted') return outcome;
    const form = outcome.result;
    if (form?.grandTotal == null) return untold;
    const subTotal = number(form.originalAmount ?? amount);
    const pointUse = number(form.pointUse);
    return accepted({
      choices: { ...choices, amount: subTotal, points: pointUse },
      figures: {
        version: 1.5,
        subTotal,
        grandTotal: number(form.grandTotal),
        fee: 0,
        merchantDiscount: calculateMerchantDiscountAmount(storeInfo.storeDiscount, subTotal),
        couponDiscount: number(form.couponTotal),
        giftCardDiscount: number(form.giftCardTotal),
        pointDiscount: number(form.pointAmountTotal),
        cashback: number(form.cashBackPoint),
        isAcceptPointRedemption: !!form.isAcceptPointRedemption,
        isDisabledPointRedemption: !number(form.redeemablePointAmount) && !pointUse,
      },
    });
  },
  pay({ storeInfo }, { choices }, pin) {
    const { card, coupon, giftCards = {}, amount, points = 0 } = choices;
    const cards = Object.values(giftCards);
    return conductPaymentFormV1dot5({
      amount,
      walletSessionId: card?.tokenValue ?? '',
      coupon: hasCoupon(coupon)
        ? { couponId: number(coupon.idCampaignSpecail), couponCode: coupon.couponCode ?? '' }
        : null,
      giftCards: cards.length
        ? cards.map(({ id, type }) => ({ id: id ?? '', typeGift: type ?? '' }))
        : null,
      merchantId: storeInfo.fkUser ?? 0,
      paymentMethod: card?.accountType ?? '',
      paymentFlow: 'APP_SCAN_TO_PAY',
      sessionId: authSelectors.getLoginInformation(store.getState<AuthRoot>())?.sessionID ?? '',
      point: points,
      terminalId: storeInfo.terminalId ?? '',
      pin,
    });
  },
};

/** A cash card alone: one form and one payment. */
const plain: Generation = {
  async quote(target, choices) {
    const { amount, card } = choices;
    const asked = { qrCode: target.qrCode ?? '', paymentAmount: amount };
    const [form, subsection] = await Promise.all([
      paymentForms[kindOf(target)](asked),
      getWalletSubsectionId({ tokenValue: card?.tokenValue }),
    ]);
    if (form.kind !== 'accepted') return form;
    if (subsection.kind !== 'accepted') return subsection;
    const { paymentAmount, grandTotal, rewardedAmount, supportedPaymentMethods } =
      form.result ?? {};
    if (grandTotal == null) return untold;
    const subTotal = number(paymentAmount ?? amount);
    return accepted({
      choices: { ...choices, points: 0 },
      figures: {
        ...none,
        version: 2,
        subTotal,
        grandTotal: number(grandTotal),
        merchantDiscount: calculateMerchantDiscountAmount(target.storeInfo.storeDiscount, subTotal),
        cashback: number(rewardedAmount),
        isAcceptPointRedemption: !!supportedPaymentMethods?.includes('REWARD_ACCOUNT'),
        isDisabledPointRedemption: false,
        walletSubsectionId: subsection.result,
      },
    });
  },
  pay: (target, { choices, figures }, pin) =>
    payByCode[kindOf(target)]({
      amount: choices.amount,
      qrCode: target.qrCode ?? '',
      pin,
      walletSubsectionId: figures.walletSubsectionId ?? '',
    }),
};

const generations: Record<PaymentVersion, Generation> = {
  1: onTheDevice,
  1.5: withDiscounts,
  2: plain,
};

/** Pays a merchant, whichever of the server's payments the card and the extras call for. */
export function payMerchant(
  target: PaymentTarget,
): PaymentWay<MerchantChoices, MerchantFigures, Paid> {
  // Without a code there is nothing that the newer payments could take.
  const versionOf = (choices: MerchantChoices) =>
    target.qrCode ? getPaymentVersion(choices.card?.accountType, hasExtras(choices)) : 1;
  return {
    quote: (choices) => generations[versionOf(choices)].quote(target, choices),
    pay: (quote, pin) => generations[quote.figures.version].pay(target, quote, pin),
  };
}
