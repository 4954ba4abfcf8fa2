import { logger, memberCaseFunction } from '@/core';
import { appStartupCasesFunction } from './startup/startupSteps';
import * as features from './tables/tasks';

/** What each feature does on an action. */
const roots: (() => void)[] = [
  memberCaseFunction,
  appStartupCasesFunction,
  ...Object.values<() => void>(features),
];

/** Starts them all, in this order. One that fails never stops the others. */
export function rootCaseFunction() {
  for (const root of roots)
    try {
      root();
    } catch (error) {
      logger.error(`${root.name} did not start:`, (error as Error).message);
    }
}
