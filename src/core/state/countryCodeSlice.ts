import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '../store/store';

/** A country that the platform serves, as the server sends it. */
export type CountryCode = {
  name?: string | null;
  alpha2Code?: string | null;
  alpha3Code?: string | null;
  callingCodes?: string | null;
  flag?: string | null;
  currency?: string | null;
  [field: string]: unknown;
};

type CountryCodeState = { listCountryCode: CountryCode[] };

const initialState: CountryCodeState = { listCountryCode: [] };

const slice = createSlice({
  name: 'countryCodeReducer',
  initialState,
  reducers: {
    setCountryCode(state, { payload }: PayloadAction<{ listCountryCode: CountryCode[] }>) {
      state.listCountryCode = payload.listCountryCode;
    },
  },
});

export const countryCodeSlice = { ...slice, survivesSignOut: true };
export const CountryCodeActions = slice.actions;
export const getListCountryCode = (root: Holding<typeof slice>) =>
  root.countryCodeReducer.listCountryCode;
