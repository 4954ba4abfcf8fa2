import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { IconButton, LightTheme, Loading, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import { iconAt } from '@/icons';
import type { StoreAction } from './useStoreActions';

export type Movement = {
  /** How far the page is scrolled. */
  offset: Animated.Value;
  /** The offset at which the bar has reached the top. */
  top: number;
};
type ItemProps = Movement & {
  action: StoreAction;
  /** Where its icon is to stand in the end. */
  goal: number;
};

const pictureOf = ({ icon, isWaiting }: StoreAction, s: number) =>
  isWaiting ? (
    <Loading size="small" />
  ) : (
    withIconResizeHOC(iconAt(icon), { s, color: colors.primary })
  );

function Item({ action, goal, offset, top }: ItemProps) {
  const { key, label, onPress, isDisabled } = action;
  const [way, setWay] = useState(0);
  const until = (end: number, outputRange: number[]) =>
    offset.interpolate({ inputRange: [0, end], outputRange, extrapolate: 'clamp' });
  return (
    <Animated.View
      style={[styles.place, { transform: [{ translateX: until(top, [0, way]) }] }]}
      onLayout={({ nativeEvent: { layout } }) => setWay(goal - layout.x)}
    >
      <Touchable
        onPress={onPress}
        disabled={isDisabled}
        style={[styles.item, isDisabled && styles.disabled]}
        testID={`store_${key}`}
      >
        <Animated.View style={{ transform: [{ scale: until(top, [1, growth]) }] }}>
          {pictureOf(action, 20)}
        </Animated.View>
        <Animated.View style={{ opacity: until(top / 2, [1, 0]) }}>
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
 * edge, and lose their names.
 */
export function StoreActions({ actions, ...movement }: Movement & { actions: StoreAction[] }) {
  const end = useWindowDimensions().width - edge;
  return (
    <View style={styles.bar}>
      {actions.map((action, index) => (
        <Item
          key={action.key}
          action={action}
          goal={end - pitch * (actions.length - index) + (pitch - side) / 2}
          {...movement}
        />
      ))}
    </View>
  );
}

/** The same once they have got there: what stays at the top of the page, beside the back button. */
export const StuckActions = ({ actions }: { actions: StoreAction[] }) => (
  <View style={[styles.bar, styles.stuck]}>
    {actions.map((action) => (
      <IconButton
        key={action.key}
        accessibilityLabel={action.label}
        icon={() => pictureOf(action, 20 * growth)}
        containerSize={pitch}
        disabled={action.isDisabled}
        onPress={action.onPress}
        testID={`store_${action.key}`}
      />
    ))}
  </View>
);

const { colors, opacity, shadows, space } = LightTheme;
const side = scaledSize.moderateScale(20);
const growth = 1.625;
/** From one icon to the next where they stand together: each can still be pressed. */
const pitch = 44;
const edge = scaled(space[4]);
export const barHeight = scaledSize.scale(56);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: barHeight,
    paddingHorizontal: edge,
    backgroundColor: colors.white,
  },
  stuck: { justifyContent: 'flex-end', ...shadows[2] },
  disabled: { opacity: opacity[40] },
  place: { alignSelf: 'stretch' },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    height: '100%',
    minWidth: 44,
    gap: scaled(space[2]),
  },
});
