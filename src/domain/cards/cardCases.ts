import { CardGQL, defineCase, PaymentGQL, WalletGQL } from '@/api';
import { store } from '@/core';
import type { CardRecord } from './cardRecord';
import { paymentActions } from './paymentSlice';

type CardsWanted = {
  /** What they are for. Without a purpose the server gives all that the member has. */
  action?: 'PAYMENTMETHOD' | 'TRANSACTION' | 'WITHDRAW';
  accountSpecification?: 'All' | 'SD' | 'VP';
  /** Those that this store takes. */
  storeId?: number;
};

/** Only the whole list becomes the member's cards: else a payment could make one vanish. */
export const getCardList = defineCase('payment/getCardList', CardGQL.GetWalletCardsQuery, {
  input: ({ action, accountSpecification = 'All', storeId }: CardsWanted) => ({
    isRaw: true,
    accountSpecification,
    action,
    storeId,
  }),
  takes: ({ accounts }): CardRecord[] => (accounts ?? []).map(({ tokens }) => tokens ?? {}),
  applies(newCardList, { action, accountSpecification = 'All', storeId }) {
    if (!action && accountSpecification === 'All' && !storeId)
      store.dispatch(paymentActions.setCardList({ newCardList }));
  },
});

export const getDefaultVelmoCard = defineCase(
  'payment./getDefaultVelmoCard',
  CardGQL.GetDefaultVelmoCardQuery,
  {
    isBackground: true,
    takes: ({ accounts }): CardRecord => accounts?.[0]?.tokens ?? {},
    applies: (card) => void store.dispatch(paymentActions.setVelmoPlimDefault(card)),
  },
);

export const removeCard = defineCase('payment/removeCard', CardGQL.RemoveWalletCardMutation, {
  applies: (_result, { accountToken }) =>
    void store.dispatch(paymentActions.removeCardByTokenValue({ tokenValue: accountToken })),
});

export const getIssueCardCheck = defineCase('payment/issueCardCheck', WalletGQL.IssueCardCheck, {
  takes: ({ result }) => result ?? [],
  applies: (newIssueCardCheckList) =>
    void store.dispatch(paymentActions.setIssueCardCheckList({ newIssueCardCheckList })),
});

export const createIssueCard = defineCase('payment/issueCard', WalletGQL.IssueCard);

/** A card's balance, as it is at this moment. */
export const getBalance = defineCase('cardDetail/getBalance', CardGQL.GetBalanceMutation, {
  takes: ({ balance }) => Number(balance ?? 0),
});

/** By which newer operations name a card. */
export const getWalletSubsectionId = defineCase(
  'cardDetail/getWalletSubsectionId',
  PaymentGQL.GetWalletSubsectionIdQuery,
  {
    input: ({ tokenValue }: Pick<CardRecord, 'tokenValue'>) => ({ accountId: tokenValue ?? '' }),
    takes: ({ result }) => result ?? '',
  },
);

export const getAccountLimitInfo = defineCase(
  'cardDetail/getAccountLimitInfo',
  PaymentGQL.GetAccountLimitInfo,
);
