import { useRef, useState } from 'react';
import { showError } from '@/api';
import { convertToNumberSafely, NavigationService, PopupManager, toldFigure } from '@/core';
import { Toast, ToastDurations } from '@/common-ui';
import { getShoppingCartQuantity, insertCartItem } from '@/domain/orders/cartCases';
import { discountedPriceOf, type Product } from '@/domain/products/product';
import type { ChosenOptions } from './choice/OptionDrawer';
import type { ChosenVariant } from './choice/VariantDrawer';
import { translate } from './texts';

/** Soon gone: the way to the cart lies under it. */
const tellAdded = () =>
  void Toast.globalToast?.show(translate('buyProduct.addedToCart'), {
    type: 'success',
    duration: ToastDurations.short,
  });

/** No answer came: it may be in the cart, or not. */
const tellToLook = () =>
  void PopupManager.instance?.show({
    message: translate('buyProduct.unconfirmed'),
    // A lost connection has a popup of its own.
    isToBeRead: true,
    confirmButton: {
      text: translate('buyProduct.viewCart'),
      onPress: () => NavigationService.navigate('shoppingCartScreen'),
    },
    cancelButton: { text: translate('close') },
  });

/** Puts what was chosen of a product into the cart of its merchant. */
export function useAddToCart(product: Product, onRefused: () => void) {
  const [isAdding, setAdding] = useState(false);
  const isBusy = useRef(false);

  async function add({ price, ...chosen }: ChosenVariant | ChosenOptions) {
    if (isBusy.current) return;
    isBusy.current = true;
    setAdding(true);
    const { locale } = product;
    const outcome = await insertCartItem({
      ...chosen,
      idProducts: convertToNumberSafely(product.idProducts),
      orig_price: price,
      discountPrice: discountedPriceOf(product),
      // What a product doesn't tell is left out.
      taxPercent: toldFigure(product.taxPercent),
      idZoneG: toldFigure(product.idZoneG),
      locale: locale && {
        alpha2Code: locale.alpha2Code || undefined,
        currency: locale.currency || undefined,
        country: locale.country || undefined,
        alpha3Code: locale.alpha3Code || undefined,
      },
    });
    isBusy.current = false;
    setAdding(false);
    if (outcome.kind !== 'notSent') void getShoppingCartQuantity();
    if (outcome.kind === 'accepted') return tellAdded();
    if (outcome.kind === 'unknown') return tellToLook();
    if (outcome.kind === 'refused') onRefused();
    return showError(outcome, { useServerMessage: true });
  }
  return { isAdding, add };
}
