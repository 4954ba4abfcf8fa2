import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '../store/store';

/** A card as its owner keeps it: it is known by its token. */
type WalletCard = { readonly tokenValue?: string | null };

export type WalletState = {
  cards: readonly WalletCard[];
  /** Which wallet subsection is shown for each card, by card id. */
  subsectionIds: Record<string, string | number>;
};

const initialState: WalletState = { cards: [], subsectionIds: {} };

export const walletSlice = createSlice({
  name: 'wallet',
  reducerPath: 'walletState',
  initialState,
  reducers: {
    setAllCards(state, { payload }: PayloadAction<WalletState['cards']>) {
      return { ...state, cards: payload };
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
  selectCards: (root: Root) => root.walletState?.cards,
  selectCard: (root: Root, token: string) =>
    root.walletState?.cards.find(({ tokenValue }) => tokenValue === token),
  selectSubsectionIds: (root: Root) => root.walletState?.subsectionIds,
  selectSubsectionId: (root: Root, cardId: string) => root.walletState?.subsectionIds[cardId],
};
