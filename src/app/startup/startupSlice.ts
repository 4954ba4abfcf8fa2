import { createSlice } from '@reduxjs/toolkit';
import type { Holding } from '@/core';

/** How far the start has come. Each step says only that it is done. */
export type StartupStatus =
  | 'MOUNT'
  | 'INIT_DONE'
  | 'GET_CONFIG_DONE'
  | 'TRY_AUTH_DONE'
  | 'LOAD_DATA_DONE'
  | 'LOAD_UI_DONE'
  | 'READY';

type State = { status: StartupStatus };
const reach = (status: StartupStatus) => (): State => ({ status });

const slice = createSlice({
  name: 'app-startup',
  initialState: { status: 'MOUNT' } as State,
  reducers: {
    mount: reach('MOUNT'),
    initDone: reach('INIT_DONE'),
    getConfigDone: reach('GET_CONFIG_DONE'),
    tryAuthDone: reach('TRY_AUTH_DONE'),
    loadDataDone: reach('LOAD_DATA_DONE'),
    loadUIDone: reach('LOAD_UI_DONE'),
    ready: reach('READY'),
  },
});

export const appStartupSlice = { ...slice, survivesSignOut: true };
export const AppStartupAction = slice.actions;
export const getAppStartupStatus = (root: Holding<typeof slice>) => root['app-startup'].status;
