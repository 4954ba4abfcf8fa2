import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ServiceRecord } from '../homeSlice';

const slice = createSlice({
  name: 'home/service',
  initialState: { serviceList: [] as readonly ServiceRecord[] },
  reducers: {
    setServiceList: (
      _,
      { payload }: PayloadAction<{ serviceList?: readonly ServiceRecord[] }>,
    ) => ({
      serviceList: [...(payload.serviceList ?? [])],
    }),
  },
});

/** Services that are there from the start on. Those that home shows are with the home tab's state. */
export const serviceSlice = { ...slice, survivesRestart: true };
export const { setServiceList } = slice.actions;
