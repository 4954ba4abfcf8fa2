// The whole client: one import loads it, when it is first needed. The first screen never waits for it.
import { AppConfig, authSelectors, store, type AuthRoot } from '@/core';
import { provideAppAuth } from '../client/AppAuth';
import { isAnswerTo, loginWebView } from '../requests/RedirectNavigator';
import { buildRequestForm } from '../requests/UrlCodec';
import { Token, type TokenAnswer } from '../tokens/Token';
import { oidcConfiguration } from './oidcConfiguration';

/** The member's session at the identity server, which ends with the application's own. */
const session = provideAppAuth({ authConfigs: oidcConfiguration, isManualAuthorize: true });

/** A login page that waits to be shown. */
export type Login = {
  address: string;
  redirectAddress: string;
  /** Whether an address is where this page leads. */
  isEnd(address: string): boolean;
  /** Gives the checked tokens for the address that the page has led to. */
  end(address: string): Promise<Token>;
};

/** Where the server asks a member to sign in. */
export const openLogin = (): Promise<Login> =>
  new Promise((resolve, reject) => {
    loginWebView.openAuth = (address, redirectAddress) =>
      new Promise((lead) =>
        resolve({
          address,
          redirectAddress,
          isEnd: (reached) => isAnswerTo(address, redirectAddress, reached),
          end(reached) {
            lead(reached);
            return tokens;
          },
        }),
      );
    const tokens = session.authorize();
    tokens.catch(reject);
  });

/** Signs the member out there. Where that fails, the next end and the next start try again. */
export async function endIdentitySession() {
  await session.started;
  if (session.authData?.id_token) await session.logout();
}

/** Signs out there whoever isn't signed in here, and gets to know the server for later. */
export async function endLeftSession() {
  const root = store.getState<AuthRoot>();
  // One whose secrets are late may still go on.
  const isHere = authSelectors.isLoggedIn(root) || !!authSelectors.getProfileToCome(root);
  if (!isHere) await endIdentitySession();
  await session.getMetaData();
}

function basic(): string {
  const client = `${AppConfig.OIDC_CLIENT_ID ?? ''}:${AppConfig.OIDC_CLIENT_SECRET ?? ''}`;
  return `Basic ${btoa(String.fromCharCode(...new TextEncoder().encode(client)))}`;
}

/**
 * Trades the refresh token of a stored sign-in for new tokens. They are the caller's: the session that the
 * login page has opened isn't theirs, and a sign-out doesn't end them.
 */
export async function renewSession(refresh_token: string): Promise<Token> {
  const { requestService, validator } = session.client.config;
  const { status, text } = await requestService.formRequest(
    AppConfig.OIDC_AUTHORITY,
    buildRequestForm({ refresh_token, grant_type: 'refresh_token' }),
    { Authorization: basic() },
  );
  if (status !== 200) throw new Error(`The identity server answered ${status}`);
  const { authData } = session;
  const before =
    authData?.refresh_token === refresh_token ? authData : new Token({ refresh_token });
  return validator.validateRefreshResponse(
    before,
    Token.fromAnswer(JSON.parse(text) as TokenAnswer),
  );
}
