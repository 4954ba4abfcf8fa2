import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { scaled } from '@/core';
import { concatTestID } from '@/common-ui/helpers/testAttributes';
import { ImageBase } from '@/common-ui/image';
import {
  CarouselItemEnum,
  FullScreenImageDrawer,
  VideoPlayer,
  type CarouselMediaItem,
} from '@/common-ui/media';
import { useSlides } from '@/common-ui/media/useSlides';
import { Text } from '@/common-ui/text';
import { LightTheme } from '@/common-ui/theme';
import { translate } from './texts';

type ProductImageCarouselProps = {
  listContent: CarouselMediaItem[];
  width: number;
  height: number;
  testID?: string;
};

/** Those next to the one in sight are drawn already. */
const drawnAround = 2;

/** Pictures and videos side by side, at the head of a page. A tap opens them over the whole screen. */
export function ProductImageCarousel({
  listContent,
  width,
  height,
  testID = '',
}: ProductImageCarouselProps) {
  const [isOpen, setOpen] = useState(false);
  const { current, place, swipe, turner } = useSlides({
    count: listContent.length,
    width,
  });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: -place.get() * width }] }));

  return (
    <View style={[styles.carousel, { width, height }]} testID={testID}>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Pressable
          role="button"
          aria-label={translate('buyProduct.productDetail.openPictures')}
          onPress={() => setOpen(true)}
          style={styles.row}
        >
          <Animated.View style={[styles.row, moved]}>
            {listContent.map((slide, index) =>
              Math.abs(index - current) > drawnAround ? null : (
                <View
                  key={index}
                  aria-hidden={index !== current}
                  style={[styles.slide, { width, height, left: index * width }]}
                >
                  <Medium slide={slide} isVisible={index === current} testID={testID} />
                </View>
              ),
            )}
          </Animated.View>
        </Pressable>
      </GestureDetector>
      <View
        {...turner}
        aria-label={translate('buyProduct.productDetail.pictures')}
        pointerEvents="none"
        style={styles.position}
      >
        <Text variants="caption" color={colors.white} testID={concatTestID(testID, 'position')}>
          {`${current + 1}/${listContent.length}`}
        </Text>
      </View>
      <FullScreenImageDrawer
        isDrawerOpen={isOpen}
        onClose={() => setOpen(false)}
        listContent={listContent}
        currentItemIndex={current}
        testID={concatTestID(testID, 'full_screen')}
      />
    </View>
  );
}

type MediumProps = { slide: CarouselMediaItem; isVisible: boolean; testID: string };

function Medium({ slide, isVisible, testID }: MediumProps) {
  const { type, imageUrl, fileMp4, thumbnail } = slide;
  if (type === CarouselItemEnum.VIDEO && fileMp4)
    return (
      <VideoPlayer
        source={{ uri: fileMp4 }}
        thumbnail={thumbnail ?? undefined}
        isVisible={isVisible}
        controls={false}
        disabledIconFullScreen
        backgroundVideo={colors.white12}
        testID={concatTestID(testID, 'video')}
      />
    );
  if (type !== CarouselItemEnum.IMAGE) return null;
  return (
    <ImageBase
      source={imageUrl ? { uri: imageUrl } : undefined}
      ratio="oneToOne"
      style={styles.picture}
      testID={concatTestID(testID, 'image')}
    />
  );
}

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  carousel: { overflow: 'hidden', backgroundColor: colors.white },
  row: { flex: 1 },
  slide: { position: 'absolute', top: 0, justifyContent: 'center' },
  picture: { width: '100%', backgroundColor: colors.white },
  position: {
    position: 'absolute',
    right: scaled(space[4]),
    bottom: scaled(space[4]),
    paddingHorizontal: scaled(space[2]),
    paddingVertical: scaled(space[0.5]),
    borderRadius: radius.full,
    backgroundColor: colors.black30,
  },
});
