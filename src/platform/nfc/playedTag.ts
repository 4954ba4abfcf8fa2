import { simulate, simulated } from '../simulation';
import { ndef } from '../ndef';
import type { HeldTag } from './types';

const page = 4;
const firstOfData = 4 * page;
/** How a tag marks where its message begins and where its data ends. */
const [messageFollows, end] = [0x03, 0xfe];
const dataOf = (message: number[]) => [messageFollows, message.length, ...message, end];

/** A tag of the most usual kind: pages of four bytes, the fourth of which says how much room there is. */
export const blankTag = (pages = 36): number[] => {
  const memory = new Array<number>(firstOfData + pages * page).fill(0);
  memory.splice(3 * page, page, 0xe1, 0x10, (pages * page) / 8, 0);
  return memory;
};

/** What the tag does that the handle holds to the phone. */
export function playedTag(): HeldTag {
  const memory = () => simulated.get().tag ?? blankTag();
  function put(at: number, bytes: number[]) {
    if (at + bytes.length > memory().length) throw new Error('The tag is too small.');
    simulate({ tag: memory().toSpliced(at, bytes.length, ...bytes) });
  }
  const capacity = () => memory().length - firstOfData - 3;
  async function write(message: number[]) {
    put(firstOfData, dataOf(message));
  }
  return {
    async read() {
      const [mark, length = 0, ...rest] = memory().slice(firstOfData);
      const hasMessage = mark === messageFollows && length > 0;
      const message = hasMessage ? ndef.decodeMessage(rest.slice(0, length)) : undefined;
      return { id: '04A1B2C3', techTypes: ['android.nfc.tech.NfcA'], ndefMessage: message };
    },
    ndefStatus: async () => ({ status: 2, capacity: capacity() }),
    write,
    format: write,
    makeReadOnly: async () => undefined,
    async send(_technology, [command, at = 0, ...data]) {
      if (command === 0x30) return memory().slice(at * page, at * page + 16);
      if (command === 0x3c) return new Array<number>(32).fill(0x5a);
      if (command !== 0xa2) throw new Error('The tag knows no such command.');
      put(at * page, data);
      return [0x0a];
    },
  };
}

/** One that somebody has written a text on. */
export function tagWith(text?: string): number[] {
  const data = dataOf(text ? ndef.encodeMessage([ndef.textRecord(text)]) : []);
  return blankTag().toSpliced(firstOfData, data.length, ...data);
}
