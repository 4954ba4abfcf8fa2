import { useSelector } from 'react-redux';
import { authSelectors, convertToNumberSafely, startOfDay, useRouteParams } from '@/core';
import { useForm, useFormState, useItemsList } from '@/common-ui';
import { getListStoreLocation } from '../checkoutCases';
import { ownReceiver, type PickupInformation, pickupErrors, timeOf } from '../shipping';
import { confirmShipping, useShippingOf } from '../shippingSlice';

const isToday = (date: Date) => startOfDay(date).getTime() === startOfDay(new Date()).getTime();

/** Who picks an order up, where and when. Nothing of it counts before it is confirmed. */
export function usePickupInformation() {
  const { cart } = useRouteParams<'pickupInformationScreen'>();
  const { pickupInformation } = useShippingOf(cart);
  const account = useSelector(authSelectors.getAccountInformation);
  const idZoneGroup = convertToNumberSafely(cart.merchant?.idZoneG);
  const places = useItemsList({ ask: () => getListStoreLocation({ idZoneGroup }), filters: {} });
  const locations = places.firstLoaded ? places.items : undefined;

  const form = useForm<PickupInformation>({
    initial: {
      ...(pickupInformation ?? ownReceiver(account)),
      ...timeOf(pickupInformation),
      storeLocation: pickupInformation?.storeLocation ?? locations?.[0],
    },
    validate: pickupErrors,
    onSubmit: (given) =>
      confirmShipping(cart, {
        shippingType: 'PICKUP',
        pickupInformation: { ...given, fullName: given.fullName.trim() },
      }),
  });
  const date = useFormState(form, ({ values }) => values.date);
  return {
    form,
    places,
    /** Nothing as long as nobody has told. */
    locations,
    /** Only what is still to come can be chosen. */
    isForToday: !date || isToday(date),
    chooseTime(chosen: Date) {
      form.set('isNext', false);
      form.set('time', chosen);
    },
    chooseDate(chosen: Date) {
      form.set('isNext', false);
      form.set('date', chosen);
      if (isToday(chosen)) form.set('time', undefined);
    },
  };
}
