import { AuthenticationGQL, defineCase } from '@/api';

export const loginV2Case = defineCase('login-app-v2', AuthenticationGQL.LoginV2, {
  isSecret: true,
});

/** Opens the application's session with the identity server's access token. */
export const loginSessionViaWSO2TokenCase = defineCase(
  'loginSessionViaWSO2Token',
  AuthenticationGQL.loginSessionViaWSO2Token,
  {
    isSecret: true,
  },
);

export const getUserProfileDetailCase = defineCase(
  'getUserProfileDetail',
  AuthenticationGQL.getUserProfileDetail,
);
