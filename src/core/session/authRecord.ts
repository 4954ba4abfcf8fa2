import { initialAuthState } from './authSlice';
import type { AuthProfile, AuthState, LoginInformation } from './types';

/** What must never stand in the saved record: it is kept in the device's store for secrets. */
type Secrets = {
  token?: string | null;
  sessionID?: string | null;
  refreshToken?: string | null;
};

type WithSecrets = LoginInformation & Secrets;

/** The secrets, and whose they are. */
export type SessionSecrets = Secrets & { idUsers?: number };

// While a member is still signing in there is nothing to come back to.
const profileOf = ({ isLoggedIn, profile }: AuthState) => (isLoggedIn ? profile : undefined);

export function secretsOf(state: AuthState): SessionSecrets | undefined {
  const { loginInformation, accountInfo } = profileOf(state) ?? {};
  const { token, sessionID, refreshToken } = (loginInformation as WithSecrets | undefined) ?? {};
  return token ? { idUsers: accountInfo?.idUsers, token, sessionID, refreshToken } : undefined;
}

function withoutSecrets(profile: AuthProfile): AuthProfile {
  const { token, sessionID, refreshToken, ...loginInformation } =
    (profile.loginInformation as WithSecrets | undefined) ?? {};
  const { sessionID: _copy, ...accountInfo } = profile.accountInfo ?? {};
  return {
    ...profile,
    loginInformation: profile.loginInformation && loginInformation,
    accountInfo: profile.accountInfo && accountInfo,
  };
}

/** The state as it is saved: a position and the automatic biometric request are not remembered. */
export function fromAuthState(state: AuthState): Partial<AuthState> {
  const { lastLocation, autoRequestBiometric, ...kept } = state;
  const profile = profileOf(state);
  return { ...kept, profile: profile && withoutSecrets(profile) };
}

/** One of each kind that a saved field can have. */
const modelOfProfile = {
  loginInformation: {},
  accountInfo: {},
  email: '',
  role: '',
  phoneNumber: '',
} satisfies AuthProfile;
const model: Required<AuthState> = {
  ...initialAuthState,
  profile: modelOfProfile,
  profileToCome: modelOfProfile,
  usernameOf: 0,
  isNewcomer: false,
  isLeaving: false,
  lastLocation: { lat: 0, lng: 0 },
  avatarBase64Uri: '',
  autoRequestBiometric: false,
  autoRequestBiometricOnExpiredSession: false,
};

const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value;

/** Without what a damaged record holds in another kind than the model. */
const sound = <Stored extends object>(stored: Stored, of: object): Stored =>
  Object.fromEntries(
    Object.entries(stored).filter(
      ([name, value]) => !(name in of) || kindOf(value) === kindOf(of[name as never]),
    ),
  ) as Stored;

function soundProfile(stored: AuthProfile | undefined): AuthProfile | undefined {
  // Everything or nothing, or a record of modules.
  const permissions = typeof stored?.permissions === 'boolean' ? true : {};
  return stored && sound(stored, { ...modelOfProfile, permissions });
}

/**
 * After a cold start the sign-in screen may offer biometric sign-in once, if it is switched on.
 * Older records name the member before this one, who is nobody's business.
 */
export function toAuthState(saved: Partial<AuthState> & { prevUserName?: string } = {}): AuthState {
  const { prevUserName: _another, profileToCome, ...stored } = sound(saved, model);
  return {
    ...initialAuthState,
    ...stored,
    // The last run may have waited for its secrets in vain. A damaged record doesn't say that nobody was signed in.
    isLoggedIn: !!profileToCome || saved.isLoggedIn !== false,
    profile: soundProfile(profileToCome ?? stored.profile),
    lastLocation: undefined,
    autoRequestBiometric: !!stored.enableBiometricForLogin,
    autoRequestBiometricOnExpiredSession: false,
  };
}

/** The saved profile with its secrets. There is none without them, or with those of another member. */
export function withSecrets(
  profile: AuthProfile | undefined,
  { idUsers, ...secrets }: SessionSecrets = {},
): AuthProfile | undefined {
  const { accountInfo, loginInformation } = profile ?? {};
  if (!secrets.token || idUsers !== accountInfo?.idUsers) return undefined;
  return {
    ...profile,
    loginInformation: { ...loginInformation, ...secrets },
    accountInfo: accountInfo && { ...accountInfo, sessionID: secrets.sessionID },
  };
}
