import { answerMembers } from '../operations';
import { kept } from '../world/kept';
import type { Member } from '../world/members';

/** By the ids of those whom the member is connected with. */
const connectionsOf = kept((_: Member) => new Set<number>());

answerMembers({
  getConnectionStatusWithPlim({ input, member }) {
    const fkPlim = Number(input.fkPlim);
    const isConnected = connectionsOf(member).has(fkPlim);
    const stands = isConnected ? 1 : 0;
    return [{ fkPlim, approved: stands, isTraded: stands, idLinqos: isConnected ? fkPlim : -1 }];
  },
  addConnectionWithPlim({ input, member }) {
    connectionsOf(member).add(Number(input.fkFriendPlim));
    return [{ idLiqo: Number(input.fkFriendPlim) }];
  },
  disconnectWithPlim({ input, member }) {
    connectionsOf(member).delete(Number(input.idLinqos));
  },
});
