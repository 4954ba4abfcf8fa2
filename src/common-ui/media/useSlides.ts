import { useLayoutEffect, useState } from 'react';
import type { AccessibilityActionEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { swallowClick } from '@/platform/swallow-click';

type SlidesOptions = {
  count: number;
  /** Of one slide. */
  width: number;
  /** The first to show. Another one is gone to at once. */
  start?: number;
  /** Whether a swipe leads nowhere. */
  isHeld?: boolean;
  /** The member has taken hold of them. */
  onSwipe?: () => void;
};

/** In points a second. */
const throwSpeed = 400;
const usually = 250;

/** Things that are shown one at a time, side by side. A swipe leads to the next one. */
export function useSlides({ count, width, start = 0, isHeld = false, onSwipe }: SlidesOptions) {
  const [first, setFirst] = useState(start);
  const [current, setCurrent] = useState(start);
  /** The place in the row of slides, fractional during a swipe. */
  const place = useSharedValue(start);
  const from = useSharedValue(start);
  const last = count - 1;

  if (start !== first) {
    setFirst(start);
    setCurrent(start);
  }
  useLayoutEffect(() => place.set(first), [first, place]);

  const swipe = Gesture.Pan()
    .enabled(!isHeld)
    .maxPointers(1)
    .activeOffsetX([-10, 10])
    .onStart(() => {
      from.set(Math.round(place.get()));
      scheduleOnRN(swallowClick);
      if (onSwipe) scheduleOnRN(onSwipe);
    })
    .onUpdate(({ translationX }) => {
      const next = from.get() - translationX / width;
      place.set(Math.min(Math.max(next, from.get() - 1, 0), from.get() + 1, last));
    })
    .onEnd(({ translationX, velocityX }) => {
      const isThrown = Math.abs(velocityX) > throwSpeed;
      const step = isThrown || Math.abs(translationX) > width / 2 ? -Math.sign(translationX) : 0;
      const next = Math.min(Math.max(from.get() + step, 0), last);
      place.set(withTiming(next, { duration: usually }));
      scheduleOnRN(setCurrent, next);
    });

  function slideTo(index: number, duration = usually) {
    if (isHeld) return;
    const next = Math.min(Math.max(index, 0), last);
    place.set(withTiming(next, { duration }));
    setCurrent(next);
  }
  return {
    current,
    place,
    swipe,
    slideTo,
    /** For a view with a name: who can't swipe turns them there, by arrow keys or a screen reader's gestures. */
    turner: {
      accessible: true,
      role: 'slider' as const,
      'aria-valuemin': 1,
      'aria-valuemax': count,
      'aria-valuenow': current + 1,
      accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      onAccessibilityAction({ nativeEvent }: AccessibilityActionEvent) {
        slideTo(current + (nativeEvent.actionName === 'increment' ? 1 : -1));
      },
      tabIndex: 0 as const,
      onKeyDown({ key }: { key: string }) {
        if (key === 'ArrowRight') slideTo(current + 1);
        if (key === 'ArrowLeft') slideTo(current - 1);
      },
    },
  };
}
