import { jsonText } from '@/api';
import { type AuthRoot, authSelectors, convertToNumberSafely as number, store } from '@/core';
import { isCreditCard } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';
import { WalletItem } from '@/domain/cards/WalletItem';
import {
  calculateMerchantDiscountAmount,
  calculatePaymentAmount,
  hasCoupon,
  roundMoney,
  shareGiftCards,
} from '@/domain/paying/amounts';
import { getCreditCardFee } from '@/domain/paying/feeCases';
import { randomUUID } from '@/platform/uuid';
import { payTheOlderWay } from './merchantCases';
import { accepted } from '@/domain/paying/outcomes';
import { isTerminal } from './target';
import type { Generation, MerchantQuote } from './way';

/** The amount before any discount, and the discounts as JSON texts. */
function requestOf({ choices, figures }: MerchantQuote, pin: string) {
  const { coupon, giftCards = {}, points = 0, amount } = choices;
  const card = new WalletItem(choices.card);
  const account = authSelectors.getAccountInformation(store.getState<AuthRoot>());
  const shares = shareGiftCards(giftCards, figures.giftCardDiscount);
  return {
    amountOrigin: amount,
    couponArray: hasCoupon(coupon)
      ? jsonText([
          {
            idCouponsTransaction: number(coupon.idCampaignSpecail),
            couponCode: coupon.couponCode,
            couponType: coupon.couponType == null ? undefined : number(coupon.couponType),
          },
        ])
      : ('' as const),
    giftPlimArray: figures.giftCardDiscount
      ? jsonText(
          shares.map(({ card: giftCard, amount: share }) => ({
            transId: giftCard.id ?? '',
            currency: giftCard.currency || card.currency || account?.locale?.currency || '',
            amount: share,
            typeGift: giftCard.type ?? '',
            userId: account?.idUsers ?? -1,
          })),
        )
      : ('' as const),
    plimInfo: card.accountId
      ? jsonText({
          orderID: randomUUID(),
          amount: figures.grandTotal,
          channel: card.getChannel(),
        })
      : ('' as const),
    paymentMethod: card.accountTypeString || AccountType.DEFAULT_CASH_CARD,
    pointRedeem: points,
    sourceCardToken: card.velmoPlimToken,
    walletPin: pin,
  };
}

/**
 * Takes every card that the others don't, and every payment in a store. The figures are worked out here;
 * the server knows the fee of a credit card alone.
 */
export const olderPayment: Generation = {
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

  pay(target, quote, pin) {
    const root = store.getState<AuthRoot>();
    const request = requestOf(quote, pin);
    if (isTerminal(target))
      return payTheOlderWay.terminal({
        ...request,
        sessionId: authSelectors.getLoginInformation(root)?.sessionID ?? '',
        terminalId: target.storeInfo.terminalId ?? '',
      });
    return payTheOlderWay.merchant({
      ...request,
      sessionId: authSelectors.getAccountInformation(root)?.sessionID ?? '',
      fkMerchantId: target.storeInfo.fkUser ?? -1,
      isScanToPay: !!target.qrCode,
    });
  },

  telling: ({ card }) => ({ card, isPaymentFlow: true }),
};
