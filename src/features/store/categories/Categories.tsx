import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
} from 'react-native-reanimated';
import { ArrayUtils, scaled, scaledSize } from '@/core';
import { LightTheme, SkeletonPlaceholder, Text } from '@/common-ui';
import { useSlides } from '@/common-ui/media/useSlides';
import type { ContentGroup } from '@/domain/merchants/contentGroups';
import { ContentTile } from '@/domain/merchants/ContentTile';
import { translate } from '../texts';

type GroupsProps = { groups: ContentGroup[]; onOpen: (group: ContentGroup) => void };

const onPage = 4;
/** A page is looked at for as long, and takes as long to turn. */
const pause = 4000;
const turning = 2000;

const { colors, radius, space } = LightTheme;
const edge = scaled(space[4]);
const dot = scaledSize.scale(6);

const styles = StyleSheet.create({
  section: { overflow: 'hidden', paddingBottom: edge },
  title: { paddingHorizontal: edge, paddingBottom: edge },
  pages: { flexDirection: 'row' },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    justifyContent: 'space-between',
    rowGap: scaledSize.verticalScale(16),
    paddingHorizontal: edge,
  },
  tile: { width: '48%' },
  placeholder: { alignItems: 'center', gap: scaled(space[1]) },
  picture: { aspectRatio: 1.6, borderRadius: scaled(radius.sm) },
  dots: {
    flexDirection: 'row',
    alignSelf: 'center',
    gap: scaled(space[2]),
    paddingHorizontal: edge,
    paddingTop: edge,
  },
  dot: { width: dot, height: dot, borderRadius: dot },
});

function Dot({ index, place }: { index: number; place: SharedValue<number> }) {
  const lit = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      Math.abs(place.get() - index),
      [0, 1],
      [colors.primary, colors.grayscale40],
    ),
  }));
  return <Animated.View style={[styles.dot, lit]} />;
}

/** What the store has to show, four tiles to a page. The pages turn by themselves, once. */
function Pages({ groups, onOpen }: GroupsProps) {
  const { width } = useWindowDimensions();
  const [isPlaying, setPlaying] = useState(!useReducedMotion());
  const pages = ArrayUtils.fillIndex(Math.ceil(groups.length / onPage)).map((page) =>
    groups.slice(page * onPage, (page + 1) * onPage),
  );
  const { current, place, swipe, slideTo, turner } = useSlides({
    count: pages.length,
    width,
    // Who turns them goes on turning them.
    onSwipe: () => setPlaying(false),
  });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: -place.get() * width }] }));

  const isTurning = useIsFocused() && isPlaying && current < pages.length - 1;
  const turn = useEffectEvent(() => slideTo(current + 1, turning));
  useEffect(() => {
    if (!isTurning) return undefined;
    const timer = setTimeout(turn, pause);
    return () => clearTimeout(timer);
  }, [isTurning, current]);

  return (
    <>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Animated.View style={[styles.pages, moved]}>
          {pages.map((page, index) => (
            <View key={index} aria-hidden={index !== current} style={[styles.grid, { width }]}>
              {page.map((group, tile) => (
                <ContentTile
                  key={tile}
                  group={group}
                  onPress={() => onOpen(group)}
                  aspectRatio={1.6}
                  numberOfLines={1}
                  style={styles.tile}
                />
              ))}
            </View>
          ))}
        </Animated.View>
      </GestureDetector>
      {pages.length > 1 && (
        <View {...turner} aria-label={translate('storeDetail.categories')} style={styles.dots}>
          {pages.map((_, index) => (
            <Dot key={index} index={index} place={place} />
          ))}
        </View>
      )}
    </>
  );
}

const { Item } = SkeletonPlaceholder;

const toCome = (
  <SkeletonPlaceholder angle="leftTopToBottomRight">
    <Item style={styles.grid}>
      {ArrayUtils.fillIndex(onPage).map((index) => (
        <Item key={index} style={[styles.tile, styles.placeholder]}>
          <Item width="100%" style={styles.picture} />
          <Item width={scaled(120)} height={scaled(18)} />
        </Item>
      ))}
    </Item>
  </SkeletonPlaceholder>
);

/** The store's content by its groups; without any there is no such section. */
export function Categories({ groups, isWaiting, onOpen }: GroupsProps & { isWaiting: boolean }) {
  // Other groups are turned through from the first page on.
  const [known, setKnown] = useState({ groups, turns: 0 });
  if (known.groups !== groups) setKnown({ groups, turns: known.turns + 1 });
  if (!isWaiting && !groups.length) return null;
  return (
    <View style={styles.section} aria-busy={isWaiting}>
      <Text variants="h5" role="heading" style={styles.title}>
        {translate('storeDetail.categories')}
      </Text>
      {isWaiting ? toCome : <Pages key={known.turns} groups={groups} onOpen={onOpen} />}
    </View>
  );
}
