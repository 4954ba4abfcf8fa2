import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { scaled, scaledSize } from '@/core';
import { useInsets } from '../helpers/insets';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Slide } from './Slide';
import { startSlide, type CarouselMediaItem } from './slides';
import { translate } from './texts';
import { useSlides } from './useSlides';

export type MediaCarouselProps = {
  listContent?: CarouselMediaItem[];
  total?: number;
  currentItemIndex?: number;
  currentImageUrl?: string;
  width?: number;
  height?: number;
  testID?: string;
};

/** Pictures and videos, one at a time. A swipe leads to the next one. */
export default function MediaCarousel({
  listContent: slides = [],
  total = slides.length,
  currentItemIndex,
  currentImageUrl,
  width = scaledSize.deviceWidthScreen,
  height = scaledSize.deviceHeightScreen,
  testID = 'carousel',
}: MediaCarouselProps) {
  const { bottom } = useInsets();
  const [isZoomed, setZoomed] = useState(false);
  const { current, place, swipe, turner } = useSlides({
    count: slides.length,
    width,
    start: startSlide({ slides, total, index: currentItemIndex, address: currentImageUrl }),
    // An enlarged picture has to be whole again first.
    isHeld: isZoomed,
  });

  return (
    <View style={[styles.carousel, { width, height }]} testID={testID}>
      <GestureDetector gesture={swipe}>
        <View style={styles.slides} collapsable={false}>
          {slides.map((slide, index) =>
            // Those further away are drawn when a swipe comes near them.
            Math.abs(index - current) > 1 ? null : (
              <Slide
                key={index}
                slide={slide}
                index={index}
                place={place}
                width={width}
                isCurrent={index === current}
                setZoomed={setZoomed}
                testID={testID}
              />
            ),
          )}
        </View>
      </GestureDetector>
      {!!total && (
        <View
          {...turner}
          aria-label={translate('media.pictures')}
          pointerEvents="none"
          style={[styles.caption, { bottom: bottom + scaled(space[8]) }]}
        >
          <Text variants="caption" color={colors.white} testID={`${testID}_position`}>
            {`${current + 1}/${total}`}
          </Text>
        </View>
      )}
    </View>
  );
}

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  carousel: { overflow: 'hidden', backgroundColor: colors.black },
  slides: { flex: 1 },
  caption: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: scaled(space[3]),
    paddingVertical: scaled(space[1]),
    borderRadius: radius.full,
    backgroundColor: colors.black30,
  },
});
