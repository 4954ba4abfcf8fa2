import { readFileSync } from 'node:fs';
import { expect, type Page } from '@playwright/test';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

const wasmBinary = readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm'));
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasmBinary).buffer } });

/** What a till reads off the screen. */
export async function readCode(page: Page): Promise<string | undefined> {
  const [found] = await readBarcodes(new Uint8Array(await page.screenshot()));
  return found?.text;
}

/** The same as soon as there is one; another one than `before`, where that is given. */
export async function codeOnScreen(page: Page, before?: string): Promise<string> {
  let code: string | undefined;
  const read = async () => (code = await readCode(page)) && code !== before;
  await expect.poll(read).toBe(true);
  return code!;
}
