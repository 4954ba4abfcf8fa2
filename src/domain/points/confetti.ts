import { observable } from '@/platform/observable';

function createConfetti() {
  const shown = observable(false);
  const dismiss = () => shown.set(false);
  return {
    isShown: shown.get,
    subscribe: shown.subscribe,
    /** For so many milliseconds; without, until they end by themselves. */
    show(duration?: number) {
      shown.set(true);
      if (duration) setTimeout(dismiss, duration);
    },
    dismiss,
  };
}

/** The tenant's confetti, which play above every screen. Nobody waits for them. */
export const confetti = createConfetti();

const others = new Map<string, typeof confetti>();

/** Those that fall in a place of their own: `<Confetti confettiId="…">`. */
export function confettiOf(id: string) {
  const known = others.get(id) ?? createConfetti();
  others.set(id, known);
  return known;
}
