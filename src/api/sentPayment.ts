import { createSlice } from '@reduxjs/toolkit';
import type { Holding } from '@/core';

const slice = createSlice({
  name: 'sentPayment',
  initialState: { isInDoubt: false },
  reducers: {
    sent: () => ({ isInDoubt: true }),
    /** The member knows what there is to know. */
    settled: () => ({ isInDoubt: false }),
  },
});

/** Whether money was sent without a word of it yet. The application may be closed before there is one. */
export const sentPaymentSlice = { ...slice, survivesRestart: true };
export const sentPaymentActions = slice.actions;

type Root = Holding<typeof sentPaymentSlice>;
export const isPaymentInDoubt = (root: Root) => root.sentPayment.isInDoubt;
