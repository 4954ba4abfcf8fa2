import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { scaledSize } from '@/core';
import { makeTestAttributes } from '../helpers/testAttributes';
import { LightTheme } from '../theme';
import { Touchable } from '../touchable';

type ToggleProps = {
  value?: boolean;
  onToggle?: (value: boolean) => void;
  disabled?: boolean;
  'aria-label'?: string;
  testID?: string;
};

/** The on and off switch. Its caller holds the value: it only asks for the opposite. */
export function Toggle({
  value = false,
  onToggle,
  disabled = false,
  testID = '',
  ...rest
}: ToggleProps) {
  const [on] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    const way = Animated.timing(on, {
      toValue: value ? 1 : 0,
      duration: 200,
      useNativeDriver: false,
    });
    way.start();
    return () => way.stop();
  }, [value, on]);

  const between = (off: number | string, active: number | string) =>
    on.interpolate({ inputRange: [0, 1], outputRange: [off, active] as string[] | number[] });

  return (
    <Touchable
      {...rest}
      role="switch"
      aria-checked={value}
      disabled={disabled || !onToggle}
      dims={false}
      reach={(44 - height) / 2}
      onPress={() => onToggle?.(!value)}
      style={styles.track}
      {...makeTestAttributes(testID)}
    >
      <Animated.View
        style={[styles.ground, { backgroundColor: between(colors.black38, colors.primary) }]}
      >
        <Animated.View
          style={[styles.thumb, { transform: [{ translateX: between(0, width - height) }] }]}
        />
      </Animated.View>
    </Touchable>
  );
}

const { colors, shadows, sizes } = LightTheme;
const side = sizes[5];
const gap = sizes[0.5];
const width = scaledSize.scale(2 * (side + gap));
const height = side + 2 * gap;

const styles = StyleSheet.create({
  track: { width, height, borderRadius: height / 2 },
  ground: {
    flex: 1,
    justifyContent: 'center',
    borderRadius: height / 2,
    pointerEvents: 'none',
  },
  thumb: {
    width: side,
    height: side,
    marginLeft: gap,
    borderRadius: side / 2,
    backgroundColor: colors.white,
    ...shadows[1],
  },
});
