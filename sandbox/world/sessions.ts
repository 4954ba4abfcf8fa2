import { randomUUID } from 'node:crypto';
import type { World } from '.';
import type { Member } from './members';

export type Session = {
  token: string;
  sessionID: string;
  member: Member;
  from: number;
  to: number;
  /** What push messages call the device by. */
  deviceToken?: string;
};

/** Of the identity server: a refresh token is good for one renewal. */
export type Grant = {
  refreshToken: string;
  isUsed: boolean;
  accessToken: string;
  /** When the access token ends. */
  accessTo: number;
  idToken: string;
  member: Member;
};

export const accessMs = 3_600_000;

export function openSession({ sessions }: World, member: Member): Session {
  const from = Date.now();
  const session = {
    token: randomUUID(),
    sessionID: randomUUID(),
    member,
    from,
    to: from + member.sessionMs,
  };
  sessions.push(session);
  return session;
}

/** The session as the platform's sign-in operations tell it. */
export const sessionRecord = ({ token, sessionID, from, to }: Session) => ({
  token,
  sessionID,
  expireTime: to,
  loginExpiry: new Date(to).toISOString(),
  loginTime: from,
  loginTimeDate: new Date(from).toISOString(),
  times: 1,
});

const encoded = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

export function grantTokens({ address, grants }: World, member: Member): Grant {
  const claims = {
    iss: address,
    sub: String(member.idUsers),
    email: member.email,
    jti: randomUUID(),
  };
  const grant = {
    refreshToken: randomUUID(),
    isUsed: false,
    accessToken: randomUUID(),
    accessTo: Date.now() + accessMs,
    idToken: `${encoded({ alg: 'none', typ: 'JWT' })}.${encoded(claims)}.`,
    member,
  };
  grants.push(grant);
  return grant;
}
