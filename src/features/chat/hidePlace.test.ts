import { hidePlace } from './hidePlace';

const number = (value: number) => {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
};
type Part = Buffer | string;
const join = (parts: Part[]) =>
  Buffer.concat(parts.map((part) => (typeof part === 'string' ? Buffer.from(part) : part)));
const box = (type: Part, ...parts: Part[]) => {
  const name = typeof type === 'string' ? Buffer.from(type, 'latin1') : type;
  const content = join(parts);
  return Buffer.concat([number(8 + content.length), name, content]);
};

const place = '+25.0443-077.3504+010.000/';
const xyz = box('©xyz', number(26 << 16), place);
const keys = [
  box('hdlr', 'mdta'),
  box('keys', number(0), number(1), box('mdta', 'com.apple.quicktime.location.ISO6709')),
  box('ilst', box(number(1), box('data', number(1), number(0), place))),
];
const head = box('mvhd', 'length');
const track = (...notes: Buffer[]) => box('trak', box('tkhd', 'size'), ...notes, box('mdia'));
const pictures = box('mdat', 'pictures and sound');
const movie = (...notes: Buffer[]) => box('moov', head, track(), ...notes);
/** As long films are written: with a size that takes eight bytes. */
const long = Buffer.concat([
  number(1),
  Buffer.from('mdat'),
  number(0),
  number(34),
  pictures.subarray(8),
]);

it.each<[string, Buffer[], Part[]?]>([
  ['an Android phone', [pictures, movie(box('udta', xyz))]],
  ['an older phone', [box('moov', head, track(box('udta', box('loci', place)))), pictures]],
  ['an iPhone', [pictures, movie(box('meta', ...keys))]],
  ['an iPhone, compressed', [movie(box('meta', number(0), ...keys)), pictures]],
  ['a camera with notes of its own', [box('uuid', place), long, movie(box('gps ', place))]],
  [
    'a camera whose notes lie about their size',
    [pictures, movie(number(999), Buffer.from(`udta${place}`))],
  ],
  [
    'a phone that goes on behind the end',
    [pictures, movie()],
    [number(266), number(14), place, 'SEFT'],
  ],
  [
    'a phone with notes at the end',
    [pictures, movie()],
    [box('sefd', place), box('meta', ...keys)],
  ],
])('leaves no place in a film of %s, and all that is played as it was', (_, boxes, behind = []) => {
  // Wherever the notes begin among the letters of the Base64.
  for (const brand of ['', 'i', 'is', 'iso']) {
    const film = join([box('ftyp', brand), ...boxes]);
    const file = join([film, ...behind]);
    const sent = Buffer.from(hidePlace(file.toString('base64')), 'base64');
    expect(sent.toString('latin1')).not.toMatch(/25\.0443|077/);
    expect(sent).toHaveLength(film.length);
    for (const kept of ['pictures and sound', 'length', 'size', 'mdia'])
      expect(sent.indexOf(kept)).toBe(film.indexOf(kept));
  }
});

it.each([
  '',
  'no film at all',
  `${number(99)}moof`,
  '\x1aE\xdf\xa3 webm',
  `${box('ftyp')}${box('meta', 'x')}`,
])('leaves "%s" as it is', (text) => {
  const content = Buffer.from(text, 'latin1').toString('base64');
  expect(hidePlace(content)).toBe(content);
});
