import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import {
  appConfigurationSlice,
  appCounterSlice,
  applicationSlice,
  authSlice,
  countryCodeSlice,
  endsMembership,
  loggerSlice,
  threadSlice,
  walletSlice,
  type AppSlice,
} from '@/core';
import { loadingSlice } from '@/api';
import { itemSlice } from '@/common-ui';
import { appStartupSlice } from './startup/startupSlice';
import * as features from './tables/state';

const frame = {
  authSlice,
  appStartupSlice,
  loadingSlice,
  applicationSlice,
  appConfigurationSlice,
  appCounterSlice,
  countryCodeSlice,
  threadSlice,
  loggerSlice,
  walletSlice,
  itemSlice,
};

type All = typeof frame & typeof features;
type Slice = All[keyof All];
export type SliceKey = Slice['reducerPath'];
declare module '@/core' {
  interface SliceTable {
    key: SliceKey;
  }
}
export type RootState = { [One in Slice as One['reducerPath']]: ReturnType<One['reducer']> };

const all: AppSlice<SliceKey>[] = Object.values({ ...frame, ...features });

/** All application state, by key. */
export const slices = Object.fromEntries(all.map((slice) => [slice.reducerPath, slice])) as Record<
  SliceKey,
  AppSlice<SliceKey>
>;

const keysOf = (some: AppSlice<SliceKey>[]) => some.map(({ reducerPath }) => reducerPath);
export const savedKeys = keysOf(all.filter(({ survivesRestart }) => survivesRestart));
const membersKeys = keysOf(all.filter(({ survivesSignOut }) => !survivesSignOut));

const combined = combineReducers(
  Object.fromEntries(all.map(({ reducerPath, reducer }) => [reducerPath, reducer])),
) as unknown as Reducer<RootState, UnknownAction, Partial<RootState>>;

/** Whatever belongs to a member starts afresh here when the session ends. */
export function rootReducer(
  state: Partial<RootState> | undefined,
  action: UnknownAction,
): RootState {
  if (!state || !endsMembership(action)) return combined(state, action);
  const left = { ...state };
  for (const key of membersKeys) delete left[key];
  return combined(left, action);
}
