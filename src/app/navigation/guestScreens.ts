import type { RouteKey } from '@/core';
import { later } from '@/common-ui';
import type { Screen } from './screens';

/** The table of all screens, which the first one doesn't wait for. */
export const loadScreens = () => import('./screens');

/** A screen for the frames that are drawn before the table is there. */
export const lateScreen = (key: RouteKey): Screen =>
  later(async () => ({ default: (await loadScreens()).screenOf(key) }));
