import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import { convertToNumberSafely, type Holding, NavigationService, store } from '@/core';
import type { Cart } from '@/domain/orders/cart';
import type { Shipping } from './shipping';

/** What was chosen for each cart, or is offered, by its `cartId`: no cart ever gets another one's. */
type ShippingState = Partial<Record<number, Shipping & { isOffered?: boolean }>>;

type Of<Payload = unknown> = PayloadAction<{ cartId: number } & Payload>;

const slice = createSlice({
  name: 'checkout/shipping',
  initialState: (): ShippingState => ({}),
  reducers: {
    choose(state, { payload: { cartId, ...chosen } }: Of<Shipping>) {
      state[cartId] = { ...state[cartId], ...chosen, isOffered: false };
    },
    /** What the member has chosen meanwhile stands, and a newer offer takes an older one's place. */
    offer(state, { payload: { cartId, ...shipping } }: Of<Shipping>) {
      if (state[cartId]?.isOffered !== false) state[cartId] = { ...shipping, isOffered: true };
    },
    forget(state, { payload: { cartId } }: Of) {
      delete state[cartId];
    },
  },
});

export const shippingSlice = slice;
export const shippingActions = slice.actions;

type Root = Holding<typeof shippingSlice>;

export const shippingOf = (cartId: number): Shipping =>
  store.getState<Root>()['checkout/shipping'][cartId] ?? {};

/** What was chosen for a cart, and the number that it goes by. */
export function useShippingOf(cart: Cart) {
  const cartId = convertToNumberSafely(cart.cartId);
  const shipping = useSelector((root: Root) => root['checkout/shipping'][cartId]);
  return { cartId, ...shipping };
}

/** From now on a cart is sent as its form says. */
export function confirmShipping(cart: Cart, shipping: Shipping) {
  const cartId = convertToNumberSafely(cart.cartId);
  store.dispatch(shippingActions.choose({ cartId, ...shipping }));
  NavigationService.navigate('orderConfirmationScreen', { cart, shipping });
}
