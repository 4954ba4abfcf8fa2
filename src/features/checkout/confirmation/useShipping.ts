import { useState } from 'react';
import { useSelector } from 'react-redux';
import {
  authSelectors,
  convertToNumberSafely as number,
  NavigationService,
  store,
  useRouteParams,
} from '@/core';
import { useAppear } from '@/common-ui';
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

/** How a cart reaches the member: by a pickup, as long as nothing else is chosen. */
export function useShipping() {
  const { cart, shipping: before } = useRouteParams<'orderConfirmationScreen'>();
  const { cartId, ...chosen } = useShippingOf(cart);
  const account = useSelector(authSelectors.getAccountInformation);
  const [offered, setOffered] = useState<Offered>();

  async function ask() {
    const { fkUser, idZoneG } = cart.merchant ?? {};
    const locations = getListStoreLocation({ idZoneGroup: number(idZoneG) });
    const config = await getShippingConfig({ merchantId: number(fkUser) });
    if (config.kind !== 'accepted') return;
    setOffered(config.result);
    if (before) return void store.dispatch(shippingActions.offer({ cartId, ...before }));
    const stores = config.result.isPickup ? await locations : undefined;
    const first = stores?.kind === 'accepted' && stores.result[0];
    if (first)
      store.dispatch(
        shippingActions.offer({
          cartId,
          shippingType: 'PICKUP',
          pickupInformation: nextPickup(ownReceiver(account), first),
        }),
      );
  }
  useAppear(() => offered ?? ask());

  return {
    chosen,
    offered,
    summary: summaryOf(chosen),
    /** By now: a pickup may be over. */
    isReady: () => isShippable(chosen, offered),
    askAgain: () => void ask(),
    /** The way counts once its form is confirmed. */
    choose: (type: ShippingType) =>
      NavigationService.navigate(
        type === 'DELIVERY' ? 'deliveryInformationScreen' : 'pickupInformationScreen',
        { cart },
      ),
    forget: () => store.dispatch(shippingActions.forget({ cartId })),
  };
}
