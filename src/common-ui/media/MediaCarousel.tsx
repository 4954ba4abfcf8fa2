import { useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type KeyDownEvent } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { scaled } from '@/core';
import { useInsets } from '../helpers/insets';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Slide } from './Slide';
import { startSlide, type CarouselMediaItem } from './slides';
import { translate } from './texts';

export type MediaCarouselProps = {
  listContent?: CarouselMediaItem[];
  total?: number;
  currentItemIndex?: number;
  currentImageUrl?: string;
  /** The window's, unless said. */
  width?: number;
  /** All that there is, unless said. */
  height?: number;
  testID?: string;
};

/** In points a second. */
const throwSpeed = 400;
const sliding = { duration: 250 };

/** Pictures and videos, one at a time. A swipe leads to the next one. */
export default function MediaCarousel({
  listContent: slides = [],
  total = slides.length,
  currentItemIndex,
  currentImageUrl,
  width: givenWidth,
  height,
  testID = 'carousel',
}: MediaCarouselProps) {
  // A browser's window is turned or resized with a picture open.
  const { width: whole } = useWindowDimensions();
  const width = givenWidth ?? whole;
  const { bottom } = useInsets();
  const asked = startSlide({ slides, total, index: currentItemIndex, address: currentImageUrl });
  const [start, setStart] = useState(asked);
  const [current, setCurrent] = useState(asked);
  const [isZoomed, setZoomed] = useState(false);
  /** The place in the row of slides, fractional during a swipe. */
  const place = useSharedValue(asked);
  const from = useSharedValue(asked);

  if (asked !== start) {
    setStart(asked);
    setCurrent(asked);
  }
  useLayoutEffect(() => place.set(start), [start, place]);

  const last = slides.length - 1;
  function slideTo(index: number) {
    // An enlarged picture has to be whole again first, as for a swipe.
    if (isZoomed) return;
    const next = Math.min(Math.max(index, 0), last);
    place.set(withTiming(next, sliding));
    setCurrent(next);
  }
  const swipe = usePanGesture({
    enabled: !isZoomed,
    maxPointers: 1,
    activeOffsetX: [-10, 10],
    onActivate: () => from.set(Math.round(place.get())),
    onUpdate({ translationX }) {
      const next = from.get() - translationX / width;
      place.set(Math.min(Math.max(next, from.get() - 1, 0), from.get() + 1, last));
    },
    onDeactivate({ translationX, velocityX }) {
      const isThrown = Math.abs(velocityX) > throwSpeed;
      const step = isThrown || Math.abs(translationX) > width / 2 ? -Math.sign(translationX) : 0;
      const next = Math.min(Math.max(from.get() + step, 0), last);
      place.set(withTiming(next, sliding));
      scheduleOnRN(setCurrent, next);
    },
  });

  function onKeyDown({ nativeEvent: { key } }: KeyDownEvent) {
    if (key === 'ArrowRight') slideTo(current + 1);
    if (key === 'ArrowLeft') slideTo(current - 1);
  }

  return (
    <View style={[styles.carousel, height ? { height } : styles.slides, { width }]} testID={testID}>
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
        // Who can't swipe turns the slides here, by arrow keys or the gestures of a screen reader. An iPhone's
        // hears of them only under this name of a slider.
        <View
          accessible
          accessibilityRole="adjustable"
          aria-label={translate('media.pictures')}
          aria-valuemin={1}
          aria-valuemax={total}
          aria-valuenow={current + 1}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent: { actionName } }) =>
            slideTo(current + (actionName === 'increment' ? 1 : -1))
          }
          tabIndex={0}
          onKeyDown={onKeyDown}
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
