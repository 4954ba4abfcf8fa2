const circle = 'M0 5a5 5 0 1 0 10 0 5 5 0 1 0-10 0';

/** Capitals in single strokes, 10 high: a picture has no typeface to count on. Each has its width first. */
const letters: Partial<Record<string, [number, string]>> = {
  A: [8, 'M0 10 4 0l4 10M1.5 6.5h5'],
  B: [6.6, 'M0 0v10h3.9a2.7 2.7 0 0 0 0-5.5H0M0 0h3.4a2.25 2.25 0 0 1 0 4.5'],
  C: [8.8, 'M8.8 1.8a5 5 0 1 0 0 6.4'],
  D: [8, 'M0 0v10h3a5 5 0 0 0 0-10z'],
  E: [5.8, 'M5.8 0H0v10h5.8M0 5h5'],
  F: [5.8, 'M5.8 0H0v10M0 5h5'],
  G: [10, 'M8.8 1.8A5 5 0 1 0 10 5H6'],
  H: [7.5, 'M0 0v10M7.5 0v10M0 5h7.5'],
  I: [0, 'M0 0v10'],
  J: [5, 'M5 0v7a2.9 2.9 0 0 1-5 2'],
  K: [7, 'M0 0v10M6.5 0 0 6M2.5 4 7 10'],
  L: [5.5, 'M0 0v10h5.5'],
  M: [9, 'M0 10V0l4.5 6.5L9 0v10'],
  N: [7.5, 'M0 10V0l7.5 10V0'],
  O: [10, circle],
  P: [6.7, 'M0 10V0h3.8a2.9 2.9 0 0 1 0 5.8H0'],
  Q: [10, `${circle}M6.5 6.5 10 10`],
  R: [7, 'M0 10V0h3.8a2.9 2.9 0 0 1 0 5.8H0M3.4 5.8 7 10'],
  S: [
    6.2,
    'M5.9 1.8C5.4.7 4.4 0 3.1 0 1.4 0 .3 1 .3 2.4c0 3.5 5.9 1.6 5.9 5.1C6.2 9 5 10 3.2 10 1.6 10 .5 9.2 0 7.9',
  ],
  T: [7.4, 'M0 0h7.4M3.7 0v10'],
  U: [7.4, 'M0 0v6.3a3.7 3.7 0 0 0 7.4 0V0'],
  V: [8, 'M0 0l4 10L8 0'],
  W: [12, 'M0 0l3 10 3-8 3 8 3-10'],
  X: [7.5, 'M0 0l7.5 10M7.5 0 0 10'],
  Y: [8, 'M0 0l4 5v5M8 0 4 5'],
  Z: [7, 'M0 0h7L0 10h7'],
  0: [6.6, 'M0 3.3a3.3 3.3 0 0 1 6.6 0v3.4a3.3 3.3 0 0 1-6.6 0z'],
  1: [2.6, 'M0 1.8 2.6 0v10'],
  2: [6.4, 'M.1 2.8C.3 1.2 1.5 0 3.2 0c1.8 0 3 1.2 3 2.8C6.2 5.5 0 7.5 0 10h6.4'],
  3: [6, 'M.3 0H6L3.2 4a3 3 0 1 1-3.2 4.4'],
  4: [7, 'M5 10V0L0 7h7'],
  5: [6.4, 'M6 0H1L.5 4.6a3.2 3.2 0 1 1-.5 4'],
  6: [6.6, 'M5 0 .8 5M0 6.7a3.3 3.3 0 1 0 6.6 0 3.3 3.3 0 1 0-6.6 0'],
  7: [6.4, 'M0 0h6.4L2 10'],
  8: [6, 'M.6 2.3a2.4 2.3 0 1 0 4.8 0 2.4 2.3 0 1 0-4.8 0M0 7.3a3 2.7 0 1 0 6 0 3 2.7 0 1 0-6 0'],
  9: [6.6, 'M1.6 10l4.2-5M0 3.3a3.3 3.3 0 1 0 6.6 0 3.3 3.3 0 1 0-6.6 0'],
  '%': [9, 'M7.5 0l-6 10M0 2.2a2 2 0 1 0 4 0 2 2 0 1 0-4 0M5 7.8a2 2 0 1 0 4 0 2 2 0 1 0-4 0'],
  $: [
    6.2,
    'M5.9 1.8C5.4.7 4.4 0 3.1 0 1.4 0 .3 1 .3 2.4c0 3.5 5.9 1.6 5.9 5.1C6.2 9 5 10 3.2 10 1.6 10 .5 9.2 0 7.9M3.1-1.8v13.6',
  ],
  '+': [6, 'M0 5h6M3 2v6'],
  '&': [
    8,
    'M8 10 1.8 3.2a1.9 1.9 0 1 1 3.2-.2C4.2 4.6.2 5 .2 7.6 .2 9 1.3 10 3 10c2.4 0 4-2 4.3-4.5',
  ],
  "'": [0, 'M0 0v2'],
  '-': [4, 'M0 5h4'],
  '.': [0, 'M0 10v0'],
  ' ': [3.5, ''],
};
const space = 3.5;
const gap = 2.6;

type Place = { x: number; y: number; height: number; color: string; room: number; weight?: number };

/** Words around a point, smaller where the room is short. */
export function words(text: string, { x, y, height, color, room, weight = 1.7 }: Place): string {
  let width = -gap;
  const strokes = [...text.toUpperCase()].map((letter) => {
    const [own, path] = letters[letter] ?? [space, ''];
    const left = width + gap;
    width = left + own;
    return path && `<path d="${path}" transform="translate(${left.toFixed(1)})"/>`;
  });
  const scale = Math.min(height / 10, room / width);
  const [left, top] = [x - (width * scale) / 2, y - 5 * scale];
  return `<g stroke="${color}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round"
 transform="translate(${left.toFixed(1)} ${top.toFixed(1)}) scale(${scale.toFixed(3)})">${strokes.join('')}</g>`;
}
