import type { Routes } from '@/core';
import type { Cart } from '@/domain/orders/cart';
import type { Shipping } from './shipping';

declare module '@/core' {
  interface RouteParams {
    /**
     * Its lines, its version and its price come from this one record. `shipping` is what was chosen before:
     * it is found again by who had to sign in in between.
     */
    orderConfirmationScreen: { cart: Cart; shipping?: Shipping };
    /** `address` is what the search for one has found. */
    deliveryInformationScreen: { cart: Cart; address?: string };
    deliveryAddressScreen: { cart: Cart; address: string };
    pickupInformationScreen: { cart: Cart };
  }
}

const recordOf = ({ cart: { cartId, version } }: { cart: Cart }) => `${cartId}/${version}`;

export const checkoutRoutes: Routes = {
  orderConfirmationScreen: {
    load: () => import('./confirmation/OrderConfirmationScreen'),
    leadsTo: ['pickupInformationScreen', 'deliveryInformationScreen', 'paymentStatusNewScreen'],
    recordOf,
  },
  deliveryInformationScreen: {
    isHeld: true,
    load: () => import('./delivery/DeliveryInformationScreen'),
    leadsTo: ['deliveryAddressScreen'],
    recordOf,
  },
  deliveryAddressScreen: {
    isHeld: true,
    load: () => import('./delivery/DeliveryAddressScreen'),
    recordOf,
  },
  pickupInformationScreen: {
    isHeld: true,
    load: () => import('./pickup/PickupInformationScreen'),
    recordOf,
  },
};
