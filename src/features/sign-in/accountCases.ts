import { AccountManagementGQL, AuthenticationGQL, defineCase } from '@/api';
import {
  AppConfig,
  AppService,
  authSelectors,
  permissionsModule,
  setAvatarBase64Uri,
  store,
  updateKycStatus,
  type AuthRoot,
} from '@/core';

const { instance } = AppService;

/** The older way in. Gives the member's record with the session. */
export const loginCase = defineCase('login-app', AuthenticationGQL.LoginMutation, {
  isSecret: true,
  input(credentials: { username: string; password: string }) {
    const root = store.getState<AuthRoot>();
    return {
      ...credentials,
      deviceId: authSelectors.getDeviceId(root) ?? '',
      deviceToken: authSelectors.getDeviceToken(root) ?? '',
      appPlatform: AppConfig.APP_PLATFORM,
      appVersion: AppConfig.APP_VERSION ?? '',
      osversion: String(instance.deviceInfo?.OS_VERSION ?? ''),
    };
  },
});

/** What somebody may do who only looks around. The application knows it by itself. */
export const getProfileCase = defineCase(
  'get-profile',
  async () => ({ role: 'only_view', permissions: permissionsModule.only_view }),
  { needsConnection: false, isCheckSessionLogin: false },
);

export const logoutCase = defineCase('logout-app', AuthenticationGQL.LogoutMutation, {
  isBackground: true,
});

const isOwn = (userId?: number) =>
  userId === authSelectors.getAccountInformation(store.getState<AuthRoot>())?.idUsers;

const kycStatusCase = (isBackground: boolean) =>
  defineCase('check-kyc-status', AuthenticationGQL.GetKYCStatusMutation, {
    isBackground,
    input: ({ userId }: { userId?: number }) => ({ userId: userId || -1 }),
    takes: ({ result }) => result?.[0]?.kycStatus ?? 'LV1',
    applies(status, { userId }) {
      instance.setFirstCheckKycStatus();
      if (isOwn(userId)) store.dispatch(updateKycStatus({ status }));
    },
  });

/** How far the member's identity is verified. Every screen shows it from then on. */
export const getKycStatusCase = kycStatusCase(true);

/** The same for a member who waits for it: without it nothing leads on. */
export const findKycStatusCase = kycStatusCase(false);

/** A picture as an address that it can be drawn from. */
const pictureOf = ({
  contentType,
  imageInByte,
}: {
  contentType?: unknown;
  imageInByte?: unknown;
}) => (contentType && imageInByte ? `data:${contentType};base64,${imageInByte}` : undefined);

/** The picture of any member; the member's own is remembered. */
export const getAvatarByIdCase = defineCase(
  'get-avatar-by-id',
  AccountManagementGQL.GetAvatarById,
  {
    isBackground: true,
    takes: pictureOf,
    applies(uri, { fkUserId }) {
      // An answer without one leaves what is there.
      if (uri && isOwn(fkUserId)) store.dispatch(setAvatarBase64Uri({ uri }));
    },
  },
);

export const setMyLocationGPSCityNameCase = defineCase(
  'setMyLocationGPSCityName',
  AuthenticationGQL.setMyLocationGPSCityName,
  {
    isBackground: true,
    needsConnection: false,
  },
);

export const updateAccountCase = defineCase(
  'update-account',
  AuthenticationGQL.UpdateAccountMutation,
);

export const checkExistEmailAndPhoneCase = defineCase(
  'checkExistEmailAndPhone',
  AuthenticationGQL.CheckExistEmailAndPhone,
  { needsConnection: false },
);

export const sendOtpToEmailCase = defineCase('sendOtpToEmail', AuthenticationGQL.SendOtpToEmail, {
  isSecret: true,
  takes: ({ statusCode }) => statusCode,
});

export const verifyEmailByOtpCase = defineCase(
  'verifyEmailByOtp',
  AuthenticationGQL.VerifyEmailByOtp,
  {
    isSecret: true,
    takes: ({ statusCode }) => statusCode,
  },
);

/** Gives the whole answer: its result may carry new tokens. */
export const changePasswordCase = defineCase(
  'changePassword',
  AccountManagementGQL.ChangePassword,
  {
    isSecret: true,
    toldLater: 'password',
    takes: (answer) => answer,
  },
);

export const sendMessageForAccountCase = defineCase(
  'sendMessageForAccount',
  AuthenticationGQL.SendMessageForAccount,
  { isSecret: true },
);

export const doVerifyCase = defineCase('doVerify', AuthenticationGQL.DoVerify, {
  isSecret: true,
});

export const recoverEmailByPhoneCase = defineCase(
  'recoverEmailByPhone',
  AuthenticationGQL.RecoverEmailByPhone,
  {
    isSecret: true,
    takes: ({ statusCode }) => statusCode,
  },
);
