import { useEffect, useState } from 'react';
import { steadyNow } from '@/platform/clock';

/** In milliseconds, from one tap of a double tap to the next. */
const doubleTap = 400;
/** What comes up this long after a touch hasn't come by it. A slow phone may take a while to draw. */
const longestDrawing = 3_000;
let touchedAt = -Infinity;

/** For the `onStartShouldSetResponderCapture` of what lies under everything: it hears of each touch. */
export function noteTouch() {
  touchedAt = steadyNow();
  return false;
}

const cameByTouch = () => steadyNow() - touchedAt < longestDrawing;

/**
 * False at first for what comes up under a finger that has just tapped: the second tap of a double tap
 * isn't meant for it, and may have waited until it was drawn. Nor is a tap sure to meet what is still on its
 * way to its place.
 */
export function useTakesPresses(isInPlace = true) {
  const [mayBeStray] = useState(cameByTouch);
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), doubleTap);
    return () => clearTimeout(timer);
  }, []);
  return !mayBeStray || (isOver && isInPlace);
}
