import type { IncomingMessage, ServerResponse } from 'node:http';
import { URLSearchParams, type URL } from 'node:url';
import { bodyOf, send } from './http';
import { takeLogin } from './identityPages';
import type { World } from './world';
import { accessMs, grantTokens } from './world/sessions';

// Services outside the platform where people have an account, too. They give no identity tokens.

/** Where each trades codes, and what its access tokens begin with. */
const prefixes: Record<string, string> = {
  '/auth/o2/token': 'Atza|',
  '/v5.0/oauth/access_token': 'EAA',
};
const detailsPath = '/user/profile';

/** Plays them. False when the address is none of theirs. */
export async function answerOutside(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  { pathname }: URL,
): Promise<boolean> {
  const prefix = prefixes[pathname];
  if (prefix) {
    const login = takeLogin(world, new URLSearchParams(await bodyOf(request)));
    if (!login) send(response, 400, { error: 'invalid_grant' });
    else {
      const grant = grantTokens(world, login.member);
      grant.accessToken = prefix + grant.accessToken;
      const expires_in = accessMs / 1_000;
      send(response, 200, { access_token: grant.accessToken, token_type: 'bearer', expires_in });
    }
  } else if (pathname === detailsPath) {
    const token = request.headers.authorization?.replace('Bearer ', '');
    const member = world.grants.find(({ accessToken }) => accessToken === token)?.member;
    if (!member) send(response, 401, { error: 'invalid_token' });
    else {
      const { idUsers, fname, lname, email } = member;
      send(response, 200, { user_id: `amzn1.${idUsers}`, name: `${fname} ${lname}`, email });
    }
  } else return false;
  return true;
}
