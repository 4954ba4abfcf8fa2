import { compressToUTF16, decompressFromUTF16 } from 'lz-string';
import { AuthReducerName, fromAuthState, logger, toAuthState, type AuthState } from '@/core';
import { tabStore } from '@/platform/key-value';
import { savedKeys, slices, type RootState, type SliceKey } from '../state';

const recordName = 'root';
const version = 0;

/** One text for all saved slices: each packed by itself, so that a change packs no other anew. */
type SavedRecord = Partial<Record<SliceKey, string>> & { version?: number };

const packed: SavedRecord = { version };

const outgoing = (key: SliceKey, state: unknown) =>
  key === AuthReducerName ? fromAuthState(state as AuthState) : state;
const incoming = (key: SliceKey, stored: object) =>
  key === AuthReducerName ? toAuthState(stored) : stored;

function unpack(key: SliceKey, text: string): unknown {
  const initial = slices[key].reducer(undefined, { type: 'restore' });
  const stored = JSON.parse(decompressFromUTF16(text) ?? '') as object;
  // A field that is newer than the record starts at its initial value.
  return { ...initial, ...incoming(key, stored) };
}

/** What the last run left. A slice that can't be read starts afresh, the others are kept. */
export function readRecord(): Partial<RootState> {
  const restored: Partial<Record<SliceKey, unknown>> = {};
  let record: SavedRecord;
  try {
    record = JSON.parse(tabStore.getString(recordName) ?? '{}') as SavedRecord;
  } catch {
    logger.warn('The saved record could not be read');
    return {};
  }
  for (const key of savedKeys) {
    const text = record[key];
    if (typeof text !== 'string') continue;
    try {
      restored[key] = unpack(key, text);
      packed[key] = text;
    } catch {
      logger.warn('A saved slice could not be read:', key);
    }
  }
  return restored as Partial<RootState>;
}

export function packSlice(key: SliceKey, state: unknown) {
  packed[key] = compressToUTF16(JSON.stringify(outgoing(key, state)));
}

export const writeRecord = () => tabStore.set(recordName, JSON.stringify(packed));
