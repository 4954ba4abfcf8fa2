import { setLastLocation, store } from '@/core';
import { getLocationAddress } from './placeCases';

/** Remembers a position with its address, if it has one. A question that fails changes nothing. */
export async function setLastLocationByLatLng(lat: number, lng: number) {
  const outcome = await getLocationAddress({ lat, lng });
  if (outcome.kind === 'accepted')
    store.dispatch(setLastLocation({ lat, lng, description: outcome.result }));
  return outcome;
}
