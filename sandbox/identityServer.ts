import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { URLSearchParams, type URL } from 'node:url';
import { bodyOf, send } from './http';
import type { World } from './world';
import { answerOutside } from './identityOutside';
import { answerPages, forgetBrowsers, loginPage, takeLogin } from './identityPages';
import { grantTo, keySet } from './identityTokens';

const tokenPath = '/oauth2/token';
const endSessionPath = '/oidc/logout';
const keysPath = '/oauth2/jwks';
const detailsPath = '/oauth2/userinfo';
const registrationPath = '/oauth2/register';
const discoveryPath = '/.well-known/openid-configuration';

type Answer = [status: number, answer: object];

const describe = (world: World) => ({
  issuer: world.address,
  authorization_endpoint: loginPage(world),
  token_endpoint: world.address + tokenPath,
  userinfo_endpoint: world.address + detailsPath,
  registration_endpoint: world.address + registrationPath,
  end_session_endpoint: world.address + endSessionPath,
  jwks_uri: world.address + keysPath,
  grant_types_supported: ['authorization_code', 'refresh_token'],
  token_endpoint_auth_methods_supported: ['client_secret_basic', 'client_secret_post'],
});

/** Clients name themselves in a header or in the form. */
function clientOf({ headers }: IncomingMessage, form: URLSearchParams): string | undefined {
  const [, credentials = ''] = /^Basic (\S+)$/.exec(headers.authorization ?? '') ?? [];
  const [, client] = /^([^:]+):/.exec(Buffer.from(credentials, 'base64').toString()) ?? [];
  return client ?? form.get('client_id') ?? undefined;
}

/** Gives a refresh token's owner new tokens, once. */
function renew(world: World, client: string | undefined, form: URLSearchParams): Answer {
  if (!client) return [401, { error: 'invalid_client' }];
  const grant = world.grants.find((known) => known.refreshToken === form.get('refresh_token'));
  if (!grant || grant.isUsed) return [400, { error: 'invalid_grant' }];
  grant.isUsed = true;
  return [200, grantTo(world, grant.member, client)];
}

/** Gives tokens to whoever has come by the login page. */
function begin(world: World, form: URLSearchParams): Answer {
  const login = takeLogin(world, form);
  return login
    ? [200, grantTo(world, login.member, login.client, login.nonce)]
    : [400, { error: 'invalid_grant', error_description: 'The code is not good.' }];
}

function tellOf(world: World, { headers }: IncomingMessage): Answer {
  const grant = world.grants.find(({ accessToken }) =>
    headers.authorization?.endsWith(accessToken),
  );
  if (!grant || grant.accessTo < Date.now()) return [401, { error: 'invalid_token' }];
  const { email, fname, lname } = grant.member;
  const sub = `${world.tenant.toUpperCase()}/${email}`;
  return [200, { sub, given_name: fname, family_name: lname, name: `${fname} ${lname}` }];
}

/** Ends the access, and leaves the refresh token for the next biometric sign-in. */
function endSession(world: World, idToken: string | null): Answer {
  const grant = idToken && world.grants.find((known) => known.idToken === idToken);
  if (!grant) return [400, { error: 'invalid_request' }];
  grant.accessTo = 0;
  forgetBrowsers(world, grant.member);
  return [200, {}];
}

/** Makes another application known, for a day. */
function register(text: string): Answer {
  const asked = JSON.parse(text) as { redirect_uris?: string[] };
  if (!asked.redirect_uris?.length) return [400, { error: 'invalid_redirect_uri' }];
  const client_secret_expires_at = Math.floor(Date.now() / 1_000) + 86_400;
  const credentials = { client_id: randomUUID(), client_secret: randomUUID() };
  return [201, { ...asked, ...credentials, client_secret_expires_at }];
}

/** Plays the identity server. False when the address is none of its own. */
export async function answerIdentity(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<boolean> {
  const { pathname, searchParams } = url;
  if (pathname === discoveryPath || pathname === tokenPath + discoveryPath) {
    send(response, 200, describe(world));
  } else if (pathname === tokenPath && request.method === 'POST') {
    const form = new URLSearchParams(await bodyOf(request));
    const kind = form.get('grant_type');
    if (kind === 'refresh_token') send(response, ...renew(world, clientOf(request, form), form));
    else if (kind === 'authorization_code') send(response, ...begin(world, form));
    else send(response, 400, { error: 'unsupported_grant_type' });
  } else if (pathname === keysPath) {
    send(response, 200, keySet());
  } else if (pathname === detailsPath) {
    send(response, ...tellOf(world, request));
  } else if (pathname === endSessionPath) {
    const form = new URLSearchParams(await bodyOf(request));
    const idToken = form.get('id_token_hint') ?? searchParams.get('id_token_hint');
    send(response, ...endSession(world, idToken));
  } else if (pathname === registrationPath) {
    send(response, ...register(await bodyOf(request)));
  } else if (!(await answerOutside(world, request, response, url)))
    return answerPages(world, request, response, url);
  return true;
}
