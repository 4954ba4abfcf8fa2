import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { scaled } from '@/core';
import {
  CarouselItemEnum,
  type CarouselMediaItem,
  concatTestID,
  FullScreenImageDrawer,
  ImageBase,
  LightTheme,
  Text,
  VideoPlayer,
} from '@/common-ui';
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
  const [current, setCurrent] = useState(0);
  const [isOpen, setOpen] = useState(false);
  // Behind another screen, or its own enlarged view, a video pauses.
  const isInFront = useIsFocused() && !isOpen;
  const placeOf = (index: number) => `${index + 1}/${listContent.length}`;

  return (
    <View style={[styles.carousel, { width, height }]} testID={testID}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {listContent.map((slide, index) => (
          <Pressable
            key={index}
            role="button"
            aria-label={translate('buyProduct.productDetail.openPicture', {
              place: placeOf(index),
            })}
            onPress={() => setOpen(true)}
            style={[styles.slide, { width, height }]}
          >
            {Math.abs(index - current) <= drawnAround && (
              <Medium slide={slide} isVisible={isInFront && index === current} testID={testID} />
            )}
          </Pressable>
        ))}
      </ScrollView>
      <View aria-hidden pointerEvents="none" style={styles.position}>
        <Text variants="caption" color={colors.white} testID={concatTestID(testID, 'position')}>
          {placeOf(current)}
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
        // A player goes over to another video without starting it.
        key={fileMp4}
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
  slide: { justifyContent: 'center' },
  picture: { width: '100%', backgroundColor: colors.white },
  position: {
    position: 'absolute',
    right: scaled(space[4]),
    bottom: scaled(space[4]),
    paddingHorizontal: scaled(space[2]),
    paddingVertical: scaled(space[0.5]),
    borderRadius: radius.full,
    backgroundColor: colors.black60,
  },
});
