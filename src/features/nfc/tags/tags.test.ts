import { logger } from '@/core';
import { ndef } from '@/platform/ndef';
import { nfc, TagFailure } from '@/platform/nfc';
import { forgetSimulation, simulate, simulated } from '@/platform/simulation';
import { setUpStore } from '../../../../tests/store';
import { blankTag } from '../../../platform/nfc/playedTag';
import { prompt } from '../prompt';
import { customTransceiverNfcA } from './commands';
import type { TagRecord } from './records';
import { eraseNfcA, formatNdefAndroid, readNdefOnce, readTag, writeNdef } from './tags';

beforeEach(() => {
  jest.useFakeTimers();
  setUpStore();
  prompt.set(undefined);
  simulate({ nfc: 'on', os: 'ios', tag: blankTag() });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  forgetSimulation();
});

const payload = async () =>
  new Uint8Array((await readTag())?.ndefMessage?.[0]?.payload ?? []) as Uint8Array<ArrayBuffer>;
const card = 'BEGIN:VCARD\nVERSION:2.1\nN:;Ann Rolle\nORG: \nTEL;HOME:555\nEMAIL:\nEND:VCARD';
const wifi = { ssid: 'Harbour', networkKey: 'coffee' };

it.each<[TagRecord, (bytes: Uint8Array) => unknown, unknown]>([
  [{ type: 'TEXT', value: 'Hello' }, ndef.text.decodePayload, 'Hello'],
  [{ type: 'URI', value: 'https://shop.example' }, ndef.uri.decodePayload, 'https://shop.example'],
  [
    { type: 'WIFI_SIMPLE', value: wifi },
    ndef.wifiSimple.decodePayload,
    expect.objectContaining(wifi),
  ],
  [
    { type: 'VCARD', value: { name: 'Ann\nRolle', tel: '555' } },
    (bytes) => ndef.util.bytesToString([...bytes]),
    card,
  ],
])('writes %j so that others can read it', async (record, decode, content) => {
  expect(await writeNdef(record)).toBe(true);
  expect(decode(await payload())).toEqual(content);
});

it.each([
  [{ type: 'TEXT', value: 5 }, /^NFC Error: the "value" property must be as string$/],
  [{ type: 'WIFI_SIMPLE', value: 'Harbour' }, /must be as WifiSimpleCredentials$/],
  [{ type: 'VCARD', value: wifi }, /must be as VCARD$/],
])('writes nothing of the wrong kind, such as %j', async (record, said) => {
  await expect(writeNdef(record as unknown as TagRecord)).rejects.toThrow(said);
  expect(await writeNdef({ ...record, type: 'toString' } as unknown as TagRecord)).toBe(false);
  expect(simulated.get().tag).toEqual(blankTag());
});

it('clears a tag, and says so only where an empty message is wanted', async () => {
  await formatNdefAndroid('Hello');
  expect(await eraseNfcA()).toBe(false);
  expect(simulated.get().tag).toEqual(blankTag());
  expect(await eraseNfcA(true)).toBe(true);
  expect((await readNdefOnce())?.ndefMessage).toBeUndefined();
});

it('tells what ended the wait, but not that the member did', async () => {
  const hold = jest.spyOn(nfc, 'hold');
  const write = () => writeNdef({ type: 'TEXT', value: 'Hello' });
  hold.mockRejectedValue(new TagFailure('timeout'));
  await expect(write()).rejects.toThrow(/^NFC Session Timeout$/);
  hold.mockRejectedValue(new Error('It has gone'));
  await expect(write()).rejects.toThrow('NFC Error: It has gone');
  hold.mockRejectedValue(new TagFailure('cancelled'));
  expect(await write()).toBe(false);
  await expect(readTag()).rejects.toThrow();
});

it('asks for the tag on Android until it is done with, or the member gives up', async () => {
  simulate({ os: 'android', tag: undefined });
  const written = writeNdef({ type: 'TEXT', value: 'Hello' });
  expect(prompt.get()?.stage).toBe('waiting');
  prompt.get()?.onCancel();
  expect(await written).toBe(false);
  expect(prompt.get()?.stage).toBe('closing');

  simulate({ tag: blankTag() });
  await readTag();
  expect(prompt.get()?.stage).toBe('waiting');
  jest.advanceTimersByTime(800);
  expect(prompt.get()?.stage).toBe('closing');
});

it('runs commands in their order, and logs none of their bytes', async () => {
  const log = jest.spyOn(logger, 'info');
  const password = [0xa2, 4, 111, 112, 113, 114];
  const commands = [
    { type: 'command', payload: password },
    { type: 'command', payload: [0x30, 3] },
  ] as const;
  const before = jest.fn().mockReturnValueOnce(undefined);
  before.mockReturnValueOnce({ type: 'command', payload: [0x30, 4] });
  const done = jest.fn();
  const [isDone, [, read]] = await customTransceiverNfcA(
    commands.map(({ type, payload }) => ({ type, payload: [...payload] })),
    { before, done },
  );
  expect(done).toHaveBeenCalledWith([true, [expect.anything(), read]]);
  expect([isDone, read?.slice(0, 4)]).toEqual([true, [111, 112, 113, 114]]);
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/111|6f/);
});
