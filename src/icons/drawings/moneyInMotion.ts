import { glyph, layers, lines, placed, shape } from '../art';

const wallet =
  'M17 7V5.75a1.5 1.5 0 0 0-1.5-1.5H5.25a2 2 0 0 0-2 2V17.75a2 2 0 0 0 2 2h13.5a2 2 0 0 0 2-2V9a2 2 0 0 0-2-2H5.5' +
  'M20.5 11h-2.75a2.25 2.25 0 0 0 0 4.5h2.75';
export const loadWallet = lines(1.5, `${wallet}M9.5 16.75v-6M7 13l2.5-2.5L12 13`);
export const withdrawWallet = lines(1.5, `${wallet}M9.5 10.25v6M7 14l2.5 2.5L12 14`);
const card = 'M12.5 19H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v5';
export const receive = layers(
  lines(1.5, `${card}M18 20.25v-6M15.25 16.5 18 13.75l2.75 2.75`),
  shape('M3.75 8h16.5v3H3.75z'),
);
export const scanFrame = layers(
  glyph('crop_free', { opacity: 0.87 }),
  shape('M6.5 11.25h11a.75.75 0 0 1 0 1.5h-11a.75.75 0 0 1 0-1.5z', { opacity: 0.87 }),
);
const sparkle = 'M0-3.5C.4-.9.9-.4 3.5 0 .9.4.4.9 0 3.5-.4.9-.9.4-3.5 0-.9-.4-.4-.9 0-3.5z';
export const transfer = layers(
  placed(glyph('currency_exchange'), 2.6, 2, 0.88),
  placed(shape(sparkle), 3.4, 5),
);
export const redeemDisc = layers(
  shape('M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20z'),
  placed(glyph('redeem', { color: 'white' }), 4.8, 4.8, 0.6),
);
export const paidAtStore = shape(
  'M3.5 3.5h13A1.5 1.5 0 0 1 18 5v1H2V5a1.5 1.5 0 0 1 1.5-1.5zM2 8h16v7a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 2 15z' +
    'M4.5 12.5V14h2v-1.5zM8 12.5V14h3.5v-1.5z',
  { rule: 'evenodd' },
);

export const eye = lines(1.5, [
  'M15.5 12a3 3 0 1 1-6 0 3 3 0 0 1 6 0z',
  'M2.75 12s3.5-6.75 9.75-6.75S22.25 12 22.25 12 18.75 18.75 12.5 18.75 2.75 12 2.75 12z',
]);
export const eyeOff = lines(
  1.5,
  'M10 5.5a9.4 9.4 0 0 1 2-.25c6.25 0 9.75 6.75 9.75 6.75a16.5 16.5 0 0 1-2.3 3.1' +
    'M6.25 6.9A14.6 14.6 0 0 0 2.25 12S5.75 18.75 12 18.75a9 9 0 0 0 4.9-1.5' +
    'M9.9 9.9a3 3 0 0 0 4.2 4.2M3.5 3.5l17 17',
);
