/** What a memo can't hold is gone as it is typed. */
export const cleanMemo = (typed: string): string => typed.replace(/[^\w., ]/g, '');
