/** A file in Base64, read and written in parts: whole, it would fill a phone's memory several times. */
const bytesIn = (base64: string, from: number, to: number) => {
  const binary = atob(base64.slice(from * 4, to * 4));
  return Uint8Array.from({ length: binary.length }, (_, at) => binary.charCodeAt(at));
};
/** Three bytes are four letters. */
const groupsAtOnce = 8_192;

function write(bytes: Uint8Array): string {
  const parts: string[] = [];
  for (let at = 0; at < bytes.length; at += groupsAtOnce * 3)
    parts.push(btoa(String.fromCharCode(...bytes.subarray(at, at + groupsAtOnce * 3))));
  return parts.join('');
}

type Box = { type: string; start: number; content: number; end: number };

const numberAt = (bytes: Uint8Array, at: number) =>
  bytes.subarray(at, at + 4).reduce((sum, byte) => sum * 256 + byte, 0);
const textAt = (bytes: Uint8Array, from: number, to: number) =>
  String.fromCharCode(...bytes.subarray(from, to));

/** The box that begins at a place, if there is one. Its size may be written behind its name. */
function boxAt(bytes: Uint8Array, start: number, limit: number): Box | undefined {
  const short = numberAt(bytes, start);
  const size =
    short === 1 ? numberAt(bytes, start + 8) * 2 ** 32 + numberAt(bytes, start + 12) : short;
  const content = start + (short === 1 ? 16 : 8);
  const end = short === 0 ? limit : start + size;
  if (content > limit || end < content || end > limit) return undefined;
  return { type: textAt(bytes, start + 4, start + 8), start, content, end };
}

function boxesIn(bytes: Uint8Array, from: number, to: number): Box[] {
  const boxes: Box[] = [];
  for (let box = boxAt(bytes, from, to); box; box = boxAt(bytes, box.end, to)) {
    boxes.push(box);
    if (box.end === to) break;
  }
  return boxes;
}

/** The numbers of the keys that tell a place. A film's other notes refer to them. */
function placeKeys(bytes: Uint8Array, { content, end }: Box): number[] {
  return boxesIn(bytes, content + 8, end).flatMap((key, index) =>
    textAt(bytes, key.content, key.end).includes('.location.') ? index + 1 : [],
  );
}

const notes = ['moov', 'trak', 'udta', 'meta'];

/** Players pass over what is "free". */
function free(bytes: Uint8Array, { start, content, end }: Box) {
  bytes.set(
    [...'free'].map((letter) => letter.charCodeAt(0)),
    start + 4,
  );
  bytes.fill(0, content, end);
}

/** Blanks whatever tells a place within the notes of a film. Every box stays where it was, and as long. */
function blankPlaces(bytes: Uint8Array, from: number, to: number) {
  const boxes = boxesIn(bytes, from, to);
  const keys = boxes.flatMap((box) => (box.type === 'keys' ? placeKeys(bytes, box) : []));
  for (const box of boxes) {
    const { type, content, end } = box;
    if (type === '©xyz' || type === 'loci') free(bytes, box);
    if (type === 'ilst')
      for (const item of boxesIn(bytes, content, end))
        if (item.type === '©xyz' || keys.includes(numberAt(bytes, item.start + 4)))
          // Behind the header of its value, which is a box of its own.
          bytes.fill(' '.charCodeAt(0), item.content + 16, item.end);
    // In some files a version stands before what is in "meta".
    const isPlain = type !== 'meta' || textAt(bytes, content + 4, content + 8) === 'hdlr';
    if (notes.includes(type)) blankPlaces(bytes, isPlain ? content : content + 4, end);
  }
}

/** The film without the place where it was taken: that goes to nobody. Takes and gives Base64. */
export function hidePlace(film: string): string {
  const size = (film.length / 4) * 3 - (/=*$/.exec(film)?.[0].length ?? 0);
  let result = film;
  for (let start = 0; start + 8 <= size;) {
    const first = Math.floor(start / 3);
    const skipped = start - first * 3;
    const box = boxAt(bytesIn(result, first, first + 7), skipped, Infinity);
    const end = Math.min(size, start + (box ? box.end - skipped : Infinity));
    if (!box || end <= start) break;
    if (notes.includes(box.type)) {
      const last = Math.ceil(end / 3);
      const bytes = bytesIn(result, first, last);
      blankPlaces(bytes, skipped, end - first * 3);
      result = result.slice(0, first * 4) + write(bytes) + result.slice(last * 4);
    }
    start = end;
  }
  return result;
}
