import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { bar, type CursorProps, fadesIn } from './bar';

/** The blinking bar where the next digit enters. */
export function Cursor({ isShown, color }: CursorProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isShown) return;
    const fade = Animated.timing(opacity, { toValue: 0, duration: fadesIn, useNativeDriver: true });
    const blinking = Animated.loop(fade);
    // A phone's loop begins, each time, where it was stopped.
    opacity.setValue(1);
    blinking.start();
    return () => blinking.stop();
  }, [isShown, opacity]);
  const ground = color && { backgroundColor: color };
  return <Animated.View style={[bar, ground, { opacity: isShown ? opacity : 0 }]} />;
}
