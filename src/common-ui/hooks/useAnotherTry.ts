import { use, useEffect } from 'react';
import { NavigationContext } from '@react-navigation/native';
import { isOffline, onConnected } from '@/api';
import { appLifecycle } from '@/platform/app-lifecycle';
import { useLatest } from './useLatest';

/**
 * Runs when another try may succeed: the connection is back, the application, or the screen in front. With it
 * whatever failed is asked for again by itself, beside the "Try Again" that stands in its place.
 */
export function useAnotherTry(tryAgain: () => unknown) {
  // Stories and tests may have no navigation.
  const navigation = use(NavigationContext);
  const run = useLatest(() => {
    if (!isOffline() && navigation?.isFocused() !== false) tryAgain();
  });
  useEffect(() => {
    const stops = [
      onConnected(run),
      appLifecycle.subscribe((state) => state === 'active' && run()),
      navigation?.addListener('focus', run),
    ];
    return () => stops.forEach((stop) => stop?.());
  }, [navigation, run]);
}
