import { AccountManagementGQL, defineCase } from '@/api';
import { AppConfig, authSelectors, store, type AuthRoot } from '@/core';
import { appAddress, openLogin, takeCode } from '@/domain/identity-server/loginPage';
import { endIdentitySession, holdSession } from '@/domain/identity-server/memberSession';
import { tradeCode } from '@/domain/identity-server/tokens';
import { redirectFor } from '@/platform/login-page';

export const openLoginPage = defineCase('openLoginPage', async () => {
  // Whoever was signed out while the server was out of reach would be let in again, in anybody's hands.
  await endIdentitySession();
  return openLogin(redirectFor(appAddress()));
});

/** Ends the login with the address that its page led to. */
export const endLogin = defineCase(
  'endLogin',
  async ({ address }: { address: string }) => {
    const tokens = await tradeCode(takeCode(address));
    await holdSession(tokens);
    return tokens;
  },
  { isSecret: true },
);

/** Makes a member of somebody whom only the identity server knows. */
export const joinPlatform = defineCase(
  'createAccount/getUserLoginFromWSO2Token',
  AccountManagementGQL.GetUserLoginFromWSO2Token,
  {
    isSecret: true,
    needsConnection: false,
    input: (given: { username: string; wso2Token: string }) => ({
      ...given,
      deviceID: authSelectors.getDeviceId(store.getState<AuthRoot>()) ?? '',
      appPlatform: AppConfig.APP_PLATFORM,
      appVersion: AppConfig.APP_VERSION ?? '',
      isLoginFromApp: true,
    }),
  },
);
