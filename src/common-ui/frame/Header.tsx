import { useEffect, type ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { AppConfig, NavigationService, scaled, scaledSize, translate } from '@/core';
import type { IconBuilder, IconPicture } from '@/icons';
import { os } from '@/platform/os';
import { scaleXStyleRTL } from '../helpers/direction';
import { useInsets } from '../helpers/insets';
import { concatTestID, makeTestAttributes } from '../helpers/testAttributes';
import { setStatusBarStyle } from '../hooks/useStatusBar';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { IconButton, type IconButtonProps } from '../icon-button';
import { Text } from '../text';
import { LightTheme } from '../theme';

export type HeaderProps = {
  title?: string;
  /** Stands before the title, which then begins beside it. */
  picture?: ReactNode;
  numberOfLinesTitle?: number;
  styleOfTitle?: StyleProp<ViewStyle & TextStyle>;
  showBackButton?: boolean;
  /** Goes back one screen unless given. */
  backButtonOnPress?: () => void;
  backIcon?: IconPicture | IconBuilder;
  backIconProps?: Partial<IconButtonProps>;
  showHomeButton?: boolean;
  rightActionComponent?: ReactNode;
  /** What the home button does instead of going home. */
  rightAction?: () => void;
  rightActionIcon?: IconPicture | IconBuilder;
  /** Lies over the screen, which shows through. */
  translucent?: boolean;
  /** White on dark: on the colourful tenant's ground when left out. */
  isDark?: boolean;
  shadow?: keyof typeof LightTheme.shadows | boolean;
  /** Whether it has the tenant's own ground: a gradient for the colourful one, else white. */
  hasLinearBackgroundColor?: boolean;
  /** Stands in a modal window, below the status bar. */
  useNestedModal?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const { HAS_COLORFUL_BACKGROUND } = AppConfig;

export function Header(props: HeaderProps) {
  const {
    title,
    picture,
    showBackButton = true,
    translucent = false,
    shadow,
    style,
    testID,
  } = props;
  const { hasLinearBackgroundColor = true, useNestedModal = false } = props;
  // Laid over a screen, it follows what it lies on, not the tenant.
  const isDark = props.isDark ?? (HAS_COLORFUL_BACKGROUND && !translucent);
  const insets = useInsets();
  const { width } = useWindowDimensions();

  useEffect(() => {
    if (translucent) setStatusBarStyle(isDark ? 'light-content' : 'dark-content');
  }, [translucent, isDark]);

  const headerStyle = [
    styles.header,
    { paddingTop: useNestedModal && os() === 'android' ? 0 : insets.top },
    shadow && LightTheme.shadows[shadow === true ? 1 : shadow],
    style,
  ];
  const attributes = makeTestAttributes(testID ?? 'header-component');
  const row = (title || picture || showBackButton) && (
    <View style={styles.row}>
      <View style={!picture && styles.side}>
        {showBackButton && <BackButton {...props} isDark={isDark} />}
      </View>
      {picture}
      {!!title && (
        <View style={[styles.title, props.styleOfTitle]}>
          <Text
            variants="h5"
            role="heading"
            color={isDark ? colors.white : colors.black}
            textAlignCenter={!picture}
            numberOfLines={props.numberOfLinesTitle ?? 2}
            testID={concatTestID(testID ?? 'header', 'title')}
          >
            {title}
          </Text>
        </View>
      )}
      <View style={!picture ? [styles.side, styles.right] : !title && styles.end}>
        {props.rightActionComponent ??
          (props.showHomeButton && <HomeButton {...props} isDark={isDark} />)}
      </View>
    </View>
  );

  if (HAS_COLORFUL_BACKGROUND && hasLinearBackgroundColor && !translucent)
    return (
      <LinearGradient {...brandGradient} style={headerStyle} {...attributes}>
        {row}
      </LinearGradient>
    );
  const ownGround = hasLinearBackgroundColor ? styles.white : styles.grey;
  return (
    <View
      style={[translucent ? [styles.translucent, { width }] : ownGround, headerStyle]}
      {...attributes}
    >
      {row}
    </View>
  );
}

function BackButton({ isDark, backIcon, backIconProps, backButtonOnPress, testID }: HeaderProps) {
  const icon = backIcon ?? (isDark ? icons.whiteBackIcon : icons.backIcon);
  const { style, ...own } = backIconProps ?? {};
  return (
    <View {...makeTestAttributes(`${testID ?? 'header'}-header-container`)}>
      <IconButton
        accessibilityLabel={translate('back')}
        size={scaled(sizes[9])}
        isFixSize
        onPress={backButtonOnPress ?? (() => NavigationService.goBack())}
        icon={() => withIconResizeHOC(icon, { s: iconSizes[2] }, false, 'back-icon')}
        testID={concatTestID(testID ?? 'header', 'back_icon')}
        {...own}
        style={[styles.button, { transform: [{ scaleX: scaleXStyleRTL() }] }, style]}
      />
    </View>
  );
}

function HomeButton({ isDark, rightAction, rightActionIcon, testID }: HeaderProps) {
  const home = { s: iconSizes[2], color: isDark ? colors.white : colors.black };
  return (
    <IconButton
      accessibilityLabel={translate('home.title')}
      size={sizes[9]}
      isFixSize
      onPress={rightAction ?? (() => NavigationService.navigateWithoutAuthentication('HomeTab'))}
      icon={() =>
        rightActionIcon
          ? withIconResizeHOC(rightActionIcon, { s: iconSizes[2] })
          : withIconResizeHOC(icons.homeCustom, home)
      }
      testID={concatTestID(testID ?? 'header', 'home_button')}
      style={styles.button}
    />
  );
}

const { colors, components, iconSizes, sizes, space } = LightTheme;
const { icons } = components;
const sidePadding = scaled(sizes.horizontalPadding);
/** Below the status bar. A title of two lines needs all of it, also on a small screen. */
export const headerHeight = Math.max(scaledSize.verticalScale(sizes[14]), sizes[14]);

/** The colourful tenant's own ground, from the lower left to the upper right. */
const brandGradient = {
  colors: [colors.primary, colors.secondary] as const,
  start: { x: 0, y: 0.75 },
  end: { x: 1, y: 0.25 },
};

const styles = StyleSheet.create({
  header: { justifyContent: 'center', paddingHorizontal: sidePadding },
  white: { backgroundColor: colors.backgroundHeader },
  grey: { backgroundColor: colors.grayscale40 },
  translucent: {
    backgroundColor: colors.transparent,
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 9999,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: headerHeight,
    paddingVertical: space[1],
  },
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  end: { marginLeft: 'auto' },
  title: { flex: 5, marginHorizontal: sidePadding },
  button: { margin: 0 },
});
