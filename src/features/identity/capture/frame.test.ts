import { cutOf } from './frame';

const frame = { width: 396, height: 250 };
const area = { width: 428, height: 736 };
const address = 'file:///photo.jpg';

it.each([
  ['as high as the view', { width: 3000, height: 5159 }, { width: 2887, height: 1822 }],
  ['wider than the view', { width: 3000, height: 4000 }, { width: 2238, height: 1413 }],
  [
    'turned by a phone held sideways',
    { width: 4000, height: 3000, isTurned: true },
    { width: 1413, height: 2238 },
  ],
  ['of a computer’s camera', { width: 1920, height: 1080 }, { width: 604, height: 382 }],
])('cuts the frame out of the middle of a photo %s', (_, size, cut) => {
  const found = cutOf({ address, ...size }, area, frame);
  expect(found).toMatchObject(cut);
  expect(Math.abs(found.x * 2 + found.width - size.width)).toBeLessThanOrEqual(1);
  expect(Math.abs(found.y * 2 + found.height - size.height)).toBeLessThanOrEqual(1);
});

it('never reads past the edge of a photo', () => {
  const photo = { address, width: 428, height: 736 };
  expect(cutOf(photo, area, { width: 428, height: 270 })).toMatchObject({ x: 0, width: 428 });
});
