import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { scaledSize } from '@/core';
import { LightTheme, useNativeDriver } from '@/common-ui';

const strokes = { success: 'm23.5 32.5 6 6 11.5-12', failure: 'm25.5 25.5 13 13M38.5 25.5l-13 13' };

/** Tells at a glance how it ended: a disc springs up, its rings spread, and the mark is drawn, once. */
export function ResultMark({ isSuccess }: { isSuccess: boolean }) {
  const [disc] = useState(() => new Animated.Value(0));
  const [stroke] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const draw = Animated.parallel([
      Animated.spring(disc, { toValue: 1, friction: 6, tension: 70, useNativeDriver }),
      Animated.timing(stroke, {
        toValue: 1,
        delay: 220,
        duration: 380,
        easing: Easing.out(Easing.cubic),
        useNativeDriver,
      }),
    ]);
    draw.start();
    return () => draw.stop();
  }, [disc, stroke]);

  const color = isSuccess ? colors.success : colors.error;
  const ring = (share: number, opacity: number, from: number) => {
    const own = { width: side * share, height: side * share, backgroundColor: color, opacity };
    const scale = disc.interpolate({ inputRange: [0, 1], outputRange: [from, 1] });
    return <Animated.View style={[styles.ring, own, { transform: [{ scale }] }]} />;
  };
  // A window moves over the mark, which stands still, and uncovers it from the left.
  const slide = (from: number) => ({
    transform: [{ translateX: stroke.interpolate({ inputRange: [0, 1], outputRange: [from, 0] }) }],
  });
  return (
    <View aria-hidden style={styles.mark}>
      {ring(1, 0.1, 0.4)}
      {ring(0.83, 0.16, 0.4)}
      {ring(0.66, 1, 0.2)}
      <Animated.View style={[styles.window, slide(-side)]}>
        <Animated.View style={slide(side)}>
          <Svg width={side} height={side} viewBox="0 0 64 64">
            <Path
              d={strokes[isSuccess ? 'success' : 'failure']}
              stroke={colors.white}
              strokeWidth={4}
              strokeLinecap="round"
              strokeLinejoin="round"
              fill="none"
            />
          </Svg>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const { colors, iconSizes, radius } = LightTheme;
const side = scaledSize.moderateScale(iconSizes[13]);

const styles = StyleSheet.create({
  mark: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderRadius: radius.full },
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
