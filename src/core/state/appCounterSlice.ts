import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '../store/store';

type AppCounterState = {
  notificationUnread: number;
  /** Of all conversations; chat keeps it up to date. */
  messageUnread: number;
  /** The highest notification id that has been counted. */
  lastNotification?: number;
  productInShoppingCard: number;
};

const initialState: AppCounterState = {
  notificationUnread: 0,
  messageUnread: 0,
  lastNotification: undefined,
  productInShoppingCard: 0,
};

const slice = createSlice({
  name: 'appCounterReducer',
  initialState,
  reducers: {
    updateNotificationUnread(
      state,
      { payload }: PayloadAction<{ notificationUnread?: number | null }>,
    ) {
      state.notificationUnread = payload.notificationUnread || 0;
    },
    updateMessageUnread(state, { payload }: PayloadAction<{ messageUnread?: number | null }>) {
      state.messageUnread = payload.messageUnread || 0;
    },
    setLastNotification(state, { payload }: PayloadAction<{ lastNotification?: number }>) {
      state.lastNotification = payload.lastNotification;
    },
    updateProductInShoppingCard(
      state,
      { payload }: PayloadAction<{ productInShoppingCard?: number | null }>,
    ) {
      state.productInShoppingCard = payload.productInShoppingCard || 0;
    },
  },
});

export const appCounterSlice = { ...slice, survivesRestart: true };
export const AppCounterActions = slice.actions;

type Root = Holding<typeof slice>;
export const AppCounterSelector = {
  getNotificationUnread: (root: Root) => root.appCounterReducer.notificationUnread,
  getLastNotification: (root: Root) => root.appCounterReducer.lastNotification,
  getProductInShoppingCard: (root: Root) => root.appCounterReducer.productInShoppingCard,
};
