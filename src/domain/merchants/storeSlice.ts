import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { Selected } from '@/api/registry';
import type { store as storeFields } from '@/api/registries/records/merchants';
import type { Holding } from '@/core';

/** A merchant's store or terminal. `fkUser` names the merchant. Some operations select fewer fields. */
export type StoreInfo = Partial<Selected<typeof storeFields>>;

/** The stores that were opened, so that they are there at once the next time. */
type StoreDetailState = {
  storeDetails: { threads: Partial<Record<string, StoreInfo>> };
};

const initialState: StoreDetailState = { storeDetails: { threads: {} } };

const slice = createSlice({
  name: 'storeDetail/storeDetail',
  initialState,
  reducers: {
    setStoreDetail(
      state,
      { payload }: PayloadAction<{ storeId?: number | null; storeDetail: StoreInfo }>,
    ) {
      const { storeId, storeDetail } = payload;
      if (!storeId) return state;
      const threads = {
        ...(state as StoreDetailState).storeDetails.threads,
        [storeId]: storeDetail,
      };
      return { storeDetails: { threads } };
    },
  },
});

export const storeDetailSlice = { ...slice, survivesSignOut: true };
export const storeDetailActions = slice.actions;

type Root = Holding<typeof storeDetailSlice>;

/** A store as the server last told of it. */
export const selectStoreDetail = (root: Root, storeId: number | null | undefined) =>
  storeId ? root['storeDetail/storeDetail'].storeDetails.threads[storeId] : undefined;

export const useSelectStoreDetail = (storeId: number | null | undefined) =>
  useSelector((root: Root) => selectStoreDetail(root, storeId));
