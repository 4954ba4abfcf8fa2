import { AppConfig } from '@/core';
import { randomUUID } from '@/platform/uuid';
import { addressOf } from './discovery';

export type Login = { address: string; redirectAddress: string };
export type Permit = { code: string; nonce: string; redirectAddress: string };

/** Seconds after which the server asks for the password again. */
const longestSignIn = '60000';

/** What the server knows the application's address as: it takes no other scheme. */
export const appAddress = (): string =>
  (AppConfig.OIDC_REDIRECT_URI ?? '').replace(/^.*?:\/\//, 'https://');

const unguessable = () => randomUUID().replaceAll('-', '');

// The newest login page that was opened. A program that is started anew opens a new one.
let open: (Omit<Permit, 'code'> & { state: string }) | undefined;

/** Where the server asks a member to sign in. From there it leads to the redirect address, with a code. */
export async function openLogin(redirectAddress: string): Promise<Login> {
  const page = await addressOf('authorization_endpoint');
  const scope = AppConfig.OIDC_SCOPE;
  if (!redirectAddress || !scope) throw new Error('This build is not set up for the login page');
  open = { redirectAddress, nonce: unguessable(), state: unguessable() };
  const asked = new URLSearchParams({
    response_type: AppConfig.OIDC_RESPONSE_TYPE || 'code',
    redirect_uri: redirectAddress,
    client_id: AppConfig.OIDC_CLIENT_ID ?? '',
    scope,
    // The server may still know whoever was here last, whose sign-in was broken off or never ended.
    prompt: 'login',
    max_age: longestSignIn,
    nonce: open.nonce,
    state: open.state,
  });
  return { address: `${page}${page.includes('?') ? '&' : '?'}${asked}`, redirectAddress };
}

/** Takes the code from where the page led to, once, and from the page alone that was opened. */
export function takeCode(address: string): Permit {
  const { searchParams: answer } = new URL(address);
  if (!open || answer.get('state') !== open.state) throw new Error('State does not match');
  const { nonce, redirectAddress } = open;
  open = undefined;
  const code = answer.get('code');
  if (!code) throw new Error('AuthorizationCodeResponse does not contain code');
  return { code, nonce, redirectAddress };
}
