import type { World } from '.';
import { kept } from './kept';
import type { Member } from './members';
import type { Merchant } from './merchants';
import { shareOf } from './money';
import { goods } from './products';
import { Refusal } from './refusal';

export type Chosen = { id: number; name: string; value: { id: number; value: string } };

export type ChosenOptions = {
  id: number;
  name: string;
  lstAttributeValue: { id: number; valueAttribute: string }[];
};

export type CartLine = {
  id: number;
  idProducts: number;
  title: string;
  quantity: number;
  /** How many are left of it. */
  stock: number;
  /** Of one, in cents. */
  price: number;
  discounted: number;
  /** What was chosen of a product with variants, and of one with options, as the platform tells it. */
  variant?: Chosen[];
  options?: ChosenOptions[];
};

/** What a member is about to buy from one merchant. Whatever changes it gives it another version. */
export type Cart = { cartId: number; version: number; merchant: Merchant; lines: CartLine[] };

type Wanted = Omit<CartLine, 'id'>;

const wanted = (title: string, quantity: number) => {
  const { merchant, ...good } = goods.find((known) => known.title === title)!;
  return { merchant, line: { ...good, quantity } };
};

/** Who isn't verified yet starts with none. */
export const cartsOf = kept(({ idUsers, kycStatus }: Member): Cart[] => {
  const carts: Cart[] = [];
  if (kycStatus !== 'APPROVED_VERIFIED') return carts;
  const first = [wanted('Straw Hat', 1), wanted('Rum Cake', 2), wanted('Sea Salt', 1)];
  for (const [index, { merchant, line }] of first.entries())
    add(carts, merchant, line, () => idUsers * 100 + index);
  return carts;
});
/** Who was paid, so that a second try can be told from a change. */
const paidOf = kept((_: Member) => new Set<number>());

const isSame = (one: Wanted, other: Wanted) =>
  one.idProducts === other.idProducts &&
  JSON.stringify([one.variant, one.options]) === JSON.stringify([other.variant, other.options]);

function add(carts: Cart[], merchant: Merchant, line: Wanted, nextId: () => number) {
  let cart = carts.find((known) => known.merchant === merchant);
  if (!cart) carts.push((cart = { cartId: nextId(), version: 0, merchant, lines: [] }));
  const known = cart.lines.find((held) => isSame(held, line));
  if (known) known.quantity += line.quantity;
  else cart.lines.push({ ...line, id: nextId() });
  cart.version += 1;
}

/** Puts a line into the cart of its merchant, or more of it where it is there already. */
export const addToCart = (world: World, member: Member, merchant: Merchant, line: Wanted) =>
  add(cartsOf(member), merchant, line, () => world.nextId());

/** What is meant to be paid or changed, if it is still what the member was shown. */
export function cartAsShown(member: Member, isMeant: (cart: Cart) => boolean, version: unknown) {
  const cart = cartsOf(member).find(isMeant);
  if (!cart || cart.version !== Number(version)) throw new Refusal('cart_has_been_changed');
  return cart;
}

/** The same for the cart that the checkout is about. */
export function cartToPay(member: Member, cartId: unknown, version: unknown) {
  if (paidOf(member).has(Number(cartId))) throw new Refusal('cart_paid');
  return cartAsShown(member, (cart) => cart.cartId === Number(cartId), version);
}

/** A line without pieces goes, and a cart without lines. */
export function changeLine(member: Member, cart: Cart, id: number, change: Partial<CartLine>) {
  cart.version += 1;
  cart.lines = cart.lines
    .map((line) => (line.id === id ? { ...line, ...change } : line))
    .filter(({ quantity }) => quantity > 0);
  if (!cart.lines.length) removeCart(member, cart);
}

function removeCart(member: Member, cart: Cart) {
  const carts = cartsOf(member);
  carts.splice(carts.indexOf(cart), 1);
}

export function markPaid(member: Member, cart: Cart) {
  paidOf(member).add(cart.cartId);
  removeCart(member, cart);
}

export const subTotalOf = ({ lines }: Cart) =>
  lines.reduce((sum, { discounted, quantity, stock }) => sum + (stock && discounted * quantity), 0);

export const taxPercent = 10;
export const taxOf = (cart: Cart) => shareOf(subTotalOf(cart), taxPercent);
