import { createHash, createSign, generateKeyPairSync, randomUUID } from 'node:crypto';
import type { World } from './world';
import type { Member } from './world/members';
import { accessMs, grantTokens, type Grant } from './world/sessions';

const make = () => generateKeyPairSync('rsa', { modulusLength: 2_048 });

// They take a moment to make, and most runs need none.
let made: ReturnType<typeof make> | undefined;
const keys = () => (made ??= make());

const keyId = 'sandbox';

/** What anybody can check the identity server's signatures with. */
export const keySet = () => ({
  keys: [{ ...keys().publicKey.export({ format: 'jwk' }), kid: keyId, use: 'sig', alg: 'RS256' }],
});

const encoded = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** Tells an application who has signed in. */
function identify({ address, tenant }: World, grant: Grant, client: string, nonce?: string) {
  const now = Math.floor(Date.now() / 1_000);
  const claims = {
    iss: address,
    sub: `${tenant.toUpperCase()}/${grant.member.email}`,
    aud: client,
    iat: now,
    exp: now + accessMs / 1_000,
    jti: randomUUID(),
    nonce,
    at_hash: createHash('sha256')
      .update(grant.accessToken)
      .digest()
      .subarray(0, 16)
      .toString('base64url'),
  };
  const text = `${encoded({ alg: 'RS256', typ: 'JWT', kid: keyId })}.${encoded(claims)}`;
  const signature = createSign('RSA-SHA256').update(text).sign(keys().privateKey, 'base64url');
  grant.idToken = `${text}.${signature}`;
  return grant.idToken;
}

/** Tokens for a member, as an application gets them. */
export function grantTo(world: World, member: Member, client: string, nonce?: string) {
  const grant = grantTokens(world, member);
  return {
    access_token: grant.accessToken,
    refresh_token: grant.refreshToken,
    id_token: identify(world, grant, client, nonce),
    token_type: 'Bearer',
    expires_in: accessMs / 1_000,
    scope: 'openid offline_access',
  };
}
