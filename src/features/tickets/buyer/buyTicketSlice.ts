import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '@/core';
import type { Answers } from './fields';

/** What the buyer told last, for the form to start with while the member buys tickets. */
type BuyTicketState = { answers: Answers };

const initialState = (): BuyTicketState => ({ answers: {} });

const slice = createSlice({
  name: 'buyTicket',
  initialState,
  reducers: {
    setUserInformationBuyTicketInput(state, { payload }: PayloadAction<{ answers: Answers }>) {
      state.answers = payload.answers;
    },
    removeUserInformationBuyTicket: initialState,
  },
});

export const buyTicketSlice = slice;
export const { setUserInformationBuyTicketInput, removeUserInformationBuyTicket } = slice.actions;

type Root = Holding<typeof buyTicketSlice>;
export const getUserInformationBuyTicketInput = ({ buyTicket }: Root) => buyTicket.answers;
