import { getWalletSubsectionId } from '@/domain/cards/cardCases';
import { toldPrice } from '@/domain/paying/figures';
import { payByCode, paymentForms } from './merchantCases';
import { kindOf } from './target';
import { accepted, noTotal } from '@/domain/paying/outcomes';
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
    const { paymentAmount, rewardedAmount, supportedPaymentMethods, withdrawFee } =
      form.result ?? {};
    const grandTotal = toldPrice(form.result?.grandTotal);
    // Nothing is taken off that could have left 0.
    if (!grandTotal) return noTotal;
    return accepted({
      choices,
      figures: {
        version: 2,
        subTotal: toldPrice(paymentAmount) || amount,
        grandTotal,
        fee: 0,
        feeWithin: toldPrice(withdrawFee),
        couponDiscount: 0,
        giftCardDiscount: 0,
        pointDiscount: 0,
        cashback: rewardedAmount ?? 0,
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
  telling: { useServerMessage: true },
};
