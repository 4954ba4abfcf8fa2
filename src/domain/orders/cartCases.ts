import { defineCase, PaymentProductGQL, ProductPriceGQL } from '@/api';
import { AppCounterActions, convertToNumberSafely, memberId, store } from '@/core';
import type { Cart } from './cart';
import { paymentProductActions } from './cartSlice';

/** Each change answers with all carts as they now stand, versions included. */
const carts = {
  takes: ({ result }: { result?: readonly Cart[] | null }) => result ?? [],
  applies: (list: readonly Cart[]) =>
    void store.dispatch(paymentProductActions.setCartList({ carts: list })),
};

export const loadCart = defineCase('paymentProduct/loadCart', PaymentProductGQL.GetLoadCartQuery, {
  input: (_given: object) => ({ fkUserLogin: memberId() }),
  ...carts,
});

export const updateProductCart = defineCase(
  'paymentProduct/updateProductCart',
  PaymentProductGQL.updateProductCart,
  carts,
);

export const deleteProductCart = defineCase(
  'paymentProduct/deleteProductCart',
  PaymentProductGQL.deleteCartItem,
  carts,
);

/** Refused with "cart_has_been_changed" or "cart_paid" when the cart isn't this one any more. */
export const validateCartVersionForUser = defineCase(
  'paymentProduct/validateCartVersionForUser',
  PaymentProductGQL.validateCartVersionForUser,
);

/** Puts a line into the cart of the product's merchant. */
export const insertCartItem = defineCase(
  'cartItem/insertCartItem',
  ProductPriceGQL.insertCartItemQuery,
  {
    applies: () =>
      void store.dispatch(
        paymentProductActions.setNeedReloadCartList({ isNeedReloadCartList: true }),
      ),
  },
);

/** How much the member has in the cart, for the badges that count it. */
export const getShoppingCartQuantity = defineCase(
  'paymentProduct/getShoppingCartQuantity',
  PaymentProductGQL.GetShoppingCartQuantity,
  {
    isBackground: true,
    input: (_given: object) => ({ userId: memberId() }),
    takes: ({ result }) => convertToNumberSafely(result),
    applies: (productInShoppingCard) =>
      void store.dispatch(AppCounterActions.updateProductInShoppingCard({ productInShoppingCard })),
  },
);
