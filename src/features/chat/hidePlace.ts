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

/** What a player needs of a film, by what it lies in. All else are notes: "udta", "meta", and makers' own. */
const played: Record<string, readonly string[]> = {
  film: ['ftyp', 'styp', 'moov', 'sidx', 'moof', 'mdat', 'mfra'],
  moov: ['mvhd', 'iods', 'mvex', 'trak'],
  trak: ['tkhd', 'tapt', 'edts', 'tref', 'mdia'],
  mdia: ['mdhd', 'hdlr', 'elng', 'minf'],
};

type Box = { type: string; start: number; content: number; end: number };

const numberAt = (bytes: Uint8Array, at: number) =>
  bytes.subarray(at, at + 4).reduce((sum, byte) => sum * 256 + byte, 0);

/** The boxes between two places, of which `read` gives the beginnings. One without a true size takes the rest. */
function boxesIn(from: number, to: number, read: (start: number) => Uint8Array): Box[] {
  const boxes: Box[] = [];
  for (let start = from; start + 8 <= to;) {
    const head = read(start);
    const short = numberAt(head, 0);
    // A long size is written behind the name.
    const size = short === 1 ? numberAt(head, 8) * 2 ** 32 + numberAt(head, 12) : short;
    const content = start + (short === 1 ? 16 : 8);
    const end = start + size < content ? to : Math.min(start + size, to);
    boxes.push({ type: String.fromCharCode(...head.subarray(4, 8)), start, content, end });
    start = end;
  }
  return boxes;
}

/** Blanks the notes, and has players pass over them. Every box stays where it was, and as long. */
function blankNotes(bytes: Uint8Array, within: string, from: number, to: number) {
  for (const { type, start, content, end } of boxesIn(from, to, (at) => bytes.subarray(at)))
    if (!played[within]?.includes(type)) {
      bytes.set(new TextEncoder().encode('free'), start + 4);
      bytes.fill(0, content, end);
    } else if (type in played) blankNotes(bytes, type, content, end);
}

/**
 * The film without its notes, which tell where it was taken: that goes to nobody. Takes and gives Base64, and
 * leaves any other file as it is.
 */
export function hidePlace(file: string): string {
  const size = (file.length / 4) * 3 - (/=*$/.exec(file)?.[0].length ?? 0);
  const boxes = boxesIn(0, size, (start) => {
    const first = Math.floor(start / 3);
    return bytesIn(file, first, first + 6).subarray(start - first * 3);
  });
  if (!boxes.some(({ type }) => type === 'moov')) return file;

  let film = file;
  const isPlayed = ({ type }: Box) => !!played.film?.includes(type);
  const last = boxes.findLastIndex(isPlayed);
  for (const box of boxes.slice(0, last + 1)) {
    if (isPlayed(box) && box.type !== 'moov') continue;
    const [first, next] = [Math.floor(box.start / 3), Math.ceil(box.end / 3)];
    const bytes = bytesIn(film, first, next);
    blankNotes(bytes, 'film', box.start - first * 3, box.end - first * 3);
    film = film.slice(0, first * 4) + write(bytes) + film.slice(next * 4);
  }
  // Some phones write notes behind the last box, too.
  const end = boxes[last]!.end;
  const whole = Math.floor(end / 3);
  const rest = bytesIn(film, whole, whole + 1).subarray(0, end - whole * 3);
  return film.slice(0, whole * 4) + write(rest);
}
