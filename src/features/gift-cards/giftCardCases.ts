import { defineCase, defineMoneyCase, GiftCardGQL, PaymentGQL } from '@/api';
import { type AuthRoot, authSelectors, convertToNumberSafely, memberId, store } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { receiverPlimIdOf, type GiftCardSaleDetail, type Purchase } from './purchase';

/** A gift card as it is sold at this moment. */
export const getGiftCardById = defineCase(
  'giftCard/getGiftCardById',
  GiftCardGQL.GetGiftCardByIdQuery,
  {
    input: ({ id }: { id: unknown }) => ({ idGiftItem: String(id), isGiftPlim: '1' }),
    takes({ result }): GiftCardSaleDetail {
      if (!result) throw new Error('There is no such gift card');
      return result;
    },
  },
);

type Bought = Pick<Purchase, 'giftCard' | 'amount' | 'recipient' | 'memo'> & {
  /** What the card pays: the price with the fee. */
  total: number;
  card: CardRecord;
  pin: string;
};

export const buyGiftCardByMoney = defineMoneyCase(
  'giftCard/buyGiftCardByMoney',
  PaymentGQL.BuyGiftCardByMoney,
  {
    input({ giftCard, amount, recipient, memo, total, card, pin }: Bought) {
      const account = authSelectors.getAccountInformation(store.getState<AuthRoot>());
      return {
        amount: String(total),
        amountOrigin: String(amount),
        giftId: String(giftCard.idGiftItem),
        isGiftPlim: String(giftCard.isGiftPlim),
        merchantId: String(giftCard.fkUser),
        senderPlimId: String(account?.fkPlim ?? ''),
        receiverPlimId: receiverPlimIdOf(recipient),
        userId: String(memberId()),
        sourceCardToken: card.tokenValue ?? '',
        paymentMethod: card.accountType ?? '',
        memo,
        walletPin: pin,
      };
    },
    takes: ({ result }) => convertToNumberSafely(result?.amount),
  },
);
