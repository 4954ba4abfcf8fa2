import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ModuleConfiguration } from '../config/moduleConfiguration';
import { endsMembership } from '../session/authSlice';
import type { Holding } from '../store/store';

export type ConfettiConfig = Partial<Record<string, string | null>>;

export type TenantConfiguration = {
  confettiConfig?: ConfettiConfig | null;
  /** Base64 text that names the tenant's optional features. */
  featuresConfig?: string | null;
  [field: string]: unknown;
};

export type RewardInfo = {
  total?: number | null;
  read?: number | null;
  unread?: number | null;
};

type AppConfigurationState = {
  /** Of the on-screen keyboard when last shown, in points. */
  keyboardHeight: number;
  moduleConfiguration?: ModuleConfiguration;
  /** From a session's end until the member uses the tabs again. */
  unmountOnBlur: boolean;
  isRTL: boolean;
  tenantConfiguration?: TenantConfiguration & { showCommissionBonus: boolean };
  myRewardInfo?: RewardInfo;
};

const initialState: AppConfigurationState = {
  keyboardHeight: 0,
  moduleConfiguration: undefined,
  unmountOnBlur: false,
  isRTL: false,
  tenantConfiguration: undefined,
  myRewardInfo: undefined,
};

function decoded(base64: string | null | undefined): string {
  try {
    return atob(base64 ?? '');
  } catch {
    return '';
  }
}

const slice = createSlice({
  name: 'appConfigurationReducer',
  initialState,
  reducers: {
    setKeyboardHeight(state, { payload }: PayloadAction<{ keyboardHeight: number }>) {
      state.keyboardHeight = payload.keyboardHeight;
    },
    setAppModuleConfiguration(state, { payload }: PayloadAction<{ configs: ModuleConfiguration }>) {
      state.moduleConfiguration = payload.configs;
    },
    setUnmountOnBlur(state, { payload }: PayloadAction<{ unmountOnBlur: boolean }>) {
      state.unmountOnBlur = payload.unmountOnBlur;
    },
    setRTL(state, { payload }: PayloadAction<{ isRTL: boolean }>) {
      state.isRTL = payload.isRTL;
    },
    setTenantConfiguration(
      state,
      { payload }: PayloadAction<{ tenantConfiguration: TenantConfiguration }>,
    ) {
      const { tenantConfiguration } = payload;
      state.tenantConfiguration = {
        ...tenantConfiguration,
        showCommissionBonus: decoded(tenantConfiguration.featuresConfig).includes(
          'COMMISSION_BONUS',
        ),
      };
    },
    setMyRewardInfo(state, { payload }: PayloadAction<{ myRewardInfo?: RewardInfo }>) {
      state.myRewardInfo = payload.myRewardInfo;
    },
  },
  extraReducers: (builder) =>
    builder.addMatcher(endsMembership, (state) => {
      state.myRewardInfo = undefined;
      state.unmountOnBlur = true;
    }),
});

export const appConfigurationSlice = { ...slice, survivesRestart: true, survivesSignOut: true };
export const AppConfigurationActions = slice.actions;

type Root = Holding<typeof slice>;
export const getKeyboardHeight = (root: Root) => root.appConfigurationReducer.keyboardHeight;
export const getAppModuleConfiguration = (root: Root) =>
  root.appConfigurationReducer.moduleConfiguration;
export const getUnmountOnBlur = (root: Root) => root.appConfigurationReducer.unmountOnBlur;
export const getRTL = (root: Root) => root.appConfigurationReducer.isRTL;
export const getTenantConfig = (root: Root) => root.appConfigurationReducer.tenantConfiguration;
export const getConfettiConfig = (root: Root) =>
  root.appConfigurationReducer.tenantConfiguration?.confettiConfig ?? undefined;
export const getMyRewardInfoStore = (root: Root) => root.appConfigurationReducer.myRewardInfo;
