import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { authSelectors, NavigationService, useRouteParams } from '@/core';
import { useForm } from '@/common-ui';
import { type DeliveryInformation, deliveryErrors, ownReceiver } from '../shipping';
import { confirmShipping, useShippingOf } from '../shippingSlice';

/** Where an order is delivered, and to whom. Nothing of it counts before it is confirmed. */
export function useDeliveryInformation() {
  const { cart, address } = useRouteParams<'deliveryInformationScreen'>();
  const { deliveryInformation } = useShippingOf(cart);
  const account = useSelector(authSelectors.getAccountInformation);
  const form = useForm<DeliveryInformation>({
    initial: deliveryInformation ?? { ...ownReceiver(account), address: '', isLeaveAtDoor: false },
    validate: deliveryErrors,
    onSubmit: (given) =>
      confirmShipping(cart, {
        shippingType: 'DELIVERY',
        deliveryInformation: {
          ...given,
          fullName: given.fullName.trim(),
          address: given.address.trim(),
        },
      }),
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
