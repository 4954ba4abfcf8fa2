import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { scaledSize } from '@/core';
import type { IconPicture } from '@/icons';
import { SvgText } from '@/icons';
import { concatTestID, LightTheme, Text, withIconResizeHOC } from '@/common-ui';

type FoldRibbonProps = {
  text?: string;
  backgroundColor?: string;
  /** Of the fold, which lies in the ribbon's shadow. */
  edgeColor?: string;
  edgeHeight?: number;
  textColor?: string;
  leftThemeIcon?: IconPicture;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A strip that is folded over the edge of what it advertises; nothing without a text. */
export function FoldRibbon({
  text,
  backgroundColor = colors.success,
  edgeColor = colors.black,
  edgeHeight = scaledSize.scale(16),
  textColor = colors.white,
  leftThemeIcon,
  style,
  testID = '',
}: FoldRibbonProps) {
  if (!text) return null;
  return (
    <View style={[styles.ribbon, style]} testID={testID}>
      <SvgText
        text={components.icons.triangle({ color: edgeColor })}
        width={edgeHeight / 2}
        height={edgeHeight}
        fit="fill"
        testID={concatTestID(testID, 'icon')}
        // Reaches a sliver under the strip, so that no seam shows.
        style={{ transform: [{ translateX: edgeHeight * 0.05 }] }}
      />
      <View style={[styles.strip, { backgroundColor }]} testID={concatTestID(testID, 'background')}>
        {leftThemeIcon && withIconResizeHOC(leftThemeIcon, { s: 13 })}
        <Text
          variants="caption"
          color={textColor}
          style={styles.text}
          testID={concatTestID(testID, 'text')}
        >
          {text}
        </Text>
      </View>
    </View>
  );
}

const { colors, components, fontWeights, sizes, space } = LightTheme;
const corner = scaledSize.scale(sizes[1]);

const styles = StyleSheet.create({
  ribbon: { flexDirection: 'row' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaledSize.scale(space[0.5]),
    padding: scaledSize.scale(2),
    paddingBottom: scaledSize.scale(4),
    borderRadius: corner,
    borderTopLeftRadius: 0,
  },
  text: { fontWeight: fontWeights.semibold },
});
