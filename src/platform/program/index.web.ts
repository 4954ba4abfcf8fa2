import type { Program } from './types';

/** In milliseconds. */
const untilNextStart = 600_000;

function wasLoadedAgain() {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return visit?.type === 'reload' && performance.now() < untilNextStart;
}

/**
 * What the page itself has run. What screens ask for stands in its head, and what a browser's extension adds comes
 * from elsewhere.
 */
const ownScripts = () =>
  [...document.querySelectorAll<HTMLScriptElement>('body > script[src]')]
    .map(({ src }) => new URL(src))
    .filter(({ origin }) => origin === location.origin)
    .map(({ pathname }) => pathname);

export const program: Program = {
  async isReplaced() {
    if (!globalThis.document || wasLoadedAgain()) return false;
    try {
      const answer = await fetch(location.pathname, { cache: 'no-store' });
      const page = answer.ok ? await answer.text() : '';
      // Anything else that answers, such as a hotel's sign-in, names none.
      return page.includes('/entry-') && ownScripts().some((path) => !page.includes(path));
    } catch {
      return false;
    }
  },
};
