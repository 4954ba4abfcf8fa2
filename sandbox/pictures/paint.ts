import { crc32, deflateSync } from 'node:zlib';

export type Oval = [x: number, y: number, width: number, height: number, color: string];

const side = 192;
/** Each pixel is the mean of so many by so many. */
const finer = 2;
const across = side * finer;

/** The colour of every point, row by row. */
function pointsOf(ovals: Oval[]): Uint32Array {
  const points = new Uint32Array(across * across);
  const unit = across / 100;
  for (const [left, middle, width, height, color] of ovals)
    for (let row = 0; row < across; row += 1) {
      const away = ((row + 0.5) / unit - middle) / height;
      if (Math.abs(away) >= 1) continue;
      const reach = width * Math.sqrt(1 - away ** 2);
      const [from, to] = [left - reach, left + reach].map((x) =>
        Math.min(Math.max(Math.round(x * unit), 0), across),
      );
      points.fill(parseInt(color.slice(1), 16), row * across + from!, row * across + to!);
    }
  return points;
}

/** Red, green and blue of every pixel. */
function pixelsOf(ovals: Oval[]): Buffer {
  const sums = new Uint16Array(side * side * 3);
  pointsOf(ovals).forEach((color, point) => {
    const [column, row] = [point % across, Math.floor(point / across)];
    const pixel = (Math.floor(row / finer) * side + Math.floor(column / finer)) * 3;
    sums[pixel]! += color >> 16;
    sums[pixel + 1]! += (color >> 8) & 255;
    sums[pixel + 2]! += color & 255;
  });
  return Buffer.from(sums.map((sum) => sum / finer ** 2));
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
