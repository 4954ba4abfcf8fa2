import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { kept } from '../world/kept';
import type { Member } from '../world/members';

const rewardsOf = kept((_: Member) => ({ total: 5, unread: 1 }));

declare module '../control' {
  interface MemberChange {
    unreadRewards?: number;
  }
}
whenChanged({
  unreadRewards(member, unread) {
    const rewards = rewardsOf(member);
    Object.assign(rewards, { unread, total: Math.max(rewards.total, unread) });
  },
});

answerMembers({
  getRewardInfo({ member }) {
    const { total, unread } = rewardsOf(member);
    return { total, unread, read: total - unread };
  },
  getPointExchangeRate: () => 100,
  getAllPointUser1: ({ member: { points } }) => [
    { totalPoint: points, currentPoint: points, levelUser: 1, ranks: 'Bronze' },
  ],
});
