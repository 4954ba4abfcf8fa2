import { glyph, layers, lines, placed, shape, type Art } from '../art';
import { tenantMark } from './logos';

// Bank cards as they lie on the 40 grid: 38 wide, 26 high.
const outline =
  'M4.5 7h31A3.5 3.5 0 0 1 39 10.5v19a3.5 3.5 0 0 1-3.5 3.5h-31A3.5 3.5 0 0 1 1 29.5v-19A3.5 3.5 0 0 1 4.5 7z';
const plain = layers(
  shape(outline, { color: 'white' }),
  lines(1, outline, { color: '#000000', opacity: 0.12 }),
);

const scheme = (mark: Art) => layers(plain, mark);

export const visa = scheme(placed(glyph('brand:visa', { color: '#1A1F71' }), 6.8, 6.8, 1.1));
export const masterCard = scheme(
  layers(
    shape('M15.5 12.5a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15z', { color: '#EB001B' }),
    shape('M24.5 12.5a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15z', { color: '#F79E1B' }),
    shape('M20 14a7.5 7.5 0 0 1 0 12 7.5 7.5 0 0 1 0-12z', { color: '#FF5F00' }),
  ),
);
export const americanExpress = layers(
  shape(outline, { color: '#016FD0' }),
  placed(glyph('brand:americanexpress', { color: 'white' }), 9, 9, 0.917),
);
export const discover = scheme(placed(glyph('brand:discover', { color: '#E55C20' }), 5, 5, 1.25));
export const jcb = scheme(placed(glyph('brand:jcb', { color: '#0B4EA2' }), 9.2, 9.2, 0.9));
export const dinersClub = scheme(
  placed(glyph('brand:dinersclub', { color: '#004C97' }), 9.8, 9.8, 0.85),
);

/** A card of the house: coloured, with a wave. */
const coloured = (mark: Art) =>
  layers(
    shape(outline),
    shape('M39 17c-9 0-11 7-20 7S8 20 1 23v6.5A3.5 3.5 0 0 0 4.5 33h31a3.5 3.5 0 0 0 3.5-3.5z', {
      color: 'white',
      opacity: 0.14,
    }),
    mark,
  );

export const house = coloured(placed(() => tenantMark('white'), 10.8, 10.8, 0.29));
const sandDollarMark = layers(
  shape('M20 11a9 9 0 1 0 0 18 9 9 0 0 0 0-18z', { color: 'white' }),
  lines(
    2.2,
    'M20 17.3v-2.6M22.6 19.2l2.4-.8M21.6 22.2l1.5 2.1M18.4 22.2l-1.5 2.1M17.4 19.2l-2.4-.8',
  ),
);
export const sandDollar = coloured(sandDollarMark);
/** For the card itself, whose ground it shares. */
export const sandDollarAlone = placed(sandDollarMark, -20, -20, 2);
export const bank = coloured(placed(glyph('account_balance', { color: 'white' }), 11, 11, 0.75));
export const anyScheme = coloured(placed(glyph('credit_card', { color: 'white' }), 11, 11, 0.75));
