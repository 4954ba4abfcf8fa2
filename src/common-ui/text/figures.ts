import type { ReactNode } from 'react';

/** "BSD 1,250.00", "-12", "02:15", "Again in 00:59": amounts and clocks anywhere, other numbers at the start. */
const figure = /\d[.,:]\d|^\D{0,4}\d/;

/** Whether a text shows figures, whose digits then all are equally wide: they stand still as they change. */
export const hasFigures = (content: ReactNode): boolean =>
  typeof content === 'number' ||
  figure.test(
    Array.isArray(content) ? content.join('') : typeof content === 'string' ? content : '',
  );
