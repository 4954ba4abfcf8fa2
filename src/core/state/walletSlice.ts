import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '../store/store';

export type WalletState = {
  /** Which wallet subsection is shown for each card, by card id. */
  subsectionIds: Record<string, string | number>;
};

const initialState: WalletState = { subsectionIds: {} };

export const walletSlice = createSlice({
  name: 'wallet',
  reducerPath: 'walletState',
  initialState,
  reducers: {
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
  },
});

export const walletActions = walletSlice.actions;

type Root = Partial<Holding<typeof walletSlice>>;
export const walletSelectors = {
  selectState: (root: Root) => root.walletState,
  selectSubsectionIds: (root: Root) => root.walletState?.subsectionIds,
  selectSubsectionId: (root: Root, cardId: string) => root.walletState?.subsectionIds[cardId],
};
