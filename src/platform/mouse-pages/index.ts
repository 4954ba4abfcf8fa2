/** A phone's fingers turn the pages of a scroll area by themselves. */
export const mousePages = {};
