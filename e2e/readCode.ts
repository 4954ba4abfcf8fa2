import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

const wasmBinary = readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm'));
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasmBinary).buffer } });

/** What a till reads off the screen. */
export async function readCode(page: Page): Promise<string | undefined> {
  const [found] = await readBarcodes(new Uint8Array(await page.screenshot()));
  return found?.text;
}
