import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { scaled, scaledSize } from '@/core';
import { LightTheme, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import { iconAt } from '@/icons';
import type { StoreAction } from './useStoreActions';

export type Panel = {
  /** How far the page is scrolled. */
  offset: SharedValue<number>;
  /** How far each action has to go to the right edge. */
  ways: SharedValue<number[]>;
  /** The offset at which the bar has reached the top. */
  top: number;
};

type ItemProps = Panel & { action: StoreAction; index: number; count: number };

function Item({ action, index, count, offset, ways, top }: ItemProps) {
  const { key, label, icon, onPress, isDisabled } = action;
  const moved = useAnimatedStyle(() => ({
    transform: [
      { translateX: interpolate(offset.get(), [0, top], [0, ways.get()[index] ?? 0], 'clamp') },
    ],
  }));
  const grown = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(offset.get(), [0, top], [1, largest], 'clamp') }],
  }));
  const faded = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, top / 2], [1, 0], 'clamp'),
  }));
  return (
    <Animated.View
      style={moved}
      onLayout={({ nativeEvent: { layout } }) => {
        const place = barWidth - pitch * (count - index) + (pitch - side) / 2;
        const own = [...ways.get()];
        own[index] = place - layout.x;
        ways.set(own);
      }}
    >
      <Touchable
        onPress={onPress}
        disabled={isDisabled}
        style={[styles.item, isDisabled && styles.disabled]}
        testID={`store_${key}`}
      >
        <Animated.View style={grown}>
          {withIconResizeHOC(iconAt(icon), { s: 20, color: colors.primary })}
        </Animated.View>
        <Animated.View style={faded}>
          <Text variants="h6" color={colors.primary}>
            {label}
          </Text>
        </Animated.View>
      </Touchable>
    </Animated.View>
  );
}

/**
 * The ways to deal with the store, side by side. As the page is scrolled they draw together at the right
 * edge, where their icons alone are left beside the back button.
 */
export const StoreActions = ({
  actions,
  isAtTop,
  ...panel
}: Panel & { actions: StoreAction[]; isAtTop: boolean }) => (
  <View style={[styles.bar, isAtTop && shadows[2]]}>
    {actions.map((action, index) => (
      <Item key={action.key} action={action} index={index} count={actions.length} {...panel} />
    ))}
  </View>
);

const { colors, opacity, shadows, space } = LightTheme;
const side = scaledSize.moderateScale(20);
const largest = scaledSize.moderateScale(1.625);
/** From one icon to the next once they stand together: each can still be pressed. */
const pitch = 44;
const edge = scaled(space[4]);
const barWidth = scaledSize.deviceWidth - edge;
export const barHeight = scaledSize.scale(56);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: barHeight,
    paddingHorizontal: edge,
    backgroundColor: colors.white,
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    height: '100%',
    minWidth: 44,
    gap: scaled(space[2]),
  },
  disabled: { opacity: opacity[40] },
});
