import { useEffect, useSyncExternalStore } from 'react';
import { keyboard } from '@/platform/keyboard';
import { useLatest } from './useLatest';

type KeyboardChange = (event: { endCoordinates: { height: number } }) => void;

/** Whether the on-screen keyboard is up, and how much of the screen it covers. */
export function useKeyboard(onShow?: KeyboardChange, onHide?: KeyboardChange) {
  const keyboardHeight = useSyncExternalStore(keyboard.subscribe, keyboard.height);
  const tell = useLatest((height: number) =>
    (height > 0 ? onShow : onHide)?.({ endCoordinates: { height } }),
  );
  useEffect(() => keyboard.subscribe(tell), [tell]);
  return { keyboardVisible: keyboardHeight > 0, keyboardHeight };
}
