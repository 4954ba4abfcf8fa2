import type { Outcome } from '@/api';
import { store } from '@/core';
import { type Cart, type CartItem, quantityOf } from '@/domain/orders/cart';
import {
  deleteProductCart,
  getShoppingCartQuantity,
  updateProductCart,
} from '@/domain/orders/cartCases';
import { paymentProductSelectors } from '@/domain/orders/cartSlice';
import { observable } from '@/platform/observable';
import { inTurn } from './inTurn';

type LineId = CartItem['id'];
type Figures = ReadonlyMap<LineId, number>;

/** What is shown and not the server's yet. */
type Unsent = {
  /** In a field that the member is still in. */
  typed: Figures;
  chosen: Figures;
  /** Lines that the server is being told of. */
  sending: ReadonlySet<LineId>;
};

const settlesIn = 1000;
const none: Unsent = { typed: new Map(), chosen: new Map(), sending: new Set() };

const shownQuantity = (line: CartItem, { typed, chosen }: Unsent) =>
  typed.get(line.id) ?? chosen.get(line.id) ?? quantityOf(line);

/** The cart as the member sees it. Lines that are as the server has them stay the same objects. */
export const withUnsent = (cart: Cart, unsent: Unsent): Cart => ({
  ...cart,
  cartItems: cart.cartItems?.map((line) => {
    const quantity = shownQuantity(line, unsent);
    return quantity === line.quantity ? line : { ...line, quantity };
  }),
});

export const cartsNow = () => paymentProductSelectors.getShoppingCart(store.getState()).carts;

function lineNow(id: LineId) {
  const cart = cartsNow().find(({ cartItems }) => cartItems?.some((line) => line.id === id));
  const line = cart?.cartItems?.find((known) => known.id === id);
  return cart && line && { cart, line };
}

const optionsOf = ({ listAttribute }: CartItem) =>
  (listAttribute ?? []).map(({ id, name, lstAttributeValue }) => ({
    id: id ?? 0,
    name: name ?? '',
    lstAttributeValue: (lstAttributeValue ?? []).map((option) => ({
      id: option.id ?? 0,
      valueAttribute: option.valueAttribute ?? '',
      priceByAttribute: option.priceByAttribute ?? 0,
    })),
  }));

/**
 * Quantities are shown as they are chosen, and reach the server once the member has settled on them.
 * `tell` hears of what didn't work; the line is then shown as it was.
 */
export function keepQuantities(tell: (outcome: Outcome<unknown>) => void) {
  const unsent = observable(none);
  let timer: ReturnType<typeof setTimeout> | undefined;
  let failures = 0;

  function set(kind: 'typed' | 'chosen', id: LineId, quantity?: number) {
    const figures = new Map(unsent.get()[kind]);
    if (quantity === undefined) figures.delete(id);
    else figures.set(id, quantity);
    unsent.set({ ...unsent.get(), [kind]: figures });
  }

  function mark(id: LineId, isSending: boolean) {
    const sending = new Set(unsent.get().sending);
    if (isSending) sending.add(id);
    else sending.delete(id);
    unsent.set({ ...unsent.get(), sending });
  }

  async function change(id: LineId, run: () => Promise<Outcome<unknown>>) {
    mark(id, true);
    const outcome = await run();
    mark(id, false);
    if (outcome.kind === 'accepted') return void getShoppingCartQuantity();
    failures += 1;
    unsent.set({ ...none, sending: unsent.get().sending });
    return tell(outcome);
  }

  const send = (id: LineId) =>
    inTurn(async () => {
      const quantity = unsent.get().chosen.get(id);
      const known = lineNow(id);
      if (quantity !== undefined && known && quantityOf(known.line) !== quantity) {
        const { cart, line } = known;
        await change(id, () =>
          updateProductCart({
            cartId: cart.cartId ?? 0,
            version: cart.version || 1,
            id: id ?? 0,
            quantity,
            listAttribute: optionsOf(line),
          }),
        );
      }
      // The member may have gone on meanwhile.
      if (unsent.get().chosen.get(id) === quantity) set('chosen', id);
    });

  /** Has the server know what is shown now. False when it couldn't be told. */
  async function settle(): Promise<boolean> {
    clearTimeout(timer);
    const failed = failures;
    await Promise.all([...unsent.get().chosen.keys()].map(send));
    return failures === failed;
  }

  return {
    unsent,
    settle,
    shownOf: (line: CartItem) => shownQuantity(line, unsent.get()),
    choose(id: LineId, quantity: number) {
      set('typed', id);
      set('chosen', id, quantity);
      clearTimeout(timer);
      timer = setTimeout(() => void settle(), settlesIn);
    },
    type: (id: LineId, quantity: number) => set('typed', id, quantity),
    /** Gives what was typed, if anything was, and shows again what stood there before. */
    takeTyped(id: LineId): number | undefined {
      const quantity = unsent.get().typed.get(id);
      if (quantity !== undefined) set('typed', id);
      return quantity;
    },
    remove(id: LineId) {
      set('typed', id);
      set('chosen', id);
      // It may have to wait for its turn.
      mark(id, true);
      void inTurn(async () => {
        const version = lineNow(id)?.cart.version || 1;
        if (lineNow(id))
          await change(id, () => deleteProductCart({ cartItemId: id ?? 0, version }));
        else mark(id, false);
      });
    },
  };
}
