import type { GestureResponderEvent, KeyDownEvent } from 'react-native';

type Press = ((event: GestureResponderEvent) => void) | null;

/** Has keys press what a browser presses with none, or with one of them alone. */
export const pressKeys = (keys: string[], onPress?: Press) => ({
  onKeyDown(event: KeyDownEvent) {
    if (!keys.includes(event.nativeEvent.key)) return;
    event.preventDefault();
    if (!event.nativeEvent.repeat) onPress?.(event as unknown as GestureResponderEvent);
  },
});
