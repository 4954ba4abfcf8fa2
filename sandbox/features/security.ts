import { answerMembers, Envelope } from '../operations';
import { deliver } from '../world/codes';
import { checkPin } from '../world/paying';
import { Refusal } from '../world/refusal';
import { grantTokens } from '../world/sessions';

answerMembers({
  updatePinByUserId({ input, member }) {
    checkPin(member, input.pin, 'invalid_pin');
    member.pin = String(input.newPin);
    return 'SUCCESS';
  },
  forgotWalletPin({ world, member }) {
    deliver(world, { to: member.email, text: 'Follow this link to a new wallet PIN.' });
  },
  changePassword({ input, world, member, session }) {
    if (input.oldPassword !== member.password)
      throw new Refusal('OLD_PASSWORD_NOT_MATCH', 'The current password is wrong.');
    member.password = String(input.newPassword);
    // Whoever knew the old one is signed out everywhere else.
    world.sessions = world.sessions.filter((open) => open.member !== member || open === session);
    world.grants = world.grants.filter((grant) => grant.member !== member);
    const { accessToken, refreshToken } = grantTokens(world, member);
    return new Envelope({
      statusCode: 'OK',
      result: [{ messages: 'SUCCESS', accessToken, refreshToken }],
    });
  },
  deregisterUser({ world, member }) {
    const isOther = (owned: { member: typeof member }) => owned.member !== member;
    world.members = world.members.filter((known) => known !== member);
    world.sessions = world.sessions.filter(isOther);
    world.grants = world.grants.filter(isOther);
    const { idUsers: id, email, phoneNumber: phone } = member;
    return { id, email, phone, status: 'INACTIVE' };
  },
});
