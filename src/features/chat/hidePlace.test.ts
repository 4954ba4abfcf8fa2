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
const value = (text: string) => box('data', number(1), number(0), text);
const notes = (...before: Part[]) =>
  box(
    'meta',
    ...before,
    box('hdlr', 'mdta'),
    box(
      'keys',
      number(0),
      number(2),
      box('mdta', 'com.apple.quicktime.make'),
      box('mdta', 'com.apple.quicktime.location.ISO6709'),
    ),
    box('ilst', box(number(1), value('Harbour')), box(number(2), value(place))),
  );
const pictures = box('mdat', 'pictures and sound');

it.each<[string, Buffer[]]>([
  ['an Android phone', [pictures, box('moov', box('udta', box('©xyz', number(26 << 16), place)))]],
  ['an older phone', [box('moov', box('trak', box('udta', box('loci', number(0), place))))]],
  ['an iPhone', [pictures, box('moov', box('mvhd', 'length'), notes())]],
  ['an iPhone whose film was compressed', [box('moov', notes(number(0))), pictures]],
  ['a camera that notes it twice, at the end', [box('udta', box('©xyz', place)), notes()]],
])('leaves no place in a film of %s, and all else as it was', (_, boxes) => {
  // Wherever the notes begin among the letters of the Base64.
  for (const brand of ['', 'i', 'is', 'iso']) {
    const film = join([box('ftyp', brand), ...boxes]);
    const sent = Buffer.from(hidePlace(film.toString('base64')), 'base64');
    expect(sent.toString('latin1')).not.toMatch(/25\.0443|077/);
    expect(sent).toHaveLength(film.length);
    for (const kept of ['pictures and sound', 'length', 'Harbour', 'com.apple.quicktime.make'])
      expect(sent.indexOf(kept)).toBe(film.indexOf(kept));
  }
});

it.each(['', 'no film at all', `${number(99)}moov`])('leaves "%s" as it is', (text) => {
  const content = Buffer.from(text).toString('base64');
  expect(hidePlace(content)).toBe(content);
});
