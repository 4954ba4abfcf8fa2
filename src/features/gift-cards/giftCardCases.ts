import {
  defineCase,
  defineMoneyCase,
  type Failure,
  GiftCardGQL,
  hasOwnWords,
  instanceOfErrorGraphQL,
  isRefusal,
  PaymentGQL,
} from '@/api';
import { type AuthRoot, authSelectors, memberId, store } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { receiverPlimOf, type GiftCardSaleDetail, type Purchase } from './purchase';

/** A gift card as it is sold at this moment. */
export const getGiftCardById = defineCase(
  'giftCard/getGiftCardById',
  GiftCardGQL.GetGiftCardByIdQuery,
  {
    input: ({ id }: { id: unknown }) => ({ idGiftItem: String(id), isGiftPlim: '1' }),
    takes({ result }): GiftCardSaleDetail {
      if (!result) throw { statusCode: 'gift_card_not_found' };
      return result;
    },
  },
);

/** Whether the server has said that there is no such gift card, and not only that something broke. */
export const isNotSold = (failure: Failure | undefined): boolean =>
  !!failure &&
  !(failure instanceof Error) &&
  !instanceOfErrorGraphQL(failure) &&
  isRefusal(failure) &&
  !hasOwnWords({ kind: 'refused', failure });

type Bought = Pick<Purchase, 'giftCard' | 'amount' | 'recipient' | 'memo'> & {
  /** What the card pays: the price with the fee. */
  total: number;
  card: CardRecord;
  pin: string;
};

/** What isn't known is left out. */
const known = (value: unknown) => (value == null || value === '' ? undefined : String(value));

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
        isGiftPlim: known(giftCard.isGiftPlim),
        merchantId: known(giftCard.fkUser),
        senderPlimId: known(account?.fkPlim),
        receiverPlimId: known(receiverPlimOf(recipient)),
        userId: String(memberId()),
        sourceCardToken: known(card.tokenValue),
        paymentMethod: known(card.accountType),
        memo,
        walletPin: pin,
      };
    },
  },
);
