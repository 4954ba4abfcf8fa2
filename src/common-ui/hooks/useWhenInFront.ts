import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useLatest } from './useLatest';

/**
 * Takes a step once the screen is in front: at once, or when it next is. With it a page closes whose record is
 * gone or whose work is done, and never what has been opened over it meanwhile.
 */
export function useWhenInFront() {
  const navigation = useNavigation();
  const waiting = useRef<() => void>(undefined);
  const look = useLatest(() => {
    if (!navigation.isFocused()) return;
    const step = waiting.current;
    waiting.current = undefined;
    step?.();
  });
  useEffect(() => navigation.addListener('focus', look), [navigation, look]);
  return useLatest((step: () => void) => {
    waiting.current = step;
    look();
  });
}
