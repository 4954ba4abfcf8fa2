/** As the server counts them. */
export const Gender = { male: 0, female: 1, notTold: -1 } as const;
