import { CardGQL, defineCase, invoke, PaymentGQL, WalletGQL } from '@/api';
import { store, toldFigure } from '@/core';
import { type CardRecord, isSameCard } from './cardRecord';
import { getDefaultVelmoCardState, paymentActions } from './paymentSlice';
import { AccountType } from './vocabulary';

type CardsWanted = {
  /** What they are for. Without a purpose the server gives all that the member has. */
  action?: 'PAYMENTMETHOD' | 'TRANSACTION' | 'WITHDRAW';
  accountSpecification?: 'All' | 'SD' | 'VP';
  /** Those that this store takes. */
  storeId?: number;
  /** Those that are left out, in the server's own words. */
  excludeCards?: unknown;
  appPlatform?: string;
};

/** Only the whole list becomes the member's cards: else a payment could make one vanish. */
const isWhole = ({ action, accountSpecification = 'All', storeId, excludeCards }: CardsWanted) =>
  !action && accountSpecification === 'All' && !storeId && !excludeCards;

/** The newest question for the whole list: answers to older ones, and to one before a removal, are too old. */
let newest: CardsWanted | undefined;

/** Another phone may have made another cash card the default: whoever names the cards names that, too. */
function noteDefault(cards: CardRecord[]) {
  const known = getDefaultVelmoCardState(store.getState());
  const defaults = cards.filter(
    ({ accountType, defaultCard }) => accountType === AccountType.DEFAULT_CASH_CARD && defaultCard,
  );
  if (defaults[0] && !defaults.some((card) => isSameCard(card, known)))
    store.dispatch(paymentActions.setVelmoPlimDefault(defaults[0]));
}

type Answer = { accounts?: readonly { tokens?: CardRecord | null }[] | null };
const list = {
  input(wanted: CardsWanted) {
    if (isWhole(wanted)) newest = wanted;
    const { accountSpecification = 'All', ...others } = wanted;
    return { ...others, isRaw: true, accountSpecification };
  },
  takes: ({ accounts }: Answer): CardRecord[] => (accounts ?? []).map(({ tokens }) => tokens ?? {}),
  applies(newCardList: CardRecord[], wanted: CardsWanted) {
    noteDefault(newCardList);
    if (wanted === newest) store.dispatch(paymentActions.setCardList({ newCardList }));
  },
};

export const getCardList = defineCase('payment/getCardList', CardGQL.GetWalletCardsQuery, list);
/** The same for whoever reads the cards in the state: no screen waits for it. */
export const refreshCardList = defineCase('payment/refreshCardList', CardGQL.GetWalletCardsQuery, {
  ...list,
  isBackground: true,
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
  counts: 'first',
  isFinal: true,
  applies(_result, { accountToken }) {
    newest = undefined;
    store.dispatch(paymentActions.removeCardByTokenValue({ tokenValue: accountToken }));
  },
});

export const getIssueCardCheck = defineCase('payment/issueCardCheck', WalletGQL.IssueCardCheck, {
  isBackground: true,
  takes: ({ result }) => result ?? [],
  applies: (newIssueCardCheckList) =>
    void store.dispatch(paymentActions.setIssueCardCheckList({ newIssueCardCheckList })),
});

export const createIssueCard = defineCase('payment/issueCard', WalletGQL.IssueCard, {
  counts: 'first',
});

/** A card's balance, as it is at this moment. */
export const getBalance = defineCase('cardDetail/getBalance', CardGQL.GetBalanceMutation, {
  isBackground: true,
  counts: 'latest',
  takes({ balance }) {
    const figure = toldFigure(balance);
    if (figure === undefined) throw new Error('The answer has no balance');
    return figure;
  },
  applies: (balance, { accountToken }) =>
    void store.dispatch(paymentActions.setBalance({ tokenValue: accountToken, balance })),
});

/** By which newer operations name a card. */
export async function subsectionOf({ tokenValue }: CardRecord) {
  const { result } = await invoke(PaymentGQL.GetWalletSubsectionIdQuery, {
    accountId: tokenValue ?? '',
  });
  if (!result) throw new Error('The card has no wallet subsection');
  return result;
}
export const getWalletSubsectionId = defineCase('cardDetail/getWalletSubsectionId', subsectionOf);

export const getAccountLimitInfo = defineCase(
  'cardDetail/getAccountLimitInfo',
  PaymentGQL.GetAccountLimitInfo,
);
