import { observable } from '../observable';
import { simulated } from '../simulation';
import type { ScreenKeyboard } from './types';

export type { ScreenKeyboard };

const { document: page, visualViewport: seen } = globalThis;

/** Less than this is the browser's own bars coming and going. */
const leastHeight = 100;

const isTypedIn = (element?: Element | null) =>
  !!element?.matches('input:not([readonly]), textarea:not([readonly])');

/** A simulated keyboard comes with a field, as a phone's does. Without a page it is up at once. */
const isTyping = observable(!page);
const onFocusMoved = () => setTimeout(() => isTyping.set(isTypedIn(page.activeElement)));
page?.addEventListener('focusin', onFocusMoved);
page?.addEventListener('focusout', onFocusMoved);

// A browser doesn't tell of its keyboard: what it leaves of the page does.
function height(): number {
  const { keyboardHeight } = simulated.get();
  if (keyboardHeight !== undefined) return isTyping.get() ? keyboardHeight : 0;
  const covered = seen ? globalThis.innerHeight - seen.height * seen.scale : 0;
  return covered > leastHeight ? Math.round(covered) : 0;
}

// The application makes room for its keyboard. A browser that also pushes the page up would hide its top.
seen?.addEventListener('scroll', () => height() && globalThis.scrollTo(0, 0));

export const keyboard: ScreenKeyboard = {
  height,
  subscribe(listener) {
    let last = height();
    const report = () => {
      const next = height();
      if (next === last) return;
      last = next;
      listener(next);
    };
    const stops = [simulated.subscribe(report), isTyping.subscribe(report)];
    seen?.addEventListener('resize', report);
    return () => {
      stops.forEach((stop) => stop());
      seen?.removeEventListener('resize', report);
    };
  },
  forget() {},
  dismiss() {
    const active = page?.activeElement;
    if (isTypedIn(active)) (active as HTMLElement).blur();
  },
};
