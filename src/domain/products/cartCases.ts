import { defineCase, PaymentProductGQL } from '@/api';
import { AppCounterActions, convertToNumberSafely, memberId, store } from '@/core';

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
