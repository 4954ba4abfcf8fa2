import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { scaledSize } from '@/core';
import { useNativeDriver } from '../../helpers/nativeDriver';
import { LightTheme } from '../../theme';

/** The blinking bar behind the amount, where the next digit enters. */
export function Cursor({ isShown }: { isShown: boolean }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isShown) return;
    const fade = Animated.timing(opacity, { toValue: 0, duration: 900, useNativeDriver });
    const blinking = Animated.loop(fade);
    blinking.start();
    return () => blinking.stop();
  }, [isShown, opacity]);
  return <Animated.View style={[bar, isShown ? { opacity } : { opacity: 0 }]} />;
}

const bar = {
  width: scaledSize.scale(2),
  height: scaledSize.scale(24),
  backgroundColor: LightTheme.colors.black87,
};
