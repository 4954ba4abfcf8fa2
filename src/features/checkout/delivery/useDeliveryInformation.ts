import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { authSelectors, NavigationService, store, useRouteParams } from '@/core';
import { useForm } from '@/common-ui';
import { type DeliveryInformation, deliveryErrors, ownReceiver } from '../shipping';
import { shippingActions, useShippingOf } from '../shippingSlice';

/** Where an order is delivered, and to whom. Nothing of it counts before it is confirmed. */
export function useDeliveryInformation() {
  const { cart, address } = useRouteParams<'deliveryInformationScreen'>();
  const { cartId, deliveryInformation } = useShippingOf(cart);
  const account = useSelector(authSelectors.getAccountInformation);
  const form = useForm<DeliveryInformation>({
    initial: deliveryInformation ?? { ...ownReceiver(account), address: '', isLeaveAtDoor: false },
    validate: deliveryErrors,
    onSubmit(given) {
      store.dispatch(
        shippingActions.choose({
          cartId,
          shippingType: 'DELIVERY',
          deliveryInformation: {
            ...given,
            fullName: given.fullName.trim(),
            address: given.address.trim(),
          },
        }),
      );
      NavigationService.goBack();
    },
  });
  useEffect(() => {
    if (address) form.set('address', address);
  }, [form, address]);

  return {
    form,
    searchAddress: () =>
      NavigationService.navigate('deliveryAddressScreen', {
        cart,
        address: form.get().values.address,
      }),
  };
}
