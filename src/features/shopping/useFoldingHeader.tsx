import { useEffect, useState, type Ref } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
  type ViewStyle,
} from 'react-native';
import { scaledSize } from '@/core';
import { type ListProps, useLatest, useNativeDriver } from '@/common-ui';

type ScrollerProps = ScrollViewProps & { ref?: Ref<ScrollView> };
type FoldingScrollerProps = ScrollerProps & {
  offset: Animated.Value;
  /** How much of it lies below the screen as long as the header stands. */
  below: number;
  onFold: (isFolded: boolean) => void;
};

/** What a list below the header is given. */
export type UnderHeader = Pick<
  ListProps<unknown>,
  'renderScrollComponent' | 'contentContainerStyle'
>;

/** A list's scroll area that tells `offset` how far it is scrolled. */
function FoldingScroller({
  offset,
  below,
  onFold,
  onScroll,
  style,
  ...rest
}: FoldingScrollerProps) {
  const listener = useLatest((event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onFold(event.nativeEvent.contentOffset.y > 90);
    onScroll?.(event);
  });
  const [tell] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver,
      listener,
    }),
  );
  return (
    <Animated.ScrollView
      {...rest}
      // Else a browser that brings a row into sight for a keyboard moves the header away to show it.
      style={[style, { scrollPaddingBottom: below } as ViewStyle]}
      // A browser tells what it has left out 100 ms later, and moves the list under the next touch.
      scrollEventThrottle={1}
      onScroll={tell}
    />
  );
}

/**
 * A header that goes as the list of the tab below it is scrolled, which gains its `height`. On phones the
 * system itself moves it, however busy the program is.
 */
export function useFoldingHeader(tab: string, height: number) {
  const [offset] = useState(() => new Animated.Value(0));
  const [foldedTab, setFoldedTab] = useState<string>();
  useEffect(() => offset.setValue(0), [offset, tab]);

  const follow = (end: number, from: number, to: number) =>
    offset.interpolate({
      inputRange: [0, scaledSize.verticalScale(end)],
      outputRange: [from, to],
      extrapolate: 'clamp',
    });
  const renderScrollComponent = useLatest((scroller: ScrollerProps) => (
    <FoldingScroller
      {...scroller}
      offset={offset}
      below={height}
      onFold={(isFolded) => setFoldedTab(isFolded ? tab : undefined)}
    />
  ));
  // As long as the header stands, so much of the list lies below the screen.
  const underHeader: UnderHeader = {
    renderScrollComponent,
    contentContainerStyle: { paddingBottom: height },
  };
  return {
    isFolded: foldedTab === tab,
    /** For a keyboard that comes back to a header that has gone. */
    unfold: () => offset.setValue(0),
    headerStyle: { opacity: follow(94, 1, 0) },
    contentStyle: { marginBottom: -height, transform: [{ translateY: follow(144, 0, -height) }] },
    underHeader,
  };
}
