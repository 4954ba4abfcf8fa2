import type { World } from '.';
import { kept } from './kept';
import type { Member } from './members';

export type PointMovement = {
  id: number;
  /** Below zero when they were spent. */
  points: number;
  what: string;
  at: number;
};

const aDay = 86_400_000;

/** They come to the 1,500 that members begin with. */
const round: [what: string, points: number][] = [
  ['Payment at Harbour Coffee', 246.5],
  ['Rating a store', 1],
  ['Payment at Conch Kitchen', 1_250],
  ['Order at Bay Jewellers', -400],
  ['Friend joined', 500],
  ['Load to Cash Card', -300],
  ['Birthday', 200],
  ['Payment at Blue Hole Divers', 2.5],
];

/** How a member's points came and went, the newest first. */
export const pointMovementsOf = kept(({ idUsers, isBusy }: Member) =>
  Array.from({ length: isBusy ? 150 : round.length }, (_, index): PointMovement => {
    const [what, points] = round[index % round.length]!;
    return {
      id: idUsers * 1_000 + index,
      points,
      what,
      at: Date.now() - Math.floor(index / 3) * aDay,
    };
  }),
);

/** The one way in which a member gains points here, or spends them. */
export function movePoints(world: World, member: Member, points: number, what: string) {
  if (!points) return;
  member.points += points;
  pointMovementsOf(member).unshift({ id: world.nextId(), points, what, at: Date.now() });
}
