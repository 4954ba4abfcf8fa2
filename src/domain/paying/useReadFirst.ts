import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useRoute } from '@react-navigation/native';
import { DestinationBackup, ScreenName } from '@/core';
import { pinIsAsked } from '@/common-ui';
import { backButton } from '@/platform/back';
import { resultShown } from './endPayment';

/** In milliseconds, from when the PIN drawer no longer covers it. */
const readingTime = 1_000;

/**
 * For a payment's result: a Back before it could be read was meant for what it has come up on. To be called
 * after whatever else on the screen answers the back button.
 */
export function useReadFirst() {
  const isCovered = useSyncExternalStore(pinIsAsked.subscribe, pinIsAsked.get);
  const [isRead, setRead] = useState(false);
  const { key, name } = useRoute();
  useLayoutEffect(() => void (resultShown.key = key), [key]);
  useEffect(() => {
    if (isCovered) return undefined;
    const timer = setTimeout(() => {
      setRead(true);
      // A later sign-in that led back to it would seem to tell of another payment.
      const { screenName } = DestinationBackup.get();
      if (screenName && ScreenName[screenName] === name) DestinationBackup.reset();
    }, readingTime);
    return () => clearTimeout(timer);
  }, [isCovered, name]);
  useLayoutEffect(() => (isRead ? undefined : backButton.subscribe(() => true)), [isRead]);
}
