import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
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
      state,
      { payload }: PayloadAction<{ merchantList: readonly MerchantNearby[] }>,
    ) {
      // The plain records: comparing their watched copies would hold up the whole program.
      const known = original(state)?.merchantList ?? [];
      const found = payload.merchantList.filter(
        (row) => !known.some((one) => isDeepEqual(one, row)),
      );
      if (!found.length) return state;
      return { merchantList: [...known, ...withoutDoubles(found)].slice(-100) };
    },
  },
});

/** The merchants whom any search near a place has found, the last hundred of them. */
export const nearbySlice = { ...slice, survivesRestart: true };
export const { setMerchantList } = slice.actions;
