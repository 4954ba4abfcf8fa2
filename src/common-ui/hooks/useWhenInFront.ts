import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { useLatest } from './useLatest';

/**
 * Takes a step once the screen is in front: at once, or when it next is. With it a page closes whose record is
 * gone or whose work is done, and never what has been opened over it meanwhile.
 */
export function useWhenInFront() {
  // What stands above the screens has none, and is in front.
  const navigation = use(NavigationContext);
  const waiting = useRef<() => void>(undefined);
  const look = useLatest(() => {
    if (navigation?.isFocused() === false) return;
    const step = waiting.current;
    waiting.current = undefined;
    step?.();
  });
  useEffect(() => navigation?.addListener('focus', look), [navigation, look]);
  return useLatest((step: () => void) => {
    waiting.current = step;
    look();
  });
}
