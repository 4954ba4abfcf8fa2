import { useEffect } from 'react';
import { navigationRootRef, screenInFront } from '@/core';
import { useLatest } from './useLatest';

/**
 * For what lies above the screens and is for the one that asked. A message, a link, a browser's way back or
 * the end of a session can put another one there.
 */
export function useAskerGone(asker: string | undefined, onGone: () => void) {
  const check = useLatest(() => {
    if (screenInFront() !== asker) onGone();
  });
  useEffect(() => {
    check();
    return navigationRootRef.current?.addListener('state', check);
  }, [asker, check]);
}
