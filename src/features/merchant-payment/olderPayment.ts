import { jsonText } from '@/api';
import { type AuthRoot, authSelectors, store } from '@/core';
import { AccountType } from '@/domain/cards/vocabulary';
import { WalletItem } from '@/domain/cards/WalletItem';
import { calculateMerchantDiscountAmount } from '@/domain/paying/amounts';
import { accepted } from '@/domain/paying/outcomes';
import { sumUp } from '@/domain/paying/sumUp';
import { writeDiscounts } from '@/domain/paying/writeDiscounts';
import { randomUUID } from '@/platform/uuid';
import { payTheOlderWay } from './merchantCases';
import { isTerminal } from './target';
import type { Generation, MerchantQuote } from './way';

/** The amount before any discount, and the discounts as JSON texts. */
function requestOf({ choices, figures }: MerchantQuote, pin: string) {
  const card = new WalletItem(choices.card);
  return {
    amountOrigin: choices.amount,
    ...writeDiscounts(choices, figures, card.currency),
    plimInfo: card.accountId
      ? jsonText({
          orderID: randomUUID(),
          amount: figures.grandTotal,
          channel: card.getChannel(),
        })
      : ('' as const),
    paymentMethod: card.accountTypeString || AccountType.DEFAULT_CASH_CARD,
    pointRedeem: choices.points ?? 0,
    sourceCardToken: card.velmoPlimToken,
    walletPin: pin,
  };
}

/** Takes every card that the others don't, and every payment in a store. */
export const olderPayment: Generation = {
  async quote({ storeInfo: merchant }, choices) {
    const { amount: subTotal } = choices;
    const merchantDiscount = calculateMerchantDiscountAmount(merchant.storeDiscount, subTotal);
    const sum = await sumUp(choices, { merchant, subTotal, merchantDiscount });
    if (sum.kind !== 'accepted') return sum;
    const { choices: taken, figures } = sum.result;
    return accepted({ choices: taken, figures: { ...figures, version: 1 } });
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

  telling: { isPaymentFlow: true },
};
