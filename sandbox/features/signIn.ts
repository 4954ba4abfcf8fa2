import { whenChanged } from '../control';
import { answerMembers, answerNewcomers } from '../operations';
import { memberOf } from '../world';
import { profileOf } from '../world/profile';
import { Refusal } from '../world/refusal';
import { grantTokens, openSession, sessionRecord } from '../world/sessions';

declare module '../control' {
  interface MemberChange {
    /** Ends the member's sessions without a word to the application. */
    endSessions?: boolean;
    /** How long the next sessions last. */
    sessionMs?: number;
  }
}
whenChanged({
  endSessions(member, _, world) {
    world.sessions = world.sessions.filter((session) => session.member !== member);
  },
  sessionMs(member, sessionMs) {
    member.sessionMs = sessionMs;
  },
});

answerNewcomers({
  login({ input, world }) {
    const member = memberOf(world, input.username);
    if (!member || member.password !== input.password)
      throw new Refusal('incorrect_login_password', 'Invalid username or password.');
    const session = openSession(world, member);
    const { sessionID, ...loginInformation } = sessionRecord(session);
    return { accountInfo: { ...profileOf(member), sessionID }, loginInformation };
  },
  loginV2({ input, world }) {
    const member = memberOf(world, input.email);
    if (!member || member.password !== input.password)
      throw new Refusal('invalid_username_or_password', 'Invalid email or password.');
    const { refreshToken } = grantTokens(world, member);
    return { ...sessionRecord(openSession(world, member)), refreshToken };
  },
  loginSessionViaWSO2Token({ input, world }) {
    const member = memberOf(world, input.email);
    if (!member) throw new Refusal('user_not_exist', 'There is no such account.');
    const grant = world.grants.find(({ accessToken }) => accessToken === input.token);
    if (grant?.member !== member || grant.accessTo < Date.now())
      throw new Refusal('1111016', 'Please sign in with your password.');
    return sessionRecord(openSession(world, member));
  },
  /** Whoever the identity server knows can become a member. */
  userLogin({ input, world }) {
    const grant = world.grants.find(({ accessToken }) => accessToken === input.wso2Token);
    const member = grant?.member;
    if (!member || member.email !== input.username || memberOf(world, member.email))
      throw new Refusal('invalid_token', 'This sign-in is no longer good.');
    world.members.push(member);
    const { token, loginExpiry } = sessionRecord(openSession(world, member));
    const { idUsers: nvUserId, userId, fname, lname } = member;
    const fullName = `${fname} ${lname}`;
    return { token, loginExpiry, fullName, userId, nvUserId, isUserApp: 1, isMerchant: 0 };
  },
});

answerMembers({
  getUserProfileDetail: ({ member }) => profileOf(member),
  getStatus: ({ member }) => [{ kycStatus: member.kycStatus }],
  setMyLocationGPSCityName: () => undefined,
  logout({ world, session }) {
    world.sessions = world.sessions.filter((open) => open !== session);
    return 'SUCCESS';
  },
});
