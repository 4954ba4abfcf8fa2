import { useState } from 'react';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { authSelectors, NavigationService, useRouteParams } from '@/core';
import { EGetItemsListStatus, useAppear, useItemDetail } from '@/common-ui';
import { getInfoMerchant } from '@/domain/merchants/storeCases';
import { useSelectStoreDetail } from '@/domain/merchants/storeSlice';
import { getShoppingCartQuantity } from '@/domain/orders/cartCases';
import { ProductType, type Product } from '@/domain/products/product';
import { getProductDetail } from './productCases';
import { useAddToCart } from './useAddToCart';

const { BackgroundRefreshing, ManualRefreshing } = EGetItemsListStatus;

/** The product that the page was opened for. Until the server has told of it, it is what its tile knew. */
export function useProductDetail() {
  const params = useRouteParams<'productDetailScreen'>();
  const { id, fkUser, idPlimMerchant, kzCode, known } = params;
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const [isChoosing, setChoosing] = useState(false);

  const detail = useItemDetail({
    threadId: `product/${id}`,
    ask: () => getProductDetail({ id }),
    tell: showError,
  });
  const asked = useItemDetail({
    threadId: `productStore/${fkUser}`,
    ask: () =>
      getInfoMerchant({ fkUser, idPlims: idPlimMerchant, kzCode, latitude: 0, longitude: 0 }),
    tell: showError,
  });
  const store = useSelectStoreDetail(fkUser);
  const product: Product = { ...known, ...detail.item };
  const seller = store ?? { fkUser, idPlims: idPlimMerchant, plimName: product.merchantName };
  // What was refused may have been sold meanwhile.
  const { isAdding, add } = useAddToCart(product, () => detail.getItem(BackgroundRefreshing));

  function load(status: typeof BackgroundRefreshing | typeof ManualRefreshing) {
    detail.getItem(status);
    asked.getItem(status);
    if (isLoggedIn) void getShoppingCartQuantity();
  }
  useAppear(() => load(BackgroundRefreshing));

  // What there is to choose can't be had: the next press asks again.
  if (isChoosing && !detail.item && !detail.isWaiting) setChoosing(false);

  return {
    product,
    /** With all that there is to choose, as soon as the server has told. */
    whole: detail.item,
    seller,
    isSellerWaiting: !store && asked.isWaiting,
    isWaiting: detail.isWaiting,
    isRefreshing: detail.manualRefreshing || asked.manualRefreshing,
    refresh: () => load(ManualRefreshing),
    isChoosing,
    choose() {
      // Signed in, the member finds the product again.
      if (!isLoggedIn) return NavigationService.navigate('productDetailScreen', params);
      if (!detail.item && !detail.isWaiting) detail.getItem();
      const { productType } = product;
      const isKnown = productType === ProductType.SIMPLE || productType === ProductType.VARIANT;
      if (isKnown || !detail.item) setChoosing(true);
    },
    endChoosing: () => setChoosing(false),
    isAdding,
    add,
    visitStore: () => NavigationService.push('storeDetailScreen', { ...seller, kzCode }),
  };
}
