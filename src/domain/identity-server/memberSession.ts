import { AppConfig, authSelectors, logger, store, type AuthRoot } from '@/core';
import { keyValueStore } from '@/platform/key-value';
import { secureStore } from '@/platform/secure-store';
import { addressOf, describe } from './discovery';
import { appAddress } from './loginPage';
import { postForm } from './requests';
import { renewTokens, type Tokens } from './tokens';

// The member's session at the identity server, which ends with the application's own.

let held: Tokens | undefined;

const prefix = 'oidc.';
const entry = () => `${prefix}at:${encodeURI(AppConfig.OIDC_AUTHORITY ?? '')}`;
const storedToken = async () => (await secureStore.get(entry()).catch(() => undefined))?.secret;
const storeToken = (secret: string) => secureStore.set(entry(), { account: 'identity', secret });

/** Only what ends the session is there after a restart. */
export async function holdSession(tokens: Tokens) {
  held = tokens;
  if (tokens.idToken)
    await storeToken(tokens.idToken).catch((error: Error) =>
      logger.warn('The identity session could not be kept:', error.message),
    );
}

/** The tokens of a member who has come by the login page, for as long as they are good. */
export const heldTokens = () =>
  held?.claims && (held.expiresAt ?? Infinity) > Date.now() ? held : undefined;

/** Trades a stored refresh token for new tokens. One that no longer works is refused. */
export const renewSession = (refreshToken: string): Promise<Tokens> =>
  renewTokens(refreshToken, held?.refreshToken === refreshToken ? held : undefined);

/** Signs the member out there. Where that fails, the next end and the next start try again. */
export async function endIdentitySession() {
  const known = held?.idToken;
  held = undefined;
  const idToken = known ?? (await storedToken());
  if (!idToken) return;
  const { status } = await postForm(await addressOf('end_session_endpoint'), {
    id_token_hint: idToken,
    state: 'logout',
    post_logout_redirect_uri: AppConfig.OIDC_LOGOUT_REDIRECT || appAddress(),
  });
  // What it refuses is over there already. A server that is down has ended nothing.
  if (status >= 500) throw new Error(`The identity server answered ${status}`);
  // Somebody else may have signed in meanwhile.
  if ((await storedToken()) === idToken) await secureStore.remove(entry());
}

/** Earlier versions kept all of this where anybody who gets at the files can read it. */
async function clearOldEntries() {
  for (const key of keyValueStore.getAllKeys()) {
    if (!key.startsWith(prefix)) continue;
    const text = key === entry() ? keyValueStore.getString(key) : undefined;
    keyValueStore.delete(key);
    const { id_token: idToken } = JSON.parse(text || '{}') as { id_token?: string };
    if (idToken) await storeToken(idToken);
  }
}

/** Signs out there whoever isn't signed in here, and gets to know the server for later. */
export async function endLeftSession() {
  await clearOldEntries();
  if (!authSelectors.isLoggedIn(store.getState<AuthRoot>())) await endIdentitySession();
  await describe();
}
