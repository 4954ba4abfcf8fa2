import { use, useEffect } from 'react';
import { NavigationContext } from '@react-navigation/native';
import { useLatest } from './useLatest';

/**
 * Runs when another screen comes in front. What this one has opened above all screens would hide it: a
 * pressed message, say, would seem to lead nowhere.
 */
export function useScreenCovered(onCovered: () => void) {
  // Stories and tests may have no navigation.
  const navigation = use(NavigationContext);
  const run = useLatest(onCovered);
  useEffect(() => navigation?.addListener('blur', run), [navigation, run]);
}
