import { layers, lines, shape } from '../art';

export const plusDisc = layers(
  shape('M9.5 2a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15z'),
  lines(1.5, 'M9.5 6.25v6.5M6.25 9.5h6.5', { color: 'white' }),
);
/** Three people, each a head over shoulders, in a ring. */
export const peopleInRing = lines(
  1.5,
  'M14 4a2 2 0 1 1-4 0 2 2 0 0 1 4 0zM8.25 10a3.75 3.75 0 0 1 7.5 0z' +
    'M7 14.5a2 2 0 1 1-4 0 2 2 0 0 1 4 0zM1.25 20.5a3.75 3.75 0 0 1 7.5 0z' +
    'M21 14.5a2 2 0 1 1-4 0 2 2 0 0 1 4 0zM15.25 20.5a3.75 3.75 0 0 1 7.5 0z' +
    'M6.75 5.25a9 9 0 0 0-3 4.25M17.25 5.25a9 9 0 0 1 3 4.25M10.5 21.75a9 9 0 0 0 3 0',
);
export const bubbles = layers(
  lines(
    1.5,
    'M4.25 3.25h11.5a1.5 1.5 0 0 1 1.5 1.5v7.5a1.5 1.5 0 0 1-1.5 1.5H6l-3.25 3V4.75a1.5 1.5 0 0 1 1.5-1.5z' +
      'M20 7.5a1.25 1.25 0 0 1 1.25 1.25v12l-3.25-3H8.5a1.25 1.25 0 0 1-1.25-1',
  ),
  lines(1.75, 'M6.75 8.5h.01M10 8.5h.01M13.25 8.5h.01'),
);

export const handset = lines(
  1.4,
  'M8.25 4.25H5.25a1.5 1.5 0 0 0-1.5 1.6A15.5 15.5 0 0 0 18.15 20.25a1.5 1.5 0 0 0 1.6-1.5v-3l-4-1.75-2.25 2.25a12 12 0 0 1-5.75-5.75L10 8.25z',
);
