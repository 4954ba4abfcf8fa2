import { AccountManagementGQL, defineCase, NotSent } from '@/api';
import { AppConfig, authSelectors, store, type AuthRoot } from '@/core';
import type { Login } from '@/domain/identity-server/members/session';

const session = () => import('@/domain/identity-server/members/session');

/** Signs out at the identity server alone. It may be out of reach: the next login page tries again. */
export const forgetLogin = () =>
  session()
    .then(({ endIdentitySession }) => endIdentitySession())
    .catch(() => undefined);

let openings = 0;

export const openLoginPage = defineCase(
  'openLoginPage',
  async () => {
    const own = (openings += 1);
    // Whoever was signed out while the server was out of reach is still signed in there.
    await forgetLogin();
    const { openLogin } = await session();
    // A page that comes late would take the place of the one that the member is on.
    if (own !== openings) throw new NotSent('sessionOver');
    return openLogin();
  },
  { counts: 'latest' },
);

/** Ends the login with the address that its page led to. */
export const endLogin = defineCase(
  'endLogin',
  ({ login, address }: { login: Login; address: string }) => login.end(address),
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
