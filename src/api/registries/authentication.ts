import { mutation, query, texts, values } from '../registry';
import { locale, shortLocale } from './records/locale';
import { member, olderSession } from './records/members';

const session = {
  ...texts('token', 'sessionID'),
  ...values('loginExpiry', 'loginTime', 'loginTimeDate', 'times', 'expireTime'),
} as const;

export const AuthenticationGQL = {
  LoginMutation: mutation('login', {
    operation: 'LoginMutation',
    input: 'LoginInput!',
    inputFields: {
      ...texts('username', 'password', 'deviceId', 'deviceToken', 'osversion', 'appVersion'),
      appPlatform: 'value',
    },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: {
      requiredOtp: 'value',
      otp2faMethod: 'value',
      phoneNumber: 'text',
      email: 'text',
      accountInfo: { ...member, sessionID: 'text', plim: 'whole', locale: shortLocale },
      loginInformation: olderSession,
    },
  }),
  LogoutMutation: mutation('logout', {
    input: 'LogoutInput!',
    inputFields: {
      fkUser: 'number',
      app: 'number',
      ...texts('sessionid', 'deviceId', 'deviceToken', 'token'),
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'whole',
  }),
  GetKYCStatusMutation: mutation('getStatus', {
    input: 'GetKycStatusInput!',
    inputFields: { userId: 'number' },
    keyword: 'query',
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: [texts('kycStatus')],
  }),
  UpdateAccountMutation: mutation('updateAccount', {
    input: 'UpdateAccountInput',
    inputFields: {
      userId: 'number',
      accountModel: {
        ...texts('fullName', 'firstName', 'lastName', 'phone?', 'email?', 'birthDay?', 'country?'),
        ...texts('alpha2Code?', 'province?', 'island?', 'state?', 'city?', 'streetAddress?'),
        ...texts('settlement?'),
        gender: 'number',
      },
    },
    envelope: ['statusCode', 'clientMessage', 'status'],
    result: texts('message'),
  }),
  CheckExistEmailAndPhone: mutation('checkExistEmailAndPhone', {
    input: 'CheckExistEmailAndPhoneInput',
    inputFields: texts('email', 'phone'),
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: {
      ...texts('statusCode', 'email', 'phone'),
      ...values('status', 'norvaneId', 'referenceCode'),
    },
  }),
  SendOtpToEmail: mutation('sendOtpToEmail', {
    input: 'SendOtpEmailInput',
    inputFields: texts('email', 'name'),
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: 'whole',
  }),
  VerifyEmailByOtp: mutation('verifyEmailByOtp', {
    input: 'VerifyEmailByOtpInput',
    inputFields: texts('email', 'otpCode'),
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: 'whole',
  }),
  UpdatePinByUserId: mutation('updatePinByUserId', {
    input: 'UpdatePinByUserIdInput',
    inputFields: texts('sessionID', 'pin', 'newPin', 'keyStore?', 'idUsers'),
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: 'text',
  }),
  DeregisterUser: mutation('deregisterUser', {
    input: 'DeregisterUserInput',
    inputFields: { id: 'number' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { ...texts('email', 'phone'), ...values('id', 'status', 'backupPhone') },
  }),
  setMyLocationGPSCityName: mutation('setMyLocationGPSCityName', {
    input: 'SetMyLocationGPSCityNameInput',
    inputFields: {
      ...texts('latitude', 'longitude', 'cityname', 'session'),
      gps: 'number',
      fkUser: 'number',
    },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
  }),
  loginSessionViaWSO2Token: mutation('loginSessionViaWSO2Token', {
    input: 'LoginSessionInput!',
    inputFields: texts('email', 'token'),
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: session,
  }),
  getUserProfileDetail: query('getUserProfileDetail', {
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: {
      ...member,
      ...texts('registerUrl', 'registerBusiness', 'registerUrlWithHelp'),
      registerBusinessUrlWithHelp: 'text',
      userId: 'number',
      merchantId: 'number',
      locale,
    },
  }),
  LoginV2: mutation('loginV2', {
    input: 'LoginRequestInput!',
    inputFields: texts('email', 'password'),
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: { ...session, refreshToken: 'text' },
  }),
  SendMessageForAccount: mutation('sendMessageForAccount', {
    input: 'SendMessageForAccountInput',
    inputFields: texts('phone'),
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: 'whole',
  }),
  DoVerify: mutation('doVerify', {
    input: 'DoVerifyInput',
    inputFields: texts('phoneNumber', 'otpCode'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: texts('nonce'),
  }),
  RecoverEmailByPhone: mutation('recoverEmailByPhone', {
    input: 'RecoverEmailByPhoneInput',
    inputFields: texts('phone', 'otpCode'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'whole',
  }),
  ForgotWalletPin: mutation('forgotWalletPin', {
    input: 'ForgotWalletPinInput',
    inputFields: texts('email'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
  }),
};
