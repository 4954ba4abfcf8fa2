import type { Program } from './types';

/** The page (public/index.html) knows its scripts, and finds those that the host has by now. */
const page = globalThis as { isReplaced?: () => Promise<boolean> };

/** In milliseconds. */
const untilNextStart = 600_000;

function wasLoadedAgain() {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return visit?.type === 'reload' && performance.now() < untilNextStart;
}

export const program: Program = {
  async isReplaced() {
    if (!page.isReplaced || wasLoadedAgain()) return false;
    return page.isReplaced().catch(() => false);
  },
};
