import { StyleSheet, View } from 'react-native';
import { NavigationService, scaled, translate, useRouteParams } from '@/core';
import type { CachedImageProps } from '@/platform/image-cache';
import { useInsets } from '../helpers/insets';
import { useFullScreen } from '../hooks/useFullScreen';
import { IconButton } from '../icon-button';
import { LightTheme } from '../theme';
import { AppVectorIcons } from '../vector-icons';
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
          accessibilityLabel={translate('close')}
          icon={({ size }) => (
            <AppVectorIcons type="AntDesign" name="close" size={size} color={colors.white} />
          )}
          onPress={() => NavigationService.goBack()}
        />
      </View>
      <ZoomableImage source={source} />
    </View>
  );
}

const { colors, space } = LightTheme;
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  bar: {
    position: 'absolute',
    paddingHorizontal: scaled(space[4]),
    zIndex: 100,
  },
});
