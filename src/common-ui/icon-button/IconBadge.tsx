import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { badgeFormat } from '../badge';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { Text } from '../text';
import { LightTheme } from '../theme';

type IconBadgeProps = {
  value: true | number;
  /** Of the button. A number reaches from there to beyond the icon's corner. */
  middle: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID: string;
};

/** A dot that says "something is new", or how many are. Touches go through it to the button. */
export function IconBadge({ value, middle, style, textStyle, testID }: IconBadgeProps) {
  if (value === true)
    return (
      <View
        pointerEvents="none"
        style={[styles.badge, styles.dot, style]}
        {...makeTestAttributes(concatTestID(testID, 'dot_badge'))}
      />
    );
  return (
    <View
      pointerEvents="none"
      style={[styles.badge, styles.number, { left: middle + 1 }, value > 99 && styles.wide, style]}
      {...makeTestAttributes(concatTestID(testID, 'number_badge'))}
    >
      <Text
        style={[styles.text, textStyle]}
        testID={concatTestID(testID, 'number_badge_text')}
        variants="caption"
      >
        {badgeFormat(value)}
      </Text>
    </View>
  );
}

const { borderWidths, colors, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    zIndex: 9999,
    borderWidth: borderWidths.tiny,
    borderColor: colors.white,
    backgroundColor: colors.success,
  },
  dot: {
    top: scaled(8) - 3,
    right: scaled(8) - 2,
    width: scaled(sizes[2.5]),
    height: scaled(sizes[2.5]),
    borderRadius: scaled(sizes[2.5]),
  },
  number: {
    top: scaled(8) - scaledSize.scale(4),
    minWidth: scaled(16),
    height: scaled(16),
    borderRadius: scaled(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  wide: { paddingHorizontal: scaled(space[0.5]) },
  text: {
    color: colors.white,
    fontSize: scaled(8),
    lineHeight: scaled(12),
    fontWeight: '600',
  },
});
