import { isValidElement, type ComponentType, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { scaledSize } from '@/core';
import { useInsets } from '../helpers/insets';
import { LightTheme } from '../theme';
import { AboveKeyboard } from './AboveKeyboard';
import { headerHeight, type HeaderProps } from './Header';

type HeaderSlot<Props> = ComponentType<Props> | ReactElement;

type ContainerProps<Props extends object, BackgroundProps extends object> = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  HeaderComponentContainer?: HeaderSlot<Props>;
  /** As it is, without the box that else holds the header. It wins over the other one. */
  CustomHeaderComponentContainer?: HeaderSlot<Props>;
  headerComponentProps?: Props;
  /** An extra part under the header, and its height, which moves the fade below it. */
  expandHeaderComponent?: () => ReactNode;
  expandHeaderHeight?: number;
  /** Whether the content fades out as it goes under the header. */
  hasSpaceGradient?: boolean;
  gradientColor?: [string, string, ...string[]];
  spaceGradientStyle?: StyleProp<ViewStyle>;
  /** Drawn behind the whole screen. */
  CustomBackground?: ComponentType<BackgroundProps>;
  CustomBackgroundProps?: BackgroundProps;
};

/** The root of a screen: its background, its header and what stands below, down to the keyboard. */
export function Container<
  Props extends object = HeaderProps,
  BackgroundProps extends object = object,
>({
  children,
  style,
  testID,
  HeaderComponentContainer,
  CustomHeaderComponentContainer,
  headerComponentProps,
  expandHeaderComponent,
  expandHeaderHeight = headerHeight,
  hasSpaceGradient = true,
  gradientColor = [colors.white, colors.white0],
  spaceGradientStyle,
  CustomBackground,
  CustomBackgroundProps,
}: ContainerProps<Props, BackgroundProps>) {
  const { top } = useInsets();
  const headerTop = top + headerHeight;

  const header = (Slot: HeaderSlot<Props>) =>
    isValidElement(Slot) ? (
      Slot
    ) : (
      <Slot {...(headerComponentProps as Props)} {...(testID !== undefined && { testID })} />
    );
  const fade = (fadeTop: number, own?: StyleProp<ViewStyle>) =>
    hasSpaceGradient && (
      <LinearGradient
        pointerEvents="none"
        colors={gradientColor}
        style={[styles.fade, { top: fadeTop }, own]}
      />
    );

  const headerPart = CustomHeaderComponentContainer ? (
    <>
      {header(CustomHeaderComponentContainer)}
      {fade(headerTop, spaceGradientStyle)}
    </>
  ) : (
    HeaderComponentContainer && (
      <View style={styles.header}>
        {header(HeaderComponentContainer)}
        {expandHeaderComponent?.()}
        {fade(headerTop + (expandHeaderComponent ? expandHeaderHeight : 0))}
      </View>
    )
  );

  // A header that is made here goes by the screen's name. One that was given ready has its own.
  const Slot = CustomHeaderComponentContainer ?? HeaderComponentContainer;
  const ownTestID = !Slot || isValidElement(Slot) ? testID : undefined;

  if (!CustomBackground)
    return (
      <AboveKeyboard style={[styles.page, style]} testID={ownTestID}>
        {headerPart}
        {children}
      </AboveKeyboard>
    );
  return (
    <View style={[styles.clear, style]} testID={ownTestID}>
      <CustomBackground {...(CustomBackgroundProps as BackgroundProps)} />
      <AboveKeyboard style={StyleSheet.absoluteFill}>
        {headerPart}
        {children}
      </AboveKeyboard>
    </View>
  );
}

const { colors, sizes } = LightTheme;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.gray },
  clear: { flex: 1, backgroundColor: colors.transparent },
  header: { width: '100%' },
  fade: {
    position: 'absolute',
    left: 0,
    width: '100%',
    height: scaledSize.verticalScale(sizes[10]),
    zIndex: 0,
  },
});
