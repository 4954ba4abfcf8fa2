import { useState } from 'react';
import { useSelector } from 'react-redux';
import { authSelectors, convertToNumberSafely as number, NavigationService, store } from '@/core';
import { useAppear } from '@/common-ui';
import type { Cart } from '@/domain/orders/cart';
import { getListStoreLocation, getShippingConfig } from '../checkoutCases';
import {
  isShippable,
  nextPickup,
  type Offered,
  ownReceiver,
  type ShippingType,
  summaryOf,
} from '../shipping';
import { shippingActions, useShippingOf } from '../shippingSlice';

/** How a cart reaches the member: a pickup by the member, as long as nothing else is chosen. */
export function useShipping(cart: Cart) {
  const { cartId, ...chosen } = useShippingOf(cart);
  const account = useSelector(authSelectors.getAccountInformation);
  const [offered, setOffered] = useState<Offered>();

  async function ask() {
    const { fkUser, idZoneG } = cart.merchant ?? {};
    const locations = getListStoreLocation({ idZoneGroup: number(idZoneG) });
    const config = await getShippingConfig({ merchantId: number(fkUser) });
    if (config.kind !== 'accepted') return;
    setOffered(config.result);
    if (!config.result.isPickup) return;
    const stores = await locations;
    const first = stores.kind === 'accepted' ? stores.result[0] : undefined;
    const pickupInformation = nextPickup(ownReceiver(account), first);
    store.dispatch(shippingActions.offerPickup({ cartId, pickupInformation }));
  }
  useAppear(() => offered ?? ask());

  return {
    chosen,
    offered,
    summary: summaryOf(chosen),
    isReady: isShippable(chosen, offered),
    askAgain: () => offered ?? void ask(),
    /** The way counts once its form is confirmed. */
    choose: (type: ShippingType) =>
      NavigationService.navigate(
        type === 'DELIVERY' ? 'deliveryInformationScreen' : 'pickupInformationScreen',
        { cart },
      ),
    forget: () => store.dispatch(shippingActions.forget({ cartId })),
  };
}
