import { useEffect, useState } from 'react';
import { steadyNow } from '@/platform/clock';

/** In milliseconds, from one tap of a double tap to the next. */
const doubleTap = 400;
/** What comes up this long after a touch hasn't come by it. A slow phone may take a while to draw. */
const longestDrawing = 3_000;
/** Whoever hasn't told by then that it is in its place never will: it must not stay deaf. */
const longestWay = 1_000;
let touchedAt = -Infinity;

/** For the `onStartShouldSetResponderCapture` of what lies under everything: it hears of each touch. */
export function noteTouch() {
  touchedAt = steadyNow();
  return false;
}

const cameByTouch = () => steadyNow() - touchedAt < longestDrawing;

/**
 * False at first for what comes up under a finger that has just tapped: the second tap of a double tap
 * isn't meant for it, and may have waited until it was drawn. Nor is any tap sure to meet what is still on
 * its way to its place, however long ago the last one was.
 */
export function useTakesPresses(isInPlace = true) {
  const [mayBeStray] = useState(cameByTouch);
  const [waited, setWaited] = useState(0);
  useEffect(() => {
    const timers = [doubleTap, longestWay].map((time) => setTimeout(() => setWaited(time), time));
    return () => timers.forEach(clearTimeout);
  }, []);
  return (isInPlace || waited >= longestWay) && (!mayBeStray || waited >= doubleTap);
}
