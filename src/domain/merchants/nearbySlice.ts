import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import isDeepEqual from 'fast-deep-equal';
import type { MerchantNearby } from './nearbyCases';

/** A record that is the same in every field counts once. */
export const withoutDoubles = (rows: readonly MerchantNearby[]): readonly MerchantNearby[] =>
  rows.filter((row, index) => rows.findIndex((other) => isDeepEqual(other, row)) === index);

const slice = createSlice({
  // The full stop belongs to the type of its action.
  name: 'home/featuredMerchants.',
  reducerPath: 'home/featuredMerchants',
  initialState: { merchantList: [] as readonly MerchantNearby[] },
  reducers: {
    setMerchantList(
      { merchantList },
      { payload }: PayloadAction<{ merchantList: readonly MerchantNearby[] }>,
    ) {
      const all = [...(merchantList as readonly MerchantNearby[]), ...payload.merchantList];
      return { merchantList: withoutDoubles(all).slice(-100) };
    },
  },
});

/** The merchants whom any search near a place has found, the last hundred of them. */
export const nearbySlice = { ...slice, survivesRestart: true };
export const { setMerchantList } = slice.actions;
