import { useState } from 'react';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import { authSelectors, convertToNumberSafely, startOfDay, useRouteParams } from '@/core';
import { useAppear, useForm, useFormState } from '@/common-ui';
import type { BusinessLocation } from '@/domain/merchants/LocationPicker';
import { getListStoreLocation } from '../checkoutCases';
import { ownReceiver, type PickupInformation, pickupErrors, timeOf } from '../shipping';
import { confirmShipping, useShippingOf } from '../shippingSlice';

const isToday = (date: Date) => startOfDay(date).getTime() === startOfDay(new Date()).getTime();

/** Who picks an order up, where and when. Nothing of it counts before it is confirmed. */
export function usePickupInformation() {
  const { cart } = useRouteParams<'pickupInformationScreen'>();
  const { pickupInformation } = useShippingOf(cart);
  const account = useSelector(authSelectors.getAccountInformation);
  const [locations, setLocations] = useState<readonly BusinessLocation[]>();
  const [isAsking, setAsking] = useState(true);

  async function ask() {
    setAsking(true);
    const outcome = await getListStoreLocation({
      idZoneGroup: convertToNumberSafely(cart.merchant?.idZoneG),
    });
    setAsking(false);
    if (outcome.kind === 'accepted') setLocations(outcome.result);
    else showError(outcome);
  }
  useAppear(ask);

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
    locations,
    ask,
    isAsking,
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
