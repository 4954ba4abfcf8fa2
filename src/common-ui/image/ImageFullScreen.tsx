import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, translate, useRouteParams } from '@/core';
import type { CachedImageProps } from '@/platform/image-cache';
import { scaleXStyleRTL } from '../helpers/direction';
import { useInsets } from '../helpers/insets';
import { useFullScreen } from '../hooks/useFullScreen';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { IconButton } from '../icon-button';
import { LightTheme } from '../theme';
import { ZoomableImage } from './ZoomableImage';

declare module '@/core' {
  interface RouteParams {
    imageFullScreen: { source: CachedImageProps['source'] };
  }
}

/** One picture on black, to look at closely. */
export default function ImageFullScreen() {
  const { source } = useRouteParams<'imageFullScreen'>();
  const { top, left } = useInsets();
  useFullScreen();
  return (
    <View style={styles.screen}>
      <View style={[styles.bar, { top, left }]}>
        <IconButton
          accessibilityLabel={translate('back')}
          icon={() => withIconResizeHOC(components.icons.backIcon, { s: 24 })}
          // It has to be seen on any picture.
          containerColor={colors.white}
          onPress={() => NavigationService.goBack()}
          style={{ transform: [{ scaleX: scaleXStyleRTL() }] }}
        />
      </View>
      <ZoomableImage source={source} />
    </View>
  );
}

const { colors, components, space } = LightTheme;
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  bar: {
    position: 'absolute',
    paddingHorizontal: scaled(space[4]),
    zIndex: 100,
  },
});
