import { AuthModuleGuard, last, type TabEntry } from '@/core';

const mostBetween = 3;

/** Home first, More last, and between them the first three others that are configured. */
export function pickTabs(navBars: TabEntry[]): TabEntry[] {
  const home = last(navBars.filter(({ key }) => key === 'home'));
  const more = last(navBars.filter(({ key }) => key === 'more'));
  const others = navBars.filter(({ key }) => key !== 'home' && key !== 'more');
  return [home, ...others.slice(0, mostBetween), more].filter((tab) => tab !== undefined);
}

/** A tab whose module the member may not see doesn't exist. Nothing takes away More, where they sign out. */
export const isTabAllowed = ({ key }: TabEntry): boolean =>
  key === 'more' || !!new AuthModuleGuard(key, 'view').canActivateChild();
