import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { ZoomableImage } from '../image/ZoomableImage';
import { LightTheme } from '../theme';
import { CarouselItemEnum, type CarouselMediaItem } from './slides';
import { VideoPlayer } from './VideoPlayer';

type SlideProps = {
  slide: CarouselMediaItem;
  index: number;
  place: SharedValue<number>;
  width: number;
  isCurrent: boolean;
  setZoomed: (isZoomed: boolean) => void;
  testID: string;
};

/** The next slide comes in over this one, which moves away at half the speed and darkens. */
export function Slide({ slide, index, place, width, isCurrent, setZoomed, testID }: SlideProps) {
  const { type, imageUrl, thumbnail, fileMp4 } = slide;
  const moved = useAnimatedStyle(() => ({
    transform: [
      { translateX: interpolate(index - place.get(), [-2, 0, 1], [-width, 0, width], 'extend') },
    ],
  }));
  const dimmed = useAnimatedStyle(() => ({
    opacity: interpolate(index - place.get(), [-1, 0, 1], [0.87, 0, 0.87], 'clamp'),
  }));
  return (
    <Animated.View aria-hidden={!isCurrent} style={[styles.slide, { zIndex: index }, moved]}>
      {type === CarouselItemEnum.IMAGE && (
        <>
          <ZoomableImage
            source={{ uri: imageUrl ?? '' }}
            minScale={0.5}
            onInteractionStart={() => setZoomed(true)}
            onDoubleTap={() => setZoomed(true)}
            onResetAnimationEnd={() => setZoomed(false)}
          />
          <Animated.View pointerEvents="none" style={[styles.shade, dimmed]} />
        </>
      )}
      {type === CarouselItemEnum.VIDEO && !!fileMp4 && (
        <View style={styles.video}>
          <VideoPlayer
            key={String(isCurrent)}
            source={{ uri: fileMp4 }}
            thumbnail={thumbnail ?? undefined}
            autoPlay={isCurrent}
            backgroundVideo={colors.black}
            testID={`${testID}_video`}
          />
        </View>
      )}
    </Animated.View>
  );
}

const { colors } = LightTheme;
const styles = StyleSheet.create({
  slide: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
  video: { flex: 1, justifyContent: 'center' },
});
