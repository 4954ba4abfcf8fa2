import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '@/core';

export type BalanceShortCut = { balance: number; currency: string };
export type PointShortCut = {
  totalPoint: number;
  /** What the member can spend. */
  currentPoint: number;
  levelUser?: unknown;
  ranks?: unknown;
};

/** What the wallet held when the server last said so; empty before it has. */
type BalanceState = { balance: Partial<BalanceShortCut>; point: Partial<PointShortCut> };

const initialState: BalanceState = { balance: {}, point: {} };

const slice = createSlice({
  name: 'home/paymentShortcut',
  initialState,
  reducers: {
    setBalanceAction(state, { payload }: PayloadAction<{ balance?: Partial<BalanceShortCut> }>) {
      Object.assign(state.balance, payload.balance);
    },
    setPointAction(state, { payload }: PayloadAction<{ point?: Partial<PointShortCut> }>) {
      Object.assign(state.point, payload.point);
    },
  },
});

export const balanceSlice = { ...slice, survivesRestart: true };
export const balanceActions = slice.actions;

type Root = Holding<typeof balanceSlice>;
export const paymentShortcutSelectors = {
  getBalanceShortcut: (root: Root) => root['home/paymentShortcut'].balance,
  getPointShortcut: (root: Root) => root['home/paymentShortcut'].point,
};
