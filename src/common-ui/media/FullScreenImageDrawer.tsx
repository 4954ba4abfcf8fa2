import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { useInsets } from '../helpers/insets';
import { IconButton } from '../icon-button';
import { LightTheme } from '../theme';
import { CarouselImageFullScreen } from './CarouselImageFullScreen';
import type { MediaCarouselProps } from './MediaCarousel';
import { WholeScreen } from '../modal/WholeScreen';
import { translate } from './texts';

const { colors, space } = LightTheme;

type FullScreenImageDrawerProps = Omit<MediaCarouselProps, 'width' | 'height'> & {
  isDrawerOpen?: boolean;
  /** The member wants to leave: the caller clears `isDrawerOpen`. */
  onClose?: () => void;
};

/** A product's pictures and videos over the whole screen. */
export function FullScreenImageDrawer({
  isDrawerOpen = false,
  onClose,
  testID = 'full_screen_image',
  ...carousel
}: FullScreenImageDrawerProps) {
  const { top } = useInsets();
  if (!isDrawerOpen) return null;
  return (
    <WholeScreen
      label={translate('media.pictures')}
      onClose={() => onClose?.()}
      style={styles.screen}
    >
      <CarouselImageFullScreen {...carousel} testID={testID} />
      <View pointerEvents="box-none" style={[styles.bar, { top }]}>
        <IconButton
          icon="close"
          accessibilityLabel={translate('close')}
          iconColor={colors.white}
          containerColor={colors.black30}
          onPress={onClose}
          testID={`${testID}_left_icon`}
        />
      </View>
    </WholeScreen>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.black },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: scaledSize.verticalScale(56),
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: scaled(space[2]),
  },
});
