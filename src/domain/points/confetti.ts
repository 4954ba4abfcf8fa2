import { observable } from '@/platform/observable';

const shown = observable(false);

/** The tenant's confetti, which play above every screen. Nobody waits for them. */
export const confetti = {
  isShown: shown.get,
  subscribe: shown.subscribe,
  /** For so many milliseconds; without, until they end by themselves. */
  show(duration?: number) {
    shown.set(true);
    if (duration) setTimeout(confetti.dismiss, duration);
  },
  dismiss: () => shown.set(false),
};
