import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '@/core';
import type { Cart } from './cart';

type CartState = {
  shoppingCart: {
    /** As the server last told them. */
    carts: readonly Cart[];
    /** Something was bought or added since: what is held isn't shown any more. */
    isNeedReloadCartList: boolean;
  };
};

const initialState: CartState = { shoppingCart: { carts: [], isNeedReloadCartList: true } };

const slice = createSlice({
  name: 'paymentProduct',
  initialState,
  reducers: {
    setCartList: (_, { payload }: PayloadAction<{ carts: readonly Cart[] }>): CartState => ({
      shoppingCart: { carts: payload.carts, isNeedReloadCartList: !payload.carts.length },
    }),
    setNeedReloadCartList(
      { shoppingCart },
      { payload }: PayloadAction<{ isNeedReloadCartList: boolean }>,
    ) {
      shoppingCart.isNeedReloadCartList = payload.isNeedReloadCartList;
    },
  },
});

export const paymentProductSlice = slice;
export const paymentProductActions = slice.actions;

type Root = Holding<typeof paymentProductSlice>;
export const paymentProductSelectors = {
  getShoppingCart: (root: Root) => root.paymentProduct.shoppingCart,
};
