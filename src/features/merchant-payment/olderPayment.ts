import { jsonText, type Outcome } from '@/api';
import { type AuthRoot, authSelectors, convertToNumberSafely, store } from '@/core';
import { WalletItem } from '@/domain/cards/WalletItem';
import { AccountType } from '@/domain/cards/vocabulary';
import { hasCoupon, shareGiftCards } from '@/domain/paying/amounts';
import { currencyOf } from '@/domain/paying/feeCases';
import { randomUUID } from '@/platform/uuid';
import { payTheOlderWay, type Paid } from './merchantCases';
import { isTerminal, type PaymentTarget } from './target';
import type { MerchantQuote } from './way';

/** What the older payments ask for: the amount before any discount, and the discounts as JSON texts. */
function requestOf(target: PaymentTarget, { choices, figures }: MerchantQuote, pin: string) {
  const { coupon, giftCards = {}, points = 0, amount } = choices;
  const card = new WalletItem(choices.card);
  const root = store.getState<AuthRoot>();
  const account = authSelectors.getAccountInformation(root);
  const shares = shareGiftCards(giftCards, figures.giftCardDiscount);
  return {
    amountOrigin: amount,
    couponArray: hasCoupon(coupon)
      ? jsonText([
          {
            idCouponsTransaction: Number(coupon.idCampaignSpecail),
            couponCode: coupon.couponCode,
            couponType: convertToNumberSafely(coupon.couponType),
          },
        ])
      : ('' as const),
    giftPlimArray: figures.giftCardDiscount
      ? jsonText(
          shares.map(({ card: giftCard, amount: share }) => ({
            transId: giftCard.id ?? '',
            currency: giftCard.currency || card.currency || currencyOf(target.storeInfo),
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

/** Takes every card that the others don't, and every payment in a store. */
export function payOlder(
  target: PaymentTarget,
  quote: MerchantQuote,
  pin: string,
): Promise<Outcome<Paid>> {
  const root = store.getState<AuthRoot>();
  const request = requestOf(target, quote, pin);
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
}
