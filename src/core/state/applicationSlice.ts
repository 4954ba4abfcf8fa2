import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { appLifecycle, type AppState } from '@/platform/app-lifecycle';
import { display } from '@/platform/display';
import type { Holding } from '../store/store';

type ApplicationState = {
  isDarkMode: boolean;
  isConnected: boolean;
  appState?: AppState;
  currentLocation?: Record<string, unknown>;
  /** Which way of proving identity the tenant uses. */
  kycIdentificationProviderCode: string;
  systemSetting: Record<string, unknown>;
};

const initialState = (): ApplicationState => ({
  isDarkMode: display.isDark(),
  isConnected: true,
  appState: appLifecycle.current(),
  currentLocation: undefined,
  kycIdentificationProviderCode: 'KYC002',
  systemSetting: {},
});

const slice = createSlice({
  name: 'applicationReducer',
  initialState,
  reducers: {
    setConnected(state, { payload }: PayloadAction<{ isConnected: boolean }>) {
      state.isConnected = payload.isConnected;
    },
    setAppState(state, { payload }: PayloadAction<{ appState: AppState }>) {
      state.appState = payload.appState;
    },
    changeTheme(state, { payload }: PayloadAction<{ isDarkMode: boolean }>) {
      state.isDarkMode = payload.isDarkMode;
    },
    updateCurrentLocation(
      state,
      { payload }: PayloadAction<{ location: Record<string, unknown> }>,
    ) {
      state.currentLocation = payload.location;
    },
    setKycIdentificationProviderCode(state, { payload }: PayloadAction<string>) {
      state.kycIdentificationProviderCode = payload;
    },
    setSystemSetting(
      state,
      { payload }: PayloadAction<{ systemSetting: Record<string, unknown> }>,
    ) {
      state.systemSetting = payload.systemSetting;
    },
  },
});

export const applicationSlice = { ...slice, survivesSignOut: true };
export const ApplicationActions = slice.actions;

type Root = Holding<typeof slice>;
export const isConnectedSelector = (root: Root) => !!root.applicationReducer.isConnected;
export const getAppState = (root: Root) => root.applicationReducer.appState;
export const getCurrentLocation = (root: Root) => root.applicationReducer.currentLocation;
export const getKycIdentificationProviderCode = (root: Root) =>
  root.applicationReducer.kycIdentificationProviderCode;
export const getSystemSetting = (root: Root) => root.applicationReducer.systemSetting;
