import { browsers } from '@/platform/browsers';
import { isReached } from '@/platform/login-page/redirect';
import { observable } from '@/platform/observable';
import type { ClientMetadata } from '../requests/registration';
import { readRedirect } from '../requests/UrlCodec';
import type { Token } from '../tokens/Token';
import { isAwaited } from './AuthorizationState';
import type { Settings } from './Config';
import { BROWSER_TYPES } from './constants';
import { failure, Log } from './Log';
import { OidcClient } from './OidcClient';

type Known = {
  /** The tokens that are held. */
  authData?: Token;
  /** Until it is known whether any are. */
  loading: boolean;
  /** Somebody has signed in since the application was started. */
  isLoggedIn: boolean;
};

type Options = {
  authConfigs: Settings;
  /** The login page opens when it is asked for, never by itself. */
  isManualAuthorize?: boolean;
};

/** The session at a service, for the screens: what is known of it, and what can be done about it. */
export function provideAppAuth({ authConfigs, isManualAuthorize = false }: Options) {
  if (!authConfigs) throw failure('Must provide OIDC configuration first!');
  const isPage = authConfigs.platform === 'web';
  const browser_type = isPage ? BROWSER_TYPES.SYSTEMBROWSER : BROWSER_TYPES.WEBVIEW;
  const client = new OidcClient({ browser_type, ...authConfigs });
  const known = observable<Known>({ loading: true, isLoggedIn: false });
  const change = (next: Partial<Known>) => known.set({ ...known.get(), ...next });

  async function enter(signIn: Promise<Token>): Promise<Token> {
    const authData = await signIn;
    change({ authData, isLoggedIn: true });
    return authData;
  }
  const authorize = () => enter(client.authorize());

  async function refresh(): Promise<Token> {
    const authData = await client.refresh();
    change({ authData });
    return authData;
  }

  const idTokenOr = (given?: string) => given ?? known.get().authData?.id_token ?? '';

  /** Whoever leaves has left at once. Where the service can't be told, the tokens stay for another try. */
  async function logout(given?: string): Promise<void> {
    const idToken = idTokenOr(given);
    change({ isLoggedIn: false });
    await client.endSession(idToken);
    if (idTokenOr() === idToken) change({ authData: undefined });
  }

  async function register(options: ClientMetadata): Promise<void> {
    await client.register(options);
    const authData = await client.getToken();
    change({ authData, isLoggedIn: !!authData });
  }

  async function clearSessionLogin(): Promise<void> {
    await client.removeToken();
    change({ authData: undefined, isLoggedIn: false });
  }

  /** A login that has outlived the application leads to a new run of it. */
  async function enterByAddress(): Promise<Token> {
    const { redirect_uri = '', stateStore } = client.config;
    const address = (await browsers.startAddress()) ?? '';
    const isAnswer = isReached(redirect_uri, address);
    return isAnswer && (await isAwaited(stateStore, readRedirect(address).state))
      ? enter(client.handleRedirect(address))
      : authorize();
  }

  /** Finds what the last run has left. Without it, the login page opens, unless that is left to others. */
  async function start(): Promise<void> {
    try {
      const held = await client.getToken();
      if (held?.access_token) change({ authData: held });
      if (held?.access_token && client.isClientExpired()) await refresh();
      change({ loading: false });
      if (!held?.access_token && !isManualAuthorize) await enterByAddress();
    } catch (error) {
      Log.error('checkAuthentication:getToken:error', (error as Error).message);
      change({ loading: false });
    }
    await client.clearStaleState().catch(() => undefined);
  }

  return {
    client,
    get authData() {
      return known.get().authData;
    },
    get loading() {
      return known.get().loading;
    },
    get isLoggedIn() {
      return known.get().isLoggedIn;
    },
    /** Tells of every change of the three above. */
    subscribe: known.subscribe,
    started: start(),
    register,
    authorize,
    logout,
    logoutUrl: async (given?: string) => client.getLogoutUrl(idTokenOr(given)),
    clearSessionLogin,
    refresh,
    isClientExpired: () => client.isClientExpired(),
    getMetaData: () => client.config.metadataService.getMetadata(),
  };
}
