import { useEffect, useEffectEvent, useState } from 'react';
import {
  ScrollView,
  View,
  type GestureResponderHandlers,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { createPull } from '@/platform/pull';
import type { MotionOptions } from './types';

export const MovingView = View;
export const ScrollArea = ScrollView;

/** What a finger or a mouse can pull the sheet down by. */
export const Pullable = ({ by, ...rest }: ViewProps & { by: GestureResponderHandlers }) => (
  <View {...rest} {...by} />
);

const way = (milliseconds: number, curve: string) => ({
  milliseconds,
  style: {
    transitionProperty: 'transform, opacity',
    transitionDuration: `${milliseconds}ms`,
    transitionTimingFunction: `cubic-bezier(${curve})`,
  } as ViewStyle,
});
const rising = way(280, '0.33, 1, 0.68, 1');
const sinking = way(200, '0.11, 0, 0.5, 0');

function watchScroll(from: number) {
  let scrolled = from;
  return {
    scrolledTo: () => scrolled,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      scrolled = nativeEvent.contentOffset.y;
    },
  };
}

/**
 * The browser moves the sheet by itself, however busy the program is. Phones' gestures would be a megabyte
 * of script here.
 */
export function useMotion({
  isOpen,
  canPullHeader,
  canPullContent,
  scrolls,
  onArrived,
  onPulledAway,
}: MotionOptions) {
  /** 0 until it has been laid out: only then can it move. */
  const [height, setHeight] = useState(0);
  const [pulled, setPulled] = useState(0);
  const [pull] = useState(createPull);
  // Not known of content that scrolls by itself until it tells.
  const [{ scrolledTo, onScroll }] = useState(() => watchScroll(scrolls ? 0 : 1));

  const isUp = isOpen && height > 0;
  const { milliseconds, style } = isOpen ? rising : sinking;
  const arrive = useEffectEvent(onArrived);
  useEffect(() => {
    const timer = setTimeout(() => arrive(), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, isUp]);

  const held = {
    onMove: setPulled,
    onEnd(distance: number, isThrown: boolean) {
      setPulled(0);
      if (isOpen && (isThrown || distance > height / 3)) onPulledAway();
    },
  };
  // Once it is on its way out, a finger that still holds it must not stop it.
  const isHeld = isOpen && pulled > 0;
  const moving = !isHeld && style;
  const down = isUp ? pulled : '100%';
  return {
    backdropStyle: [{ opacity: isUp ? 1 - pulled / height : 0 }, moving],
    panelStyle: [{ transform: [{ translateY: down }] } as ViewStyle, moving],
    onPanelLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    header: pull({ ...held, isFree: () => canPullHeader }),
    content: pull({ ...held, isFree: () => canPullContent && scrolledTo() <= 0 }),
    onScroll,
    scrolledTo,
    onListScroll: onScroll,
  };
}
