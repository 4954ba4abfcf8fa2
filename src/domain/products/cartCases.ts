import { defineCase, PaymentProductGQL } from '@/api';
import {
  AppCounterActions,
  type AuthRoot,
  authSelectors,
  convertToNumberSafely,
  store,
} from '@/core';

const memberId = () => authSelectors.getAccountInformation(store.getState<AuthRoot>())?.idUsers;

/** How much the member has in the cart, for the badges that count it. */
export const getShoppingCartQuantity = defineCase(
  'paymentProduct/getShoppingCartQuantity',
  PaymentProductGQL.GetShoppingCartQuantity,
  {
    isBackground: true,
    input: (_given: object) => ({ userId: memberId() ?? -1 }),
    takes: ({ result }) => convertToNumberSafely(result),
    applies: (productInShoppingCard) =>
      void store.dispatch(AppCounterActions.updateProductInShoppingCard({ productInShoppingCard })),
  },
);
