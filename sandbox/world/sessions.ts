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
  /** The newest that was made for it, when there is one. */
  idToken?: string;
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

export function grantTokens({ grants }: World, member: Member): Grant {
  const grant = {
    refreshToken: randomUUID(),
    isUsed: false,
    accessToken: randomUUID(),
    accessTo: Date.now() + accessMs,
    member,
  };
  grants.push(grant);
  return grant;
}
