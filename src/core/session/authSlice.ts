import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '../store/store';
import type { AuthProfile, AuthState, LastLocation } from './types';

export const AuthReducerName = 'auth';

export const initialAuthState: AuthState = {
  isLoggedIn: false,
  isRefreshHome: false,
  profile: undefined,
  profileToCome: undefined,
  enableBiometricForLogin: false,
  deviceId: '',
  deviceToken: '',
  username: '',
  usernameOf: undefined,
  isNewcomer: undefined,
  isLeaving: undefined,
  lastLocation: undefined,
  avatarBase64Uri: undefined,
  previousBahamasCable: '',
  previousCourtCaseNumber: '',
  previousAlivAccountNumber: '',
  previousBplBillNumber: '',
  autoRequestBiometric: undefined,
  autoRequestBiometricOnExpiredSession: undefined,
  forceRequestBiometric: false,
};

/** An e-mail address names the same member in other letters. */
export const isSameMember = (username: string, other: string) =>
  username.toLowerCase() === other.toLowerCase();

type Remembered = { username: string; idUsers?: number };

/** The address may have been changed on another phone: it decides only where an id isn't known. */
const isRemembered = (state: AuthState, { username, idUsers }: Remembered) =>
  state.usernameOf && idUsers
    ? state.usernameOf === idUsers
    : isSameMember(state.username, username);

/** What is remembered for a member's return. */
function forget(state: AuthState) {
  state.enableBiometricForLogin = false;
  state.avatarBase64Uri = undefined;
  state.lastLocation = undefined;
  state.previousBahamasCable = '';
  state.previousCourtCaseNumber = '';
  state.previousAlivAccountNumber = '';
  state.previousBplBillNumber = '';
}

const slice = createSlice({
  name: AuthReducerName,
  initialState: initialAuthState,
  reducers: {
    loginSuccess(state) {
      state.isLoggedIn = true;
      state.isRefreshHome = true;
      state.profileToCome = undefined;
    },
    /** The start goes on as if nobody was signed in, and nothing of the member's is cleared. */
    sessionDelayed(state) {
      state.isLoggedIn = false;
      state.profileToCome = state.profile;
      state.profile = undefined;
    },
    /** `isWanted` when the member has asked for it: else the session ran out, or was ended elsewhere. */
    logoutAction(state, _action: PayloadAction<{ isWanted: boolean } | undefined>) {
      state.isLoggedIn = false;
      state.isRefreshHome = true;
      state.profile = undefined;
      state.profileToCome = undefined;
      state.previousBahamasCable = '';
      state.previousCourtCaseNumber = '';
      state.autoRequestBiometric = false;
    },
    deregisterAction(state) {
      state.isLoggedIn = false;
      state.isRefreshHome = true;
      state.profile = undefined;
      state.profileToCome = undefined;
      state.username = '';
      state.usernameOf = undefined;
      state.isNewcomer = undefined;
      state.isLeaving = undefined;
      forget(state);
    },
    setDeviceIdAction(state, { payload }: PayloadAction<{ deviceId: string }>) {
      state.deviceId = payload.deviceId;
    },
    setDeviceTokenAction(state, { payload }: PayloadAction<{ deviceToken: string }>) {
      state.deviceToken = payload.deviceToken;
    },
    setProfile(state, { payload }: PayloadAction<AuthProfile>) {
      state.profile = payload;
    },
    setEnableBiometric(state, { payload }: PayloadAction<{ type: string; value: boolean }>) {
      if (payload.type === 'authenticate') state.enableBiometricForLogin = payload.value;
    },
    setAutoRequestBiometricOnExpiredSession(
      state,
      { payload }: PayloadAction<{ autoRequestBiometricOnExpiredSession: boolean }>,
    ) {
      state.autoRequestBiometricOnExpiredSession = payload.autoRequestBiometricOnExpiredSession;
    },
    setAutoRequestBiometric(state, { payload }: PayloadAction<{ autoRequestBiometric: boolean }>) {
      state.autoRequestBiometric = payload.autoRequestBiometric;
    },
    setForceRequestBiometric(
      state,
      { payload }: PayloadAction<{ forceRequestBiometric: boolean }>,
    ) {
      state.forceRequestBiometric = payload.forceRequestBiometric;
    },
    setUsername(state, { payload }: PayloadAction<Remembered>) {
      if (isRemembered(state, payload)) state.isNewcomer = false;
      state.username = payload.username;
      state.usernameOf = payload.idUsers ?? state.profile?.accountInfo?.idUsers;
    },
    /** Another member signs in: what was remembered for this one's return is nobody else's. */
    forgetFormerMember(state) {
      forget(state);
      state.username = '';
      state.usernameOf = undefined;
      state.isNewcomer = true;
    },
    /** The account may be gone: the end of this session leaves nothing of the member behind. */
    deletionUnconfirmed(state) {
      state.isLeaving = true;
    },
    updateKycStatus(state, { payload }: PayloadAction<{ status: string }>) {
      if (state.profile?.accountInfo) state.profile.accountInfo.status = payload.status;
    },
    setRefreshHome(state, { payload }: PayloadAction<{ isRefreshHome: boolean }>) {
      state.isRefreshHome = payload.isRefreshHome;
    },
    setPreviousBahamasCable(state, { payload }: PayloadAction<string>) {
      state.previousBahamasCable = payload;
    },
    setPreviousCourtCaseNumber(state, { payload }: PayloadAction<string>) {
      state.previousCourtCaseNumber = payload;
    },
    setPreviousAlivAccountNumber(state, { payload }: PayloadAction<string>) {
      state.previousAlivAccountNumber = payload;
    },
    setPreviousBplBillNumber(state, { payload }: PayloadAction<string>) {
      state.previousBplBillNumber = payload;
    },
    setLastLocation(state, { payload }: PayloadAction<LastLocation>) {
      state.lastLocation = { ...payload };
    },
    setAvatarBase64Uri(state, { payload }: PayloadAction<{ uri?: string } | undefined>) {
      state.avatarBase64Uri = payload?.uri;
    },
    setNewAccessToken(state, { payload }: PayloadAction<string>) {
      if (state.profile)
        state.profile.loginInformation = { ...state.profile.loginInformation, token: payload };
    },
  },
});

