import { AppConfig } from '@/core';
import { addressOf } from './discovery';
import { checkIdToken, readIdToken, type Claims } from './idToken';
import type { Permit } from './loginPage';
import { getJson, postForm } from './requests';

/** What the identity server gave a member. */
export type Tokens = {
  accessToken: string;
  refreshToken?: string;
  idToken?: string;
  /** In milliseconds, where the server said when. */
  expiresAt?: number;
  /** Of an identity token that has been checked. */
  claims?: Claims;
};

type Answer = {
  error?: string;
  error_description?: string;
  access_token?: string;
  refresh_token?: string;
  id_token?: string;
  expires_in?: number | string;
};

/** A refusal carries no tokens, whatever its status. */
function readTokens(text: string): Tokens {
  const answer = JSON.parse(text) as Answer;
  if (answer.error) throw new Error(answer.error_description || answer.error);
  if (!answer.access_token) throw new Error('No access_token in response');
  const seconds = Number(answer.expires_in);
  return {
    accessToken: answer.access_token,
    refreshToken: answer.refresh_token,
    idToken: answer.id_token,
    expiresAt: seconds > 0 ? Date.now() + seconds * 1_000 : undefined,
  };
}

/** Adds what the server tells of the member besides. What the token says goes before it. */
async function withDetails(claims: Claims, accessToken: string): Promise<Claims> {
  const details = (await getJson(await addressOf('userinfo_endpoint'), accessToken)) as Claims;
  if (details.sub !== claims.sub)
    throw new Error('sub from user info endpoint does not match sub in access_token');
  return { ...details, ...claims };
}

/** Trades the login page's code for tokens, and checks them. */
export async function tradeCode({ code, nonce, redirectAddress }: Permit): Promise<Tokens> {
  const { text } = await postForm(await addressOf('token_endpoint'), {
    grant_type: 'authorization_code',
    code,
    client_secret: AppConfig.OIDC_CLIENT_SECRET,
    redirect_uri: redirectAddress,
    client_id: AppConfig.OIDC_CLIENT_ID,
  });
  const tokens = readTokens(text);
  const { accessToken, idToken } = tokens;
  if (!idToken) throw new Error('No id_token in response');
  const claims = await checkIdToken({ idToken, accessToken }, nonce);
  return { ...tokens, claims: await withDetails(claims, accessToken) };
}

function basic(): string {
  const client = `${AppConfig.OIDC_CLIENT_ID ?? ''}:${AppConfig.OIDC_CLIENT_SECRET ?? ''}`;
  return `Basic ${btoa(String.fromCharCode(...new TextEncoder().encode(client)))}`;
}

/** A renewal may not turn one member into another. */
function checkSame(before: Claims, idToken: string) {
  const { claims } = readIdToken(idToken);
  for (const name of ['iss', 'sub', 'aud', 'auth_time', 'azp'])
    if (JSON.stringify(before[name]) !== JSON.stringify(claims[name]))
      throw new Error(`${name} mismatch in a renewed token`);
}

/** Trades a refresh token for new tokens. `before` are those that it came with, where they are known. */
export async function renewTokens(refreshToken: string, before?: Tokens): Promise<Tokens> {
  const form = { refresh_token: refreshToken, grant_type: 'refresh_token' };
  const headers = { Authorization: basic() };
  const { status, text } = await postForm(AppConfig.OIDC_AUTHORITY ?? '', form, headers);
  if (status !== 200) throw new Error(`The identity server answered ${status}`);
  const { idToken, ...renewed } = readTokens(text);
  if (before?.claims && idToken) checkSame(before.claims, idToken);
  return {
    ...renewed,
    refreshToken: renewed.refreshToken || refreshToken,
    idToken: idToken ?? before?.idToken,
    claims: before?.claims,
  };
}
