import { prepareZXingModule, readBarcodes, type ReadInputBarcodeFormat } from 'zxing-wasm/reader';
import program from 'zxing-wasm/reader/zxing_reader.wasm';
import type { CodeKind, ScannedCode } from './types';

const formats: Record<CodeKind, ReadInputBarcodeFormat> = { qr: 'QRCode' };

async function start() {
  const answer = await fetch(program);
  if (!answer.ok) throw new Error(`The decoder could not be fetched: ${answer.status}`);
  // Left to itself, the library would fetch its program from a server of others.
  const overrides = { wasmBinary: await answer.arrayBuffer() };
  await prepareZXingModule({ overrides, fireImmediately: true });
}

let started: Promise<void> | undefined;

/** One that failed to start is started anew the next time. */
export const startDecoder = () =>
  (started ??= start().catch((error) => {
    started = undefined;
    throw error;
  }));

export async function readCodes(picture: ImageData, kinds: CodeKind[]): Promise<ScannedCode[]> {
  const found = await readBarcodes(picture, { formats: kinds.map((kind) => formats[kind]) });
  return found.flatMap(({ symbology, text }) => {
    const type = kinds.find((kind) => formats[kind] === symbology);
    return type && text ? [{ type, value: text }] : [];
  });
}
