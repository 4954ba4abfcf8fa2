import type { Orientation } from './types';

/** A page goes with its window. */
export const orientation: Orientation = { turnFreely: () => () => undefined };
