import type { Program } from './types';

/** On a phone it comes whole. */
export const program: Program = { isReplaced: async () => false };
