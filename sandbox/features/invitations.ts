import { answerMembers } from '../operations';
import { deliver } from '../world/codes';

answerMembers({
  inviteEmailInstallApp({ input, world, member }) {
    const text = `${member.fname} ${member.lname} invites you to install the application.`;
    for (const to of String(input.emails).split(';')) deliver(world, { to, text });
    return { rs: 1 };
  },
});
