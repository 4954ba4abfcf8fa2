import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '@/core';
import { noItems, type PagedList } from './pages';

/** The lists that outlive their screens, or that several share, each under a name of its own. */
type ItemState = { threads: Partial<Record<string, PagedList<unknown>>> };

const initialState: ItemState = { threads: {} };

export const itemSlice = createSlice({
  name: 'item',
  reducerPath: 'itemState',
  initialState,
  reducers: {
    setListThread(
      { threads },
      { payload }: PayloadAction<{ threadId: string; list: PagedList<unknown> }>,
    ) {
      threads[payload.threadId] = payload.list;
    },
    deleteListThread({ threads }, { payload }: PayloadAction<{ threadId: string }>) {
      delete threads[payload.threadId];
    },
  },
});

export const itemActions = itemSlice.actions;

export type ItemRoot = Holding<typeof itemSlice>;
export const itemSelectors = {
  getListThread: (root: ItemRoot, threadId: string): PagedList<unknown> =>
    root.itemState.threads[threadId] ?? noItems(),
};
