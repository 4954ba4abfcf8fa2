export type ThrottleOptions = {
  /** The first call runs at once; without it, the newest one runs at the pause's end. */
  leading?: boolean;
  /** Of the calls that come during a pause the newest runs after it; without it, none does. */
  trailing?: boolean;
};

/** Runs at most once per pause. */
export function throttle<Given extends unknown[]>(
  run: (...given: Given) => void,
  pause: number,
  { leading = true, trailing = true }: ThrottleOptions = {},
) {
  let isPausing = false;
  let held: Given | undefined;
  function startPause() {
    isPausing = true;
    setTimeout(() => {
      isPausing = false;
      if (held) runNow(held);
    }, pause);
  }
  function runNow(given: Given) {
    held = undefined;
    startPause();
    run(...given);
  }
  return (...given: Given) => {
    if (!isPausing && leading) return runNow(given);
    if (trailing) held = given;
    if (!isPausing) startPause();
  };
}
