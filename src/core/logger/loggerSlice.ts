import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '../store/store';

export const ELoggerType = { LOG: 'log', WARN: 'warn', ERROR: 'error' } as const;
type LoggerType = (typeof ELoggerType)[keyof typeof ELoggerType];

export type LogRecord = {
  id: string;
  createdAt: number;
  message: string;
  type: LoggerType | '';
  /** A number, or a text: what else is given is kept as its text. */
  body: string | number;
};
export type LogEntry = { type: LoggerType; message: string; body?: unknown };

type LoggerState = { loggers: LogRecord[] };

const initialState: LoggerState = { loggers: [] };
const mostRecords = 500;

// The state freezes what is put into it, and a caller's objects are still the caller's.
function keep(body: unknown): string | number {
  if (typeof body === 'string' || typeof body === 'number') return body;
  if (typeof body === 'function') return String(body);
  if (typeof body !== 'object' || body === null) return '';
  try {
    return JSON.stringify(body) ?? '';
  } catch {
    return '';
  }
}

let made = 0;

const slice = createSlice({
  name: 'logger',
  reducerPath: 'loggerState',
  initialState,
  reducers: {
    createLogger: {
      reducer(state, { payload }: PayloadAction<LogRecord>) {
        state.loggers.push(payload);
        if (state.loggers.length > mostRecords) state.loggers.shift();
      },
      prepare(entry?: LogEntry) {
        const createdAt = Date.now();
        const { message = '', type = '' as const, body } = entry ?? {};
        made += 1;
        return {
          payload: { id: `${createdAt}${made}`, createdAt, message, type, body: keep(body) },
        };
      },
    },
    clearAll: () => initialState,
  },
});

export const loggerSlice = { ...slice, survivesSignOut: true };
export const loggerActions = slice.actions;
export const loggerSelectors = {
  selectLoggers: (root: Partial<Holding<typeof slice>>) => root.loggerState?.loggers,
};
