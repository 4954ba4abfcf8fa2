import type { CrashService } from './types';

/** None takes reports of a page. */
export const service: CrashService | undefined = undefined;
