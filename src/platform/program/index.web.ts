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

/** A host that is being given its new version may have the page before its scripts, and would leave it white. */
async function hasScriptsOf(page: string): Promise<boolean> {
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, address = '']) => address);
  const answers = await Promise.all(scripts.map((address) => fetch(address)));
  // Some hosts answer with their page for a file that they lack.
  return answers.every(({ ok, headers }) => ok && !headers.get('Content-Type')?.includes('html'));
}

export const program: Program = {
  async isReplaced() {
    if (!globalThis.document || wasLoadedAgain()) return false;
    try {
      const answer = await fetch(location.pathname, { cache: 'no-store' });
      const page = answer.ok ? await answer.text() : '';
      // Anything else that answers, such as a hotel's sign-in, names none.
      const isOther = page.includes('/entry-') && ownScripts().some((path) => !page.includes(path));
      return isOther && (await hasScriptsOf(page));
    } catch {
      return false;
    }
  },
};
