import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { pageOf } from '../pages';
import { paths } from '../paths';
import { pictureAddress } from '../pictures';
import { cardOf } from '../world/cards';
import { addTransaction } from '../world/history';
import { kept } from '../world/kept';
import { moveMoney } from '../world/ledger';
import type { Member } from '../world/members';
import { giftCardsOnSale } from '../world/giftCards';
import { bahamas, currency, toAmount } from '../world/money';
import { productsOf } from '../world/products';
import { checkPin } from '../world/paying';
import { pushTo } from '../world/pushes';
import { movePoints, pointMovementsOf } from '../world/points';
import { Refusal } from '../world/refusal';

const rewardsOf = kept((_: Member) => ({ total: 5, unread: 1 }));

declare module '../control' {
  interface MemberChange {
    unreadRewards?: number;
    /** What the member has to spend. */
    points?: number;
    /** A number of points that the platform gives, with a push. */
    gainPoints?: number;
    pointHistory?: [];
  }
}
whenChanged({
  unreadRewards(member, unread) {
    const rewards = rewardsOf(member);
    Object.assign(rewards, { unread, total: Math.max(rewards.total, unread) });
  },
  points: (member, points) => void (member.points = points),
  pointHistory: (member, none) => void pointMovementsOf(member).splice(0, Infinity, ...none),
  gainPoints(member, points, world) {
    movePoints(world, member, points, 'Thank you');
    const rewards = rewardsOf(member);
    rewards.unread += 1;
    rewards.total += 1;
    pushTo(world, member, {
      title: 'You have new points',
      body: `${points} points were added.`,
      data: { pushType: '100' },
    });
  },
});

type Earning = [name: string, points: number, description: string | null];
const earnings: Earning[] = [
  ['Rate a store', 1, null],
  ['Invite a friend who joins', 500, null],
  ['Verify your identity', 1_250, null],
  [
    'Pay at a store',
    0,
    'Stores decide how many points you earn with a payment. You see the number before you pay.',
  ],
];

/** "Wednesday, December 23" */
const dayIn = (timeZone: string) =>
  new Intl.DateTimeFormat('en-US', { weekday: 'long', month: 'long', day: 'numeric', timeZone });

/** What a tenant's page may look like: it draws, and says when it is over. */
const confettiPage = `<!doctype html><title>Confetti</title><style>
html { background: transparent; overflow: hidden }
i { position: absolute; top: -5vh; width: 10px; height: 16px; animation: fall 2.5s ease-in both }
@keyframes fall { to { transform: translateY(115vh) rotate(900deg) } }
</style><body><script>
const colours = ['#f2a33a', '#cc3d6e', '#2f8050', '#2c69b5', '#87408a'];
for (let index = 0; index < 80; index += 1) {
  const piece = document.createElement('i');
  piece.style.left = (index * 37) % 100 + 'vw';
  piece.style.background = colours[index % colours.length];
  piece.style.animationDelay = (index % 16) * 0.1 + 's';
  document.body.append(piece);
}
const phone = window.ReactNativeWebView;
setTimeout(() => phone ? phone.postMessage('dismiss') : parent.postMessage('dismiss', '*'), 4200);
</script>`;

paths.set('confetti', ({ response }) => {
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' });
  response.end(confettiPage);
});

/** Fewer don't become money. */
const fewestPoints = 100;

answerMembers({
  getRewardInfo({ member }) {
    const { total, unread } = rewardsOf(member);
    return { total, unread, read: total - unread };
  },
  getUserPointHistoryWithTimeZone({ input, member }) {
    const isOfReceived = input.type === 1;
    if (isOfReceived) rewardsOf(member).unread = 0;
    const movements = pointMovementsOf(member).filter(({ points }) => points > 0 === isOfReceived);
    const format = dayIn(String(input.timeZone));
    const days = new Map<string, object[]>();
    for (const { points, what, at } of pageOf(movements, {
      pageIndex: input.page,
      pageSize: input.size,
    })) {
      const day = format.format(at);
      const told = { id: 0, point: Math.abs(points), pointTypeNameLocale: what, createdDate: at };
      days.set(day, [...(days.get(day) ?? []), told]);
    }
    return [...days].map(([day, data]) => ({ day, data }));
  },
  getAllEnablePointType: () =>
    earnings.map(([nameLocale, points, descriptionLocale], index) => ({
      id: index + 1,
      nameLocale,
      points,
      descriptionLocale,
    })),
  getProductionBuyPoint: ({ input, world }) =>
    pageOf(productsOf(world), input).map((product) => ({ ...product, pointToPrice: 0.01 })),
  getAllPromoGiftplimsByLocation: ({ input, world }) =>
    pageOf([...giftCardsOnSale], input).map(({ id, name, merchant, least, most }) => ({
      idGiftItem: id,
      displayName: name,
      merchantName: merchant.name,
      imgThumbnail: pictureAddress(world, merchant.name, 'giftCard'),
      minValue: toAmount(least),
      maxValue: toAmount(most),
      price: toAmount(least),
      pointsToPrice: 0.01,
      locale: bahamas,
    })),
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
    movePoints(world, member, -points, 'Load to Cash Card');
    // Each is worth a cent.
    moveMoney(world, { what: 'load', from: 'points', to: card, amount: points });
    const told = { category: 'card_load_from', type: 'CardLoadTransaction', target: 'Points' };
    const transaction = addTransaction(world, member, card, { ...told, amount: points });
    return { transactionId: transaction.id, fee: 0, totalAmount: toAmount(points), currency };
  },
});
