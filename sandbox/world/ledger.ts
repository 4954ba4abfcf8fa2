import type { World } from '.';
import { holdsMoney, type Card } from './cards';
import { kept } from './kept';
import { shown } from './money';
import { Refusal } from './refusal';

/** A member's card, or anybody else who can have money: a merchant, a store, a bank, by name. */
type Holder = Card | string;

/** In cents. A card goes by its token. */
export type Movement = {
  what: string;
  from: string;
  to: string;
  /** With the fee, which the platform keeps. */
  left: number;
  fee: number;
  arrived: number;
};

export const ledgerOf = kept((_: World): Movement[] => []);

const isCard = (holder: Holder) => typeof holder !== 'string';
const nameOf = (holder: Holder) => (isCard(holder) ? holder.token : holder);

export function checkFunds(holder: Holder, cents: number) {
  if (isCard(holder) && holdsMoney(holder) && holder.balance < cents)
    throw new Refusal('not_enough_money', 'There is not enough money on the card.');
}

/**
 * The one way in which money moves here: it leaves one holder, reaches another, and is entered.
 *
 *   moveMoney(world, { what: 'transfer', from: card, to: receiver.cards[0]!, amount, fee });
 */
export function moveMoney(
  world: World,
  order: { what: string; from: Holder; to: Holder; amount: number; fee?: number },
) {
  const { what, from, to, amount, fee = 0 } = order;
  const left = amount + fee;
  checkFunds(from, left);
  if (isCard(from) && holdsMoney(from)) from.balance -= left;
  if (isCard(to) && holdsMoney(to)) to.balance += amount;
  ledgerOf(world).push({ what, from: nameOf(from), to: nameOf(to), left, fee, arrived: amount });
}

const hasCard = ({ from, to }: Movement) => [from, to].some((name) => name.startsWith('card-'));

/**
 * What a result may say of the one movement from or to a card: its amount with the fee or, beside it,
 * without. What gift cards and points have paid of it is entered by itself.
 */
export function truthOf(ledger: Movement[]) {
  const [movement, ...others] = ledger.filter(hasCard);
  if (!movement || others.length) throw new Error(`Not one movement: ${JSON.stringify(ledger)}`);
  const { left, arrived, fee } = movement;
  return { movement, amounts: [shown(left), shown(arrived)], fee: fee ? shown(fee) : undefined };
}
