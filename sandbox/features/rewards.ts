import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { cardOf } from '../world/cards';
import { addTransaction } from '../world/history';
import { kept } from '../world/kept';
import { moveMoney } from '../world/ledger';
import type { Member } from '../world/members';
import { currency, toAmount } from '../world/money';
import { checkPin } from '../world/paying';
import { Refusal } from '../world/refusal';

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

/** Fewer don't become money. */
const fewestPoints = 100;

answerMembers({
  getRewardInfo({ member }) {
    const { total, unread } = rewardsOf(member);
    return { total, unread, read: total - unread };
  },
  getPointExchangeRate: () => 100,
  getAllPointUser1: ({ member: { points } }) => [
    { totalPoint: points, currentPoint: points, levelUser: 1, ranks: 'Bronze' },
  ],

  getMinPointToConvert: () => ({ min: fewestPoints }),
  getGrandTotal: ({ input }) => ({ total: Number(input.amount) * Number(input.exchangeRate) }),
  fundCashCardByPoint({ input, world, member }) {
    checkPin(member, input.walletPin, 'invalid_wallet_pin');
    const card = cardOf(member, input.cardToken);
    const points = Number(input.points);
    if (!Number.isInteger(points) || points < fewestPoints)
      throw new Refusal('invalid_amount', 'These are too few points.');
    if (points > member.points)
      throw new Refusal('not_enough_point', 'There are not enough points.');
    member.points -= points;
    // Each is worth a cent.
    moveMoney(world, { what: 'load', from: 'points', to: card, amount: points });
    const told = { category: 'card_load_from', type: 'CardLoadTransaction', target: 'Points' };
    const transaction = addTransaction(world, member, card, { ...told, amount: points });
    return { transactionId: transaction.id, fee: 0, totalAmount: toAmount(points), currency };
  },
});
