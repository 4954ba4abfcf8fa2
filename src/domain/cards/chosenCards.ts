import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Holding, store } from '@/core';
import type { CardRecord } from './cardRecord';
import { paymentActions } from './paymentSlice';

type ChosenCards = {
  /** Pays merchants. */
  sourceCard?: CardRecord;
  /** Has the wristbands that are managed. */
  srcCard?: CardRecord;
};

/** With which card the member did something last: there the next time begins. */
const slice = createSlice({
  name: 'chosenCards',
  initialState: {} as ChosenCards,
  reducers: {
    choose: (state, { payload }: PayloadAction<ChosenCards>) => ({ ...state, ...payload }),
  },
  extraReducers: (builder) =>
    builder.addCase(paymentActions.removeCardByTokenValue, (state, { payload }) => {
      if (state.sourceCard?.tokenValue === payload.tokenValue) delete state.sourceCard;
      if (state.srcCard?.tokenValue === payload.tokenValue) delete state.srcCard;
    }),
});

export const chosenCardsSlice = slice;
export const { choose: chooseCards } = slice.actions;

/** The card that a screen was opened with, or else the one from the last time. */
export function useChosenCard(purpose: keyof ChosenCards, given?: CardRecord) {
  const last = useSelector((root: Holding<typeof slice>) => root.chosenCards[purpose]);
  useEffect(() => {
    if (given) store.dispatch(chooseCards({ [purpose]: given }));
  }, [purpose, given]);
  return given ?? last;
}
