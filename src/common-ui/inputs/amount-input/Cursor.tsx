import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { scaledSize } from '@/core';
import { useNativeDriver } from '../../helpers/nativeDriver';
import { LightTheme } from '../../theme';

/** The blinking bar where the next digit enters. */
export function Cursor({ isShown, color }: { isShown: boolean; color?: string }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isShown) return;
    const fade = Animated.timing(opacity, { toValue: 0, duration: 900, useNativeDriver });
    const blinking = Animated.loop(fade);
    blinking.start();
    return () => blinking.stop();
  }, [isShown, opacity]);
  const ground = color && { backgroundColor: color };
  return <Animated.View style={[bar, ground, { opacity: isShown ? opacity : 0 }]} />;
}

const bar = {
  width: scaledSize.scale(2),
  height: scaledSize.scale(24),
  backgroundColor: LightTheme.colors.black87,
};
