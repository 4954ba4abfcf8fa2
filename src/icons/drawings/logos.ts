import { __isCaldoraTenant, __isPlimTenant, __isQwvTenant } from '@/core';
import { layers, lines, placed, shape, type Art } from '../art';

type Logo = {
  /** On a grid of 64. */
  mark: Art;
  /** Where its ink begins. */
  inkLeft: number;
  markLeft: number;
  /** In strokes, beside the mark. */
  name: string;
  namePlace: [x: number, y: number, scale?: number];
};

const ondalo: Logo = {
  mark: shape(
    'M32 2C18 2 6.5 11.5 3 24.5c10-5.5 19-4.5 29 1.5 9.5 6 19 7 29 1.5C59 13 46.5 2 32 2z' +
      'M2 32.5c0 2 .1 4 .5 6 9.5-4.5 19-3.5 29.5 2.8 9 5.3 18 6.5 27.5 2.2a30 30 0 0 0 2.4-8.5c-10.5 4.5-20.5 3-29.9-2.6-10-6-20-6.4-30 .1z' +
      'M4.5 45.5A30 30 0 0 0 55.5 51c-9 2-17.5.3-25.5-4.4-9-5.3-17.5-6-25.5-1.1z',
  ),
  inkLeft: 2,
  markLeft: 7.5,
  name: 'M3.3 0a12.4 12.4 0 1 0 24.8 0a12.4 12.4 0 1 0-24.8 0M39.9-12.4V12.4M39.9-1.8a10.6 10.6 0 0 1 21.2 0V12.4M72.9 0a12.4 12.4 0 1 0 24.8 0a12.4 12.4 0 1 0-24.8 0M97.7-25.9V12.4M109.5 0a12.4 12.4 0 1 0 24.8 0a12.4 12.4 0 1 0-24.8 0M134.3-12.4V12.4M146.1-25.9V12.4M157.9 0a12.4 12.4 0 1 0 24.8 0a12.4 12.4 0 1 0-24.8 0',
  namePlace: [72.5, 38],
};
const plim: Logo = {
  mark: shape(
    'M4 31C4 15.5 16.5 3 32 3s28 12.5 28 28-12.5 28-28 28H12a8 8 0 0 1-8-8zM32 20a11 11 0 1 0 0 22 11 11 0 0 0 0-22z',
    { rule: 'evenodd' },
  ),
  inkLeft: 4,
  markLeft: 49.5,
  name: 'M3.3 0a12.4 12.4 0 1 0 24.8 0a12.4 12.4 0 1 0-24.8 0M3.3-12.4V25.9M39.9-25.9V12.4M51.7-12.4V12.4M51.7-24.9v.1M63.5-12.4V12.4M63.5-3.6a8.8 8.8 0 0 1 17.6 0V12.4M81.1-3.6a8.8 8.8 0 0 1 17.6 0V12.4',
  namePlace: [114.5, 38],
};
const qwv: Logo = {
  mark: lines(9, 'M50.5 17.5A25 25 0 1 0 56.5 28M22 30l10 12L56 12'),
  inkLeft: 2.9,
  markLeft: 31.25,
  name: 'M3.3-6.75a19.15 19.15 0 1 0 38.3 0a19.15 19.15 0 1 0-38.3 0M27.24-1L41.6 13M53.4-25.9l10.5 38.3 10.5-30.64 10.5 30.64 10.5-38.3M107.2-25.9l14 38.3 14-38.3',
  namePlace: [96.25, 42.75],
};
const caldora: Logo = {
  mark: layers(
    shape('M10 45a22 22 0 0 1 44 0z'),
    lines(6, 'M5 56h54M32 7v6M8 17l4.5 4.5M56 17l-4.5 4.5'),
  ),
  inkLeft: 2,
  markLeft: 5,
  name: 'M24.47-8.77a12.4 12.4 0 1 0 0 17.54M36.27 0a12.4 12.4 0 1 0 24.8 0a12.4 12.4 0 1 0-24.8 0M61.07-12.4V12.4M72.87-25.9V12.4M84.67 0a12.4 12.4 0 1 0 24.8 0a12.4 12.4 0 1 0-24.8 0M109.47-25.9V12.4M121.27 0a12.4 12.4 0 1 0 24.8 0a12.4 12.4 0 1 0-24.8 0M157.87-12.4V12.4M157.87-1.8a10.6 10.6 0 0 1 10.6-10.6M179.27 0a12.4 12.4 0 1 0 24.8 0a12.4 12.4 0 1 0-24.8 0M204.07-12.4V12.4',
  namePlace: [70, 38, 0.92],
};

const { mark, inkLeft, markLeft, name, namePlace } = __isPlimTenant
  ? plim
  : __isQwvTenant
    ? qwv
    : __isCaldoraTenant
      ? caldora
      : ondalo;

/** The tenant's mark alone, on a grid of 64. */
export const tenantMark = mark;

const markScale = 0.81;
const markAndName = layers(
  placed(mark, markLeft, 10, markScale),
  placed(lines(6.6, name), ...namePlace),
);

const left = markLeft + inkLeft * markScale;
/**
 * The tenant's mark and name, from the very edge on. One tenant's has half as much room again, and leaves it
 * free.
 */
export const logo = __isCaldoraTenant
  ? placed(markAndName, -0.65 * left, 12.6, 0.65)
  : placed(markAndName, -left, 0);

/** Also reads on the brand's own colour, where some sign-in screens show it: the plate is white there. */
export const logoOnPlate = layers(
  shape(
    'M14 0h238a14 14 0 0 1 14 14v44a14 14 0 0 1-14 14H14A14 14 0 0 1 0 58V14A14 14 0 0 1 14 0z',
    {
      color: 'white',
    },
  ),
  markAndName,
);
