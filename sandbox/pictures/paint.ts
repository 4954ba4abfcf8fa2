import { crc32, deflateSync } from 'node:zlib';

export type Oval = [x: number, y: number, width: number, height: number, color: string];

const isInside = ([left, top, width, height]: Oval, x: number, y: number) =>
  ((x - left) / width) ** 2 + ((y - top) / height) ** 2 < 1;

const side = 160;
/** Each pixel is the mean of so many by so many. */
const finer = 2;

/** Red, green and blue of every pixel, row by row. */
function pixelsOf(ovals: Oval[]): Buffer {
  const colors = ovals.map(([, , , , color]) => Buffer.from(color.slice(1), 'hex'));
  const pixels = Buffer.alloc(side * side * 3);
  const sums = new Uint16Array(side * side * 3);
  const across = side * finer;
  for (let point = 0; point < across * across; point += 1) {
    const [column, row] = [point % across, Math.floor(point / across)];
    const [x, y] = [((column + 0.5) * 100) / across, ((row + 0.5) * 100) / across];
    let top = ovals.length - 1;
    while (top > 0 && !isInside(ovals[top]!, x, y)) top -= 1;
    const pixel = (Math.floor(row / finer) * side + Math.floor(column / finer)) * 3;
    for (let part = 0; part < 3; part += 1) sums[pixel + part]! += colors[top]![part]!;
  }
  sums.forEach((sum, index) => (pixels[index] = sum / finer ** 2));
  return pixels;
}

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

/** Ovals one over the other, on a side of 100, as PNG bytes. The first is the ground. */
export function paint(ovals: Oval[]): Buffer {
  const pixels = pixelsOf(ovals);
  const rows = Array.from({ length: side }, (_, row) => [
    Buffer.alloc(1),
    pixels.subarray(row * side * 3, (row + 1) * side * 3),
  ]);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(side);
  header.writeUInt32BE(side, 4);
  header.set([8, 2], 8);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
