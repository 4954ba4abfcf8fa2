import type { PermissionSet } from './permissions';

/** The application's session with the platform, as the sign-in operation returns it. */
export type LoginInformation = {
  token?: string | null;
  sessionID?: string | null;
  loginExpiry?: string | number | null;
  expireTime?: string | number | null;
  loginTime?: string | number | null;
  /** When it came, by this device's clock. */
  arrivedAt?: number;
  loginTimeDate?: string | number | null;
  times?: string | number | null;
  roles?: unknown;
  userId?: number;
  fullName?: string;
  hasPosStaffPermission?: boolean;
  hasPosManagerPermission?: boolean;
  norvaneId?: number;
};

export type LocaleInfo = {
  country?: string | null;
  alpha2Code?: string | null;
  alpha3Code?: string | null;
  currency?: string | null;
  currencySymbol?: string | null;
  fractionalLength?: number | null;
};

/** The member's record. `idUsers` names the member in most operations, `userId` in transactions. */
export type AccountInfo = {
  idUsers?: number;
  userId?: number;
  fkPlim?: number;
  merchantId?: number;
  sessionID?: string | null;
  status?: string;
  locale?: LocaleInfo | null;
  fname?: string | null;
  lname?: string | null;
  email?: string | null;
  phoneNumber?: string | null;
  callingCodes?: string | null;
  birthday?: string | null;
  city?: string | null;
  island?: string | null;
  registerUrl?: string | null;
  registerBusiness?: string | null;
  registerUrlWithHelp?: string | null;
  registerBusinessUrlWithHelp?: string | null;
  [field: string]: unknown;
};

export type AuthProfile = {
  loginInformation?: LoginInformation;
  accountInfo?: AccountInfo;
  email?: string;
  role?: string;
  /** Absent: every module is allowed. */
  permissions?: PermissionSet;
  requiredOtp?: unknown;
  otp2faMethod?: unknown;
  phoneNumber?: string | null;
};

export type LastLocation = { lat: number; lng: number; description?: string };

export type AuthState = {
  isLoggedIn: boolean;
  /** Of a session that can go on once the device's store for secrets gives its token. */
  profileToCome?: AuthProfile;
  /** The home and wallet tabs must load their data anew. */
  isRefreshHome: boolean;
  profile?: AuthProfile;
  enableBiometricForLogin: boolean;
  deviceId: string;
  deviceToken: string;
  /** The remembered sign-in e-mail. */
  username: string;
  /** Whose address that is. */
  usernameOf?: number;
  /** Signed in where another member was remembered, and hasn't come back since. */
  isNewcomer?: boolean;
  /** Has asked for the end of the account, and the answer was lost. */
  isLeaving?: boolean;
  lastLocation?: LastLocation;
  avatarBase64Uri?: string;
  previousBahamasCable: string;
  previousCourtCaseNumber: string;
  previousAlivAccountNumber: string;
  previousBplBillNumber: string;
  autoRequestBiometric?: boolean;
  autoRequestBiometricOnExpiredSession?: boolean;
  forceRequestBiometric: boolean;
};
