import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { Selected } from '@/api/registry';
import { __isOndaloTenant, type Holding, renewed } from '@/core';
import { isSameCard, type CardRecord } from './cardRecord';
import { AccountType } from './vocabulary';

/** A card that the member may have issued. */
export type CardConfigRecord = Partial<
  Selected<{
    id: 'number';
    code: 'text';
    name: 'text';
    enabled: 'flag';
    accountType: 'text';
    bgImgUrl: 'text';
    iconImgUrl: 'text';
    textColor: 'text';
    cardType: 'text';
  }>
>;

/** The member's cards, wherever they are shown. What may pay at a certain store is asked for there. */
type PaymentState = {
  /** The kinds that the member may add by hand, in the order in which they are offered. */
  addCardTypes: AccountType[];
  cardList: CardRecord[];
  issueCardCheck: readonly CardConfigRecord[];
  /** The cash card that pays unless another is chosen; empty when the member has none. */
  defaultCard?: CardRecord;
};

const initialState: PaymentState = {
  addCardTypes: __isOndaloTenant
    ? [AccountType.CREDIT_CARD]
    : [AccountType.CREDIT_CARD, AccountType.BANK_CARD],
  cardList: [],
  issueCardCheck: [],
};

const slice = createSlice({
  name: 'payment',
  initialState,
  reducers: {
    setCardList(state, { payload }: PayloadAction<{ newCardList?: CardRecord[] }>) {
      const known = original(state)?.cardList ?? [];
      const cards = (payload.newCardList ?? []).map((card) =>
        renewed(known.find((old) => isSameCard(old, card)) ?? card, card),
      );
      state.cardList = renewed(known, cards);
    },
    setBalance(state, { payload }: PayloadAction<{ tokenValue: string; balance: number }>) {
      for (const card of [state.defaultCard, ...state.cardList])
        if (card?.tokenValue === payload.tokenValue) card.balance = payload.balance;
    },
    setIssueCardCheckList(
      state,
      { payload }: PayloadAction<{ newIssueCardCheckList?: readonly CardConfigRecord[] }>,
    ) {
      const told = payload.newIssueCardCheckList ?? [];
      Object.assign(state, { issueCardCheck: renewed(original(state)?.issueCardCheck, told) });
    },
    setVelmoPlimDefault(state, { payload }: PayloadAction<CardRecord>) {
      state.defaultCard = renewed(original(state)?.defaultCard, payload);
    },
    /** One that has just come. A card that may be had once is offered no more. */
    addNewCardToList(
      { cardList, addCardTypes },
      { payload: { position, newCard } }: PayloadAction<{ position: number; newCard: CardRecord }>,
    ) {
      if (position >= 0 && position <= cardList.length) cardList.splice(position, 0, newCard);
      const offered = addCardTypes.indexOf(AccountType.SAND_DOLLAR_CARD);
      const isHad = !__isOndaloTenant || newCard.accountType === AccountType.SAND_DOLLAR_CARD;
      if (isHad && offered >= 0) addCardTypes.splice(offered, 1);
    },
    removeCardFromList({ cardList }, { payload }: PayloadAction<{ position: number }>) {
      if (payload.position >= 0) cardList.splice(payload.position, 1);
    },
    removeCardByTokenValue(state, { payload }: PayloadAction<{ tokenValue: string }>) {
      state.cardList = state.cardList.filter(({ tokenValue }) => tokenValue !== payload.tokenValue);
    },
  },
});

export const paymentSlice = { ...slice, survivesRestart: true };
export const paymentActions = slice.actions;

type Root = Holding<typeof paymentSlice>;
export const getCardListState = (root: Root) => root.payment.cardList;
export const getIssueCardCheckListState = (root: Root) => root.payment.issueCardCheck;
export const getAddCardTypesState = (root: Root) => root.payment.addCardTypes;
/** Nothing for a member without a cash card. */
export const getDefaultVelmoCardState = ({ payment }: Root): CardRecord | undefined =>
  payment.defaultCard?.tokenValue ? payment.defaultCard : undefined;
