import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { NavigationService, scaled, scaledSize, translate } from '@/core';
import {
  IconButton,
  ImageBase,
  LightTheme,
  scaleXStyleRTL,
  SkeletonPlaceholder,
  useInsets,
} from '@/common-ui';
import { barHeight, type Movement } from './StoreActions';

type StoreFrameProps = Movement & {
  cover?: string | null;
  /** The cover may still come. */
  isWaiting: boolean;
  isAtTop: boolean;
  /** What is scrolled over the cover. */
  children: ReactNode;
};

/** The store's cover, behind what is scrolled, and the way back, over it and reached before it. */
export function StoreFrame({ cover, isWaiting, isAtTop, offset, top, children }: StoreFrameProps) {
  const { top: bar } = useInsets();
  const over = (inputRange: number[], outputRange: number[]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // Pulled down, the page draws its cover along.
  const pulled = [
    { translateY: over([-top, 0], [bar + 30, 0]) },
    { scale: over([-2 * top, 0], [4, 1]) },
  ];
  return (
    <View style={[styles.page, { paddingTop: bar }]}>
      <Animated.View style={[styles.cover, { transform: pulled }]}>
        {isWaiting && !cover ? (
          <SkeletonPlaceholder borderRadius={0}>
            <SkeletonPlaceholder.Item width="100%" height={coverHeight} />
          </SkeletonPlaceholder>
        ) : (
          <ImageBase source={{ uri: cover ?? undefined }} style={styles.picture} />
        )}
      </Animated.View>
      <Animated.View
        pointerEvents="none"
        style={[styles.strip, { height: bar, opacity: over([top - 50, top - 20], [0, 1]) }]}
      />
      <View style={[styles.header, { top: bar }]} pointerEvents="box-none">
        <IconButton
          accessibilityLabel={translate('back')}
          icon={icons.backIcon}
          containerColor={colors.white87}
          onPress={() => NavigationService.goBack()}
          style={[{ transform: [{ scaleX: scaleXStyleRTL() }] }, !isAtTop && shadows[8]]}
          testID="store_back"
        />
      </View>
      {children}
    </View>
  );
}

const { colors, components, shadows, space } = LightTheme;
const { icons } = components;
export const coverHeight = scaledSize.scale(268);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: coverHeight },
  picture: { width: '100%', height: coverHeight },
  strip: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors.white,
  },
  header: {
    position: 'absolute',
    zIndex: 1,
    left: scaled(space[4]),
    height: barHeight,
    justifyContent: 'center',
  },
});