export const authSlice = {
  ...slice,
  survivesRestart: true,
  isOnlyHere: true,
  survivesSignOut: true,
};
export const {
  loginSuccess: loginSuccessAction,
  sessionDelayed,
  logoutAction,
  deregisterAction,
  setDeviceIdAction,
  setDeviceTokenAction,
  setProfile: setProfileAction,
  setEnableBiometric,
  setAutoRequestBiometricOnExpiredSession,
  setAutoRequestBiometric,
  setForceRequestBiometric,
  setUsername,
  forgetFormerMember,
  deletionUnconfirmed,
  updateKycStatus,
  setRefreshHome,
  setPreviousBahamasCable,
  setPreviousCourtCaseNumber,
  setPreviousAlivAccountNumber,
  setPreviousBplBillNumber,
  setLastLocation,
  setAvatarBase64Uri,
  setNewAccessToken,
} = slice.actions;

/** The member is gone: signed out, or for good. */
export const endsMembership = isAnyOf(logoutAction, deregisterAction);

export type AuthRoot = Holding<typeof slice>;
const field =
  <Key extends keyof AuthState>(key: Key) =>
  (root: AuthRoot) =>
    root.auth[key];

export const authSelectors = {
  isLoggedIn: field('isLoggedIn'),
  isRefreshHome: field('isRefreshHome'),
  getProfile: field('profile'),
  getProfileToCome: field('profileToCome'),
  getPermissionModule: (root: AuthRoot) => root.auth.profile?.permissions,
  getDeviceId: field('deviceId'),
  getDeviceToken: field('deviceToken'),
  getLastLocation: field('lastLocation'),
  getLoginInformation: (root: AuthRoot) => root.auth.profile?.loginInformation,
  getAccountInformation: (root: AuthRoot) => root.auth.profile?.accountInfo,
  enableBiometricForLogin: field('enableBiometricForLogin'),
  getUsername: field('username'),
  /** Whether somebody else than this member is remembered here. */
  isAnother: ({ auth }: AuthRoot, member: Remembered) =>
    !!(auth.username || auth.usernameOf) && !isRemembered(auth, member),
  getCurrency: (root: AuthRoot) => root.auth.profile?.accountInfo?.locale?.currency ?? undefined,
  getAvatarBase64Uri: field('avatarBase64Uri'),
  getPreviousBahamasCable: field('previousBahamasCable'),
  getPreviousCourtCaseNumber: field('previousCourtCaseNumber'),
  getAutoRequestBiometric: field('autoRequestBiometric'),
  getPreviousAlivAccountNumber: field('previousAlivAccountNumber'),
  getPreviousBplBillNumber: field('previousBplBillNumber'),
  getAutoRequestBiometricOnExpiredSession: field('autoRequestBiometricOnExpiredSession'),
  getForceRequestBiometric: field('forceRequestBiometric'),
  isNewcomer: field('isNewcomer'),
  isLeaving: field('isLeaving'),
};
