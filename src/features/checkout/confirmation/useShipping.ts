import { useState } from 'react';
import { showError } from '@/api';
import {
  type AuthRoot,
  authSelectors,
  convertToNumberSafely as number,
  NavigationService,
  PopupManager,
  store,
  useRouteParams,
} from '@/core';
import { useAppear, useClock, useRenewal } from '@/common-ui';
import { accepted } from '@/domain/paying/outcomes';
import { getListStoreLocation, getShippingConfig } from '../checkoutCases';
import {
  nextPickup,
  type Offered,
  ownReceiver,
  shippingProblem,
  type ShippingType,
  summaryOf,
} from '../shipping';
import { shippingActions, shippingOf, useShippingOf } from '../shippingSlice';

/** In milliseconds. */
const minute = 60_000;

const account = () => authSelectors.getAccountInformation(store.getState<AuthRoot>());

/** How a cart reaches the member: by a pickup, as long as nothing else is chosen. */
export function useShipping() {
  const { cart, shipping: before } = useRouteParams<'orderConfirmationScreen'>();
  const { cartId, ...chosen } = useShippingOf(cart);
  const [offered, setOffered] = useState<Offered>();

  async function ask() {
    const { fkUser, idZoneG } = cart.merchant ?? {};
    const locations = getListStoreLocation({ idZoneGroup: number(idZoneG) });
    const config = await getShippingConfig({ merchantId: number(fkUser) });
    if (config.kind !== 'accepted') return config;
    setOffered(config.result);
    if (before) {
      store.dispatch(shippingActions.choose({ cartId, ...before }));
      return config;
    }
    const stores = config.result.isPickup ? await locations : undefined;
    if (stores?.kind === 'accepted')
      store.dispatch(
        shippingActions.offer({
          cartId,
          shippingType: 'PICKUP',
          pickupInformation: nextPickup(ownReceiver(account()), stores.result[0]),
        }),
      );
    return config;
  }
  useAppear(() => offered ?? ask());
  // The member may have another number by now.
  useRenewal(['ownRecord'], ask);

  // A time that nobody has chosen moves on.
  useClock(() => Math.floor(Date.now() / minute));

  /** Tells the member what is missing. What the merchant offers may still be to come, or have failed. */
  async function isReady() {
    const config = offered ? accepted(offered) : await ask();
    if (config.kind !== 'accepted') {
      showError(config);
      return false;
    }
    const message = shippingProblem(shippingOf(cartId), config.result);
    if (!message) return true;
    PopupManager.instance?.show({ message });
    if (offered) void ask();
    return false;
  }

  return {
    chosen,
    offered,
    summary: summaryOf(chosen),
    isReady,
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
