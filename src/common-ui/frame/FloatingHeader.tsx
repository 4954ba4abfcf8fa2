import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { NavigationService, scaled, scaledSize, translate } from '@/core';
import { scaleXStyleRTL } from '../helpers/direction';
import { useInsets } from '../helpers/insets';
import { IconButton } from '../icon-button';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { LightTheme } from '../theme';

type FloatingHeaderProps = {
  /** How far the page is scrolled. */
  offset: Animated.Value;
  /** Where its ground is whole, and how far down the page is pulled when the header has gone. */
  wholeAt: number;
  goneAt: number;
  /** At its other end. */
  children?: ReactNode;
  testID?: string;
};

/** The look of a button that lies on a picture. */
export const floatingButton = (icon: typeof icons.whiteBackIcon) => ({
  icon: () => withIconResizeHOC(icon, { s: 24 }),
  containerColor: colors.black30,
});

/**
 * Lies over the pictures of a page, and stands before them, so that the way back is heard and reached
 * first. It gets a ground of its own as they move up under it.
 */
export function FloatingHeader(props: FloatingHeaderProps) {
  const { offset, wholeAt, goneAt, children, testID } = props;
  const { top } = useInsets();
  const shown = (inputRange: number[]) => ({
    opacity: offset.interpolate({ inputRange, outputRange: [0, 1], extrapolate: 'clamp' }),
  });
  return (
    // Pulled down to refresh, the page has room for its spinner.
    <Animated.View
      pointerEvents="box-none"
      style={[styles.header, { paddingTop: top }, shown([-goneAt, 0])]}
    >
      <Animated.View pointerEvents="none" style={[styles.ground, shown([0, wholeAt])]} />
      <View pointerEvents="box-none" style={styles.row}>
        <IconButton
          {...floatingButton(icons.whiteBackIcon)}
          accessibilityLabel={translate('back')}
          onPress={() => NavigationService.goBack()}
          style={{ transform: [{ scaleX: scaleXStyleRTL() }] }}
          testID={testID}
        />
        {children}
      </View>
    </Animated.View>
  );
}

const { colors, components, sizes } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  header: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scaledSize.verticalScale(56),
    paddingHorizontal: scaled(sizes.horizontalPadding) - 6,
  },
});
