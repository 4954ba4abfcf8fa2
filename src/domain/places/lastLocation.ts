import { type AuthRoot, authSelectors, setLastLocation, store } from '@/core';
import { getLocationAddress } from './placeCases';

/** The place that was looked around last. */
export const lastLocation = () => authSelectors.getLastLocation(store.getState<AuthRoot>());

/** The same as lists are asked for near it: only a place with a name counts. */
export function namedPlace() {
  const { description, lat, lng } = lastLocation() ?? {};
  return description && lat && lng
    ? { latitude: Number(lat), longitude: Number(lng) }
    : { latitude: 0, longitude: 0 };
}

/**
 * Remembers a position at once, and its address as soon as that is known. A place that is chosen meanwhile
 * stays.
 */
export async function setLastLocationByLatLng(lat: number, lng: number) {
  store.dispatch(setLastLocation({ lat, lng }));
  const position = lastLocation();
  const outcome = await getLocationAddress({ lat, lng });
  if (outcome.kind === 'accepted' && lastLocation() === position)
    store.dispatch(setLastLocation({ lat, lng, description: outcome.result }));
  return outcome;
}
