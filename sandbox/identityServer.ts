import type { IncomingMessage, ServerResponse } from 'node:http';
import { URLSearchParams, type URL } from 'node:url';
import { bodyOf, send } from './http';
import type { World } from './world';
import type { Member } from './world/members';
import { answerPages, forgetBrowsers, loginPage, takeLogin } from './identityPages';
import { identify, keySet } from './identityTokens';
import { accessMs, grantTokens } from './world/sessions';

const tokenPath = '/oauth2/token';
const endSessionPath = '/oidc/logout';
const keysPath = '/oauth2/jwks';
const detailsPath = '/oauth2/userinfo';
const discoveryPath = '/.well-known/openid-configuration';

type Answer = [status: number, answer: object];

const describe = (world: World) => ({
  issuer: world.address,
  authorization_endpoint: loginPage(world),
  token_endpoint: world.address + tokenPath,
  userinfo_endpoint: world.address + detailsPath,
  end_session_endpoint: world.address + endSessionPath,
  jwks_uri: world.address + keysPath,
  grant_types_supported: ['authorization_code', 'refresh_token'],
  token_endpoint_auth_methods_supported: ['client_secret_basic', 'client_secret_post'],
});

function clientOf({ headers }: IncomingMessage): string | undefined {
  const [, credentials = ''] = /^Basic (\S+)$/.exec(headers.authorization ?? '') ?? [];
  return /^([^:]+):/.exec(Buffer.from(credentials, 'base64').toString())?.[1];
}

function grantTo(world: World, member: Member, client: string, nonce?: string): Answer {
  const grant = grantTokens(world, member);
  return [
    200,
    {
      access_token: grant.accessToken,
      refresh_token: grant.refreshToken,
      id_token: identify(world, grant, client, nonce),
      token_type: 'Bearer',
      expires_in: accessMs / 1_000,
      scope: 'openid offline_access',
    },
  ];
}

/** Gives a refresh token's owner new tokens, once. */
function renew(world: World, client: string | undefined, form: URLSearchParams): Answer {
  if (!client) return [401, { error: 'invalid_client' }];
  const grant = world.grants.find((known) => known.refreshToken === form.get('refresh_token'));
  if (!grant || grant.isUsed) return [400, { error: 'invalid_grant' }];
  grant.isUsed = true;
  return grantTo(world, grant.member, client);
}

/** Gives tokens to whoever has come by the login page. */
function begin(world: World, form: URLSearchParams): Answer {
  const login = takeLogin(world, form);
  return login
    ? grantTo(world, login.member, login.client, login.nonce)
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
    if (kind === 'refresh_token') send(response, ...renew(world, clientOf(request), form));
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
  } else return answerPages(world, request, response, url);
  return true;
}
