import { convertToNumberSafely as number } from '@/core';
import { getWalletSubsectionId } from '@/domain/cards/cardCases';
import { calculateMerchantDiscountAmount } from '@/domain/paying/amounts';
import { payByCode, paymentForms } from './merchantCases';
import { kindOf } from './target';
import { accepted, untold } from '@/domain/paying/outcomes';
import type { Generation } from './way';

/** A cash card alone: one form and one payment. */
export const plainPayment: Generation = {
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
      choices,
      figures: {
        version: 2,
        subTotal,
        grandTotal: number(grandTotal),
        fee: 0,
        merchantDiscount: calculateMerchantDiscountAmount(target.storeInfo.storeDiscount, subTotal),
        couponDiscount: 0,
        giftCardDiscount: 0,
        pointDiscount: 0,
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
  telling: ({ card }) => ({ card, useServerMessage: true }),
};
