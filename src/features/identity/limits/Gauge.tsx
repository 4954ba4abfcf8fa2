import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { scaled } from '@/core';
import { LightTheme, Text } from '@/common-ui';

const { colors } = LightTheme;
const radius = scaled(40);
const thickness = scaled(15);
const side = 2 * radius;
/** The line's middle runs within the edge. */
const inner = radius - thickness / 2;
const length = 2 * Math.PI * inner;

/** A share as a ring, from the top to the right. More than all fills it. */
export function Gauge({ percent, color }: { percent: number; color: string }) {
  const ring = { cx: radius, cy: radius, r: inner, fill: 'none', strokeWidth: thickness };
  const used = (Math.min(Math.max(percent, 0), 100) / 100) * length;
  return (
    <View style={styles.gauge}>
      <View style={styles.ring}>
        <Svg width={side} height={side}>
          <Circle {...ring} stroke={colors.grayscale12} strokeOpacity={0.5} />
          {used > 0 && <Circle {...ring} stroke={color} strokeDasharray={[used, length]} />}
        </Svg>
      </View>
      <Text variants="bodyLargeBold" color={colors.black}>{`${percent}%`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  ring: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
});
