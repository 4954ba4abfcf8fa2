import { useRef, type RefObject } from 'react';
import type { GestureResponderEvent, View } from 'react-native';

type Touch = GestureResponderEvent['nativeEvent'];

/** In points: a finger that has moved further wants something else. */
const slack = 20;

/**
 * What each key of the keypad listens to. A phone gives a press to one button at a time, and a thumb that
 * comes down before the other is up would enter nothing: here every touch counts, and once.
 */
export function useTypedKeys(_keypad: RefObject<View | null>, press: (key: string) => void) {
  const began = useRef(new Map<string, Touch>());
  const last = useRef<{ key: string; at: number }>(undefined);

  return (key: string) => {
    /** A screen reader's press has no touch. */
    function take(touch?: Touch) {
      const at = touch?.timestamp;
      if (at !== undefined && last.current?.key === key && last.current.at === at) return;
      last.current = at === undefined ? undefined : { key, at };
      press(key);
    }
    return {
      onPress: (event?: GestureResponderEvent) => take(event?.nativeEvent),
      onTouchStart: ({ nativeEvent }: GestureResponderEvent) =>
        void began.current.set(nativeEvent.identifier, nativeEvent),
      onTouchEnd({ nativeEvent }: GestureResponderEvent) {
        const { pageX, pageY, identifier } = nativeEvent;
        const from = began.current.get(identifier);
        began.current.delete(identifier);
        if (from && Math.hypot(pageX - from.pageX, pageY - from.pageY) < slack) take(nativeEvent);
      },
    };
  };
}
