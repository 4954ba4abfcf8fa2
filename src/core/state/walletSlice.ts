import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '../store/store';

/** What this slice needs to know of a card record. */
type Card = { tokenValue?: string | null };

export type WalletState = {
  cards: Card[];
  /** Which wallet subsection is shown for each card, by card id. */
  subsectionIds: Record<string, string | number>;
};

const initialState: WalletState = { cards: [], subsectionIds: {} };

export const walletSlice = createSlice({
  name: 'wallet',
  reducerPath: 'walletState',
  initialState,
  reducers: {
    setAllCards(state, { payload }: PayloadAction<Card[]>) {
      state.cards = payload;
    },
    setAllSubsectionIds(
      state,
      { payload }: PayloadAction<{ subsectionIds: WalletState['subsectionIds'] }>,
    ) {
      state.subsectionIds = payload.subsectionIds;
    },
    setSubsectionId(
      state,
      { payload }: PayloadAction<{ cardId: string; subsectionId: string | number }>,
    ) {
      state.subsectionIds[payload.cardId] = payload.subsectionId;
    },
    clearAll: () => initialState,
  },
});

export const walletActions = walletSlice.actions;

type Root = Partial<Holding<typeof walletSlice>>;
export const walletSelectors = {
  selectState: (root: Root) => root.walletState,
  selectSubsectionIds: (root: Root) => root.walletState?.subsectionIds,
  selectSubsectionId: (root: Root, cardId: string) => root.walletState?.subsectionIds[cardId],
  selectCards: (root: Root) => root.walletState?.cards,
  selectCard: (root: Root, tokenValue: string) =>
    root.walletState?.cards.find((card) => card.tokenValue === tokenValue),
};
