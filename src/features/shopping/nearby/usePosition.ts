import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { authSelectors, firstCheckAndRequestPermission, LocationService } from '@/core';
import { AutomaticInvocationWhenEnum, useAutomaticInvocationWhen, useLatest } from '@/common-ui';
import { permissions } from '@/platform/permissions';
import { lastLocation, setLastLocationByLatLng } from '@/domain/places/lastLocation';

/** The place that the member has chosen; until then the device's position, if that may be known. */
export function usePosition() {
  const place = useSelector(authSelectors.getLastLocation);
  const [status, setStatus] = useState<'locating' | 'refused' | 'failed'>('locating');

  async function find(options?: { showLocationDialog: boolean }) {
    if (lastLocation()) return;
    const isAllowed = await firstCheckAndRequestPermission();
    setStatus(isAllowed ? 'locating' : 'refused');
    if (!isAllowed) return;
    LocationService.getCurrentLocation(
      ({ coords }) => {
        if (!lastLocation()) void setLastLocationByLatLng(coords.latitude, coords.longitude);
      },
      () => setStatus('failed'),
      options,
    );
  }
  const locate = useLatest(() => find());
  const isKnown = !!place;
  useEffect(() => {
    if (!isKnown) void locate();
  }, [isKnown, locate]);
  const findAgain = useLatest(() => status === 'refused' && void find());
  useEffect(() => permissions.subscribe('location', findAgain), [findAgain]);
  // The member may come back from the system's settings, or from Android's own question, whether to switch
  // positions on: asked again, whoever refuses would never get out of it.
  useAutomaticInvocationWhen(
    () => find({ showLocationDialog: false }),
    [AutomaticInvocationWhenEnum.APP_WILL_RESUME],
  );

  return { place, status, locate };
}
