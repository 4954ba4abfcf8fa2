import { useEffect, useState } from 'react';

/** From one tap of a double tap to the next. Nobody answers to what has come up sooner than that. */
const doubleTap = 400;
let touchedAt = 0;

/** For the `onStartShouldSetResponderCapture` of what lies under everything: it hears of each touch. */
export function noteTouch() {
  touchedAt = Date.now();
  return false;
}

function leftOfDoubleTap(): number {
  const passed = Date.now() - touchedAt;
  // Less than nothing has passed when the clock was set back.
  return passed < 0 ? 0 : Math.max(doubleTap - passed, 0);
}

/**
 * False at first for what comes up under a finger that has just tapped: the second tap of a double tap
 * isn't meant for it.
 */
export function useTakesPresses() {
  const [wait] = useState(leftOfDoubleTap);
  const [isOver, setOver] = useState(wait === 0);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), wait);
    return () => clearTimeout(timer);
  }, [wait]);
  return isOver;
}
