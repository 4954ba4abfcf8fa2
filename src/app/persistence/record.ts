import { compressToUTF16, decompressFromUTF16 } from 'lz-string';
import { AuthReducerName, fromAuthState, logger, toAuthState, type AuthState } from '@/core';
import { tabStore } from '@/platform/key-value';
import { savedKeys, slices, type RootState, type SliceKey } from '../state';

const recordName = 'root';
const version = 0;

/** One text for all saved slices: each packed by itself, so that a change packs no other anew. */
type SavedRecord = Partial<Record<SliceKey, string>> & {
  version?: number;
  /** Set when something could not be drawn, which may be due to this record: how often in a row. */
  doubt?: number;
};

const packed: SavedRecord = { version };
let doubtBefore = 0;

/** Without what may have kept the last start from being drawn; at last without the session, too. */
const isTrusted = (key: SliceKey) =>
  !doubtBefore || (!!slices[key].isOnlyHere && (doubtBefore === 1 || key !== AuthReducerName));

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
    record = (JSON.parse(tabStore.getString(recordName) ?? '{}') as SavedRecord | null) ?? {};
  } catch {
    logger.warn('The saved record could not be read');
    return {};
  }
  doubtBefore = record.doubt ?? 0;
  for (const key of savedKeys.filter(isTrusted)) {
    const text = record[key];
    if (typeof text !== 'string') continue;
    try {
      restored[key] = unpack(key, text);
      packed[key] = text;
    } catch {
      logger.warn('A saved slice could not be read:', key);
      // Somebody may have been signed in, whose the others are: a session without a profile is ended.
      if (key === AuthReducerName) restored[key] = toAuthState();
    }
  }
  return restored as Partial<RootState>;
}

export function packSlice(key: SliceKey, state: unknown) {
  packed[key] = compressToUTF16(JSON.stringify(outgoing(key, state)));
}

export const writeRecord = () => tabStore.set(recordName, JSON.stringify(packed));

function doubt(times: number) {
  packed.doubt = times;
  writeRecord();
}
/** A screen could not be drawn: the next start does without what the server tells again. */
export const doubtRecord = () => doubt(packed.doubt ?? 1);
/** Nothing could be drawn. */
export const doubtStart = () => doubt(doubtBefore + 1);
