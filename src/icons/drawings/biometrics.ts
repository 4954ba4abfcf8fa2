import { layers, lines } from '../art';

export const fingerprint = lines(
  1.5,
  'M3 14v-2a9 9 0 0 1 18 0v3M5.75 19c.75-2 .75-4.5.75-7a5.5 5.5 0 0 1 11 0c0 3-.25 5.25-.75 7.5' +
    'M9.25 21.25c.75-2.5 1-5.75 1-9.25a1.75 1.75 0 0 1 3.5 0c0 3.75-.25 6.75-1 9.5',
);

/** A face in a scan frame whose lower right corner is a fingerprint. Its lines still show at a size of 28. */
export const biometrics = layers(
  lines(
    4,
    'M4 17v-6a7 7 0 0 1 7-7h6M38 4h6a7 7 0 0 1 7 7v6M17 51h-6a7 7 0 0 1-7-7v-6' +
      'M17.5 18.5v4M37.5 18.5v4M28 18.5V27h-2.5M17.5 34.5c1.8 1.7 3.6 2.8 5.5 3.3',
  ),
  lines(
    3.6,
    'M29 55v-5a16 16 0 0 1 32 0v4M36.5 60.5c.8-3.3 1-6.6 1-10.5a7.5 7.5 0 0 1 15 0c0 4.3-.3 8-1.2 11.5' +
      'M45 50.5c0 4-.3 8-1.2 11.5',
  ),
);
