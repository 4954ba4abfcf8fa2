import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import type { Outcome } from '@/api';
import { NavigationService, PopupManager } from '@/core';
import { EGetItemsListStatus, useAppear, useItemsList, useLatest } from '@/common-ui';
import {
  availableItems,
  type Cart,
  type CartItem,
  quantityOf,
  stockOf,
} from '@/domain/orders/cart';
import {
  getShoppingCartQuantity,
  loadCart,
  validateCartVersionForUser,
} from '@/domain/orders/cartCases';
import { paymentProductSelectors } from '@/domain/orders/cartSlice';
import { showCartError, tellOfOtherCart } from '@/domain/orders/showCartError';
import { inTurn } from './inTurn';
import { cartsNow, keepQuantities, withUnsent } from './quantities';
import { translate } from './texts';

/** What a cart comes to, and for what. */
const agreedOf = ({ cartItems }: Cart) =>
  JSON.stringify(cartItems?.map((line) => [line.id, quantityOf(line), line.discountPrice]));

/** What the member is about to buy, as the server has it, and what the member is changing of it. */
export function useShoppingCart() {
  const navigation = useNavigation();
  const held = useSelector(paymentProductSelectors.getShoppingCart);
  const list = useItemsList({
    ask: () => inTurn(() => loadCart()),
    filters: {},
    renewOn: ['return', 'cartListFetching'],
  });
  useAppear(() => getShoppingCartQuantity());

  const tell = useLatest((outcome: Outcome<unknown>) => {
    showCartError(outcome, undefined, { useServerMessage: true });
    // Behind what is being told, the cart is shown as it is by now.
    if ('failure' in outcome) list.reload(EGetItemsListStatus.BackgroundRefreshing);
  });
  const [quantities] = useState(() => keepQuantities(tell));
  const unsent = useSyncExternalStore(quantities.unsent.subscribe, quantities.unsent.get);
  const [checkedCart, setCheckedCart] = useState<Cart['cartId']>();

  const remove = ({ id }: CartItem) => quantities.remove(id);
  const askToRemove = (line: CartItem) =>
    PopupManager.instance?.show({
      message: translate('shoppingCart.messageDelete'),
      confirmButton: { text: translate('shoppingCart.delete'), onPress: () => remove(line) },
      cancelButton: { text: translate('cancel') },
    });

  /** One more or one less. */
  function step(line: CartItem, by: 1 | -1) {
    const quantity = quantities.shownOf(line) + by;
    if (quantity < 1) askToRemove(line);
    else if (by < 0 || quantity <= stockOf(line)) quantities.choose(line.id, quantity);
  }
  const type = ({ id }: CartItem, quantity: number) => quantities.type(id, quantity);

  function choose({ id }: CartItem, quantity: number) {
    quantities.choose(id, quantity);
    void quantities.settle();
  }

  /** What was typed counts once the field is left. False while the member has to be asked about it. */
  function leaveField(line: CartItem): boolean {
    const quantity = quantities.takeTyped(line.id);
    if (quantity === undefined) return true;
    const stock = stockOf(line) || 1;
    if (quantity > 0 && quantity <= stock) {
      choose(line, quantity);
      return true;
    }
    // Over another screen nobody would know what is asked about: the line stays as it was.
    if (!navigation.isFocused()) return false;
    if (quantity)
      PopupManager.instance?.show({
        message: translate('shoppingCart.messageOutOfStock', { stock }),
        confirmButton: { onPress: () => choose(line, stock) },
      });
    else askToRemove(line);
    return false;
  }
  const linesNow = () => cartsNow().flatMap(({ cartItems }) => cartItems ?? []);

  /** Hands the cart over as the server has it, if that is what the member has seen. */
  async function confirm(shown: Cart) {
    const isSettled = await quantities.settle();
    await inTurn(async () => {
      if (!isSettled || !navigation.isFocused()) return;
      const cart = cartsNow().find(({ cartId }) => cartId === shown.cartId);
      if (!cart || agreedOf(cart) !== agreedOf(shown)) {
        tellOfOtherCart('cart_has_been_changed');
        return;
      }
      const { cartId, version } = cart;
      const outcome = await validateCartVersionForUser({
        cartId: cartId ?? 0,
        version: version ?? 0,
      });
      if (!navigation.isFocused()) return;
      if (outcome.kind === 'accepted')
        NavigationService.navigate('orderConfirmationScreen', { cart });
      else tell(outcome);
    });
  }

  async function checkOut(cart: Cart) {
    if (checkedCart !== undefined || !linesNow().every(leaveField)) return;
    const shown = withUnsent(cart, quantities.unsent.get());
    const lacks = (item: CartItem) => !stockOf(item) || quantityOf(item) > stockOf(item);
    if (!availableItems(shown).length || shown.cartItems?.some(lacks)) {
      const some = availableItems(shown).length ? 'Some' : '';
      PopupManager.instance?.show({
        message: translate(`shoppingCart.messageError${some}OutOfStock`),
      });
      return;
    }
    setCheckedCart(cart.cartId);
    await confirm(shown);
    setCheckedCart(undefined);
  }

  const leave = useLatest(() => {
    linesNow().forEach(leaveField);
    void quantities.settle();
  });
  useFocusEffect(useCallback(() => leave, [leave]));

  // What was bought or added since isn't shown any more; an empty cart is always asked for anew.
  const { carts, isNeedReloadCartList } = held;
  const isEmpty = !carts.length && list.firstLoaded;
  return {
    carts: isNeedReloadCartList ? [] : carts,
    isWaiting: isNeedReloadCartList && (list.isWaiting || list.backgroundRefreshing),
    isEmpty,
    isRefreshing: list.manualRefreshing,
    reload: () => list.reload(),
    unsent,
    checkedCart,
    changes: { step, type, leaveField, remove },
    checkOut,
  };
}

export type ShoppingCart = ReturnType<typeof useShoppingCart>;
