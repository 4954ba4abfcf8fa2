import { mutation, query, texts, values } from '../registry';
import { locale } from './records/locale';
import { member, olderSession } from './records/members';

/** A refusal carries it too: an earlier code may still be valid, or another check be asked for. */
const otpDelivery = values('remainingTime', 'isFallbackRecaptcha', 'isOtpNotExpired');

export const AccountManagementGQL = {
  GetAvatarById: query('getAvatarById', {
    input: 'GetAvatarByIdInput',
    inputFields: { fkUserId: 'number' },
    envelope: ['statusCode', 'status'],
    beside: texts('contentType', 'imageInByte'),
  }),
  CreateAccount: mutation('createNewAccount', {
    input: 'CreateNewAccountInput',
    inputFields: {
      ...texts('email', 'password', 'pin', 'otpCodeEmail', 'firstName', 'lastName', 'name'),
      ...texts('phone', 'callingCodes', 'alpha2Code', 'birthDay', 'island?', 'keyStore?'),
      ...values('gender', 'app', 'flag?', 'layer?', 'textLabel?', 'fkNorvaneTemplates?'),
    },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: {
      ...member,
      sessionID: 'text',
      registerUrl: 'text',
      plim: 'whole',
      userLoginResponse: olderSession,
      kycLimitVelmoPlim: {
        currency: 'text',
        ...values('limitTransactionPerYear', 'limitTransactionPerMonth', 'limitTransactionPerDay'),
        ...values('limitLoadPerDay', 'limitHold'),
      },
      locale,
    },
  }),
  ChangePassword: mutation('changePassword', {
    input: 'ChangePasswordInput',
    inputFields: {
      idUser: 'number',
      ...texts('sessionID', 'oldPassword', 'newPassword', 'keyStore?'),
    },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: [texts('messages', 'accessToken', 'refreshToken')],
  }),
  GetUserById: query('getUserById', {
    input: 'GetUserByIdInput',
    inputFields: { 'userId?': 'number' },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status'],
    result: {
      ...texts('email', 'invitationCode', 'username', 'address', 'phonenumber', 'kycStatus'),
      ...texts('birthday', 'merchantName', 'island', 'city', 'alpha2Code', 'lname', 'fname'),
      ...texts('countryCode', 'countryName', 'callingCodes'),
      ...values('idUsers', 'enabled', 'loginUser', 'loginUserString', 'datecreated'),
      ...values('datecreatedString', 'tenant', 'isMerchant', 'managerId', 'merchantId', 'userType'),
      ...values('devices', 'genders', 'lastmodified', 'departmentType', 'phoneStatus'),
      plim: {
        ...texts('imageLarge', 'imageMedium', 'name'),
        ...values('idPlims', 'isMyDefault', 'isAutoTrade', 'datecreated', 'enabled', 'fkUser'),
      },
    },
  }),
  UploadImagePlim: mutation('uploadImagePlim', {
    input: 'UploadImagePlimInput',
    inputFields: {
      file: texts('base64', 'contentType', 'fileName'),
      fkPlim: 'number',
      fkUser: 'number',
    },
    envelope: ['status', 'statusCode', 'clientMessage'],
    result: [texts('messages', 'urlImage')],
  }),
  DeliverOtp: mutation('deliverOtp', {
    input: 'VerifyOTPEmailInput',
    inputFields: texts('email', 'phoneNumber', 'captcha', 'captchaType'),
    envelope: ['code', 'message', 'statusCode', 'status'],
    result: otpDelivery,
  }),
  ReDeliverOtp: mutation('reDeliverOtp', {
    input: 'ReDeliverOtpInput',
    inputFields: texts('email', 'captcha', 'captchaType'),
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: otpDelivery,
  }),
  GetUserLoginFromWSO2Token: mutation('userLogin', {
    input: 'UserLoginInput!',
    inputFields: {
      ...texts('username', 'deviceID', 'wso2Token', 'appVersion'),
      appPlatform: 'value',
      isLoginFromApp: 'flag',
    },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: {
      ...texts('token', 'fullName'),
      ...values('isUserApp', 'isMerchant', 'userId', 'loginExpiry', 'nvUserId'),
    },
  }),
  VerifyOtp: mutation('verifyOtp', {
    input: 'VerifyOTPInput',
    inputFields: texts('email', 'phoneNumber', 'otp'),
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: { nonce: 'text', isOtpInvalid: 'value', remainingTime: 'value' },
  }),
  VerifySmsOtp: mutation('verifySmsOtp', {
    input: 'VerifySmsOtpInput',
    inputFields: texts('phoneNumber', 'otp'),
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: { nonce: 'text', isOtpInvalid: 'value' },
  }),
  ReDeliverSmsOtp: mutation('reDeliverSmsOtp', {
    input: 'ReDeliverSmsOtpInput',
    inputFields: texts('phoneNumber', 'captcha', 'captchaType'),
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: otpDelivery,
  }),
  RegisterUser: mutation('registerUser', {
    input: 'RegisterUserInput',
    inputFields: {
      ...texts(
        'email',
        'nonceEmail',
        'noncePhone',
        'password',
        'walletPin',
        'firstName',
        'lastName',
      ),
      ...texts('publicName', 'gender', 'country', 'island?', 'phoneNumber', 'birthDay'),
      phoneInfo: texts('alpha2Code', 'callingCode', 'phoneNumber'),
    },
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: {
      ...texts('firstName', 'lastName', 'email', 'phoneNumber', 'urlAvatar', 'alpha2Code'),
      ...texts('countryName', 'merchantName', 'kycStatus', 'accessToken', 'refreshToken'),
      ...values('id', 'norvaneId', 'createdDate', 'merchantId', 'enabled', 'merchantAgent'),
      ...values('merchantAdmin', 'brevioUser', 'userTypeForProfile'),
      roles: 'whole',
      merchantRoles: values('norvaneMerchantId', 'module'),
      merchantPermissions: 'whole',
    },
  }),
  VerifyResetPasswordOTP: mutation('verifyOTPResetPassword', {
    input: 'VerifyOtpResetPasswordInput',
    inputFields: texts('email?', 'phoneNumber?', 'otp', 'type'),
    envelope: ['code', 'statusCode', 'status', 'message', 'trace'],
    result: texts('nonce'),
  }),
  DeliverResetPasswordOTP: mutation('verifyEmailResetPassword', {
    input: 'DeliverOtpInput',
    inputFields: texts('email?', 'phoneNumber?', 'captcha', 'captchaType', 'type'),
    envelope: ['code', 'statusCode', 'status', 'message', 'trace'],
    result: values('remainingTime'),
  }),
  ResetPassword: mutation('resetPassword', {
    operation: 'Mutation',
    input: 'ResetPasswordInput',
    inputFields: texts('email?', 'phoneNumber?', 'nonce', 'password'),
    envelope: ['code', 'statusCode', 'status', 'message', 'trace'],
    result: 'text',
  }),
  GetContactInformation: query('getContactInformation', {
    envelope: ['statusCode', 'status', 'code', 'message', 'trace'],
    result: { email: 'text', phoneInfo: [texts('label', 'phoneNumber')] },
  }),
  UpdateUserProfile: mutation('updateUserProfile', {
    input: 'UpdateUserProfileInput',
    inputFields: {
      ...texts('alpha2Code', 'birthDay', 'callingCodes', 'country', 'email', 'firstName'),
      ...texts('island', 'lastName', 'nonceEmail', 'noncePhone', 'phone', 'refreshToken'),
      'gender?': 'number',
      idUser: 'number',
    },
    envelope: ['statusCode', 'status', 'code', 'message', 'trace'],
    result: texts('email', 'token', 'refreshToken'),
  }),
};
