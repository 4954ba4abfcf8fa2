import { fetchWalletItemHeights } from './heights';

it.each([
  [956, 3, 106, 100],
  [932, 3, 114, 108],
  [926, 3, 110, 103],
  [900, 3, 113, 106],
  [899, 3, 144, 109],
  [844, 3, 131, 106],
  [812, 3, 138, 108],
  [891, 2.75, 150, 110],
  [915, 2.625, 112, 102],
  [896, 2, 123, 100],
  [667, 2, 130, 100],
  [683, 1.5, 128, 89],
  // A browser's windows.
  [956, 1.5, 106, 100],
  [926, 1, 106, 100],
  [640, 0.5, 106, 100],
])('a window %d high at the pixel ratio %d', (height, ratio, background, item) => {
  expect(fetchWalletItemHeights(height, ratio)).toEqual([background, item]);
});
