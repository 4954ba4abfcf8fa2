// From the gravest on: a level lets through as many of them as its number says.
const kinds = ['error', 'warn', 'info', 'debug'] as const;
type Kind = (typeof kinds)[number];
type Logger = Record<Kind, (...values: unknown[]) => void>;

const nothing = () => undefined;
const silent: Logger = { error: nothing, warn: nothing, info: nothing, debug: nothing };
const usual = 3;

let level = usual;
let logger = silent;

const write =
  (kind: Kind) =>
  (...values: unknown[]) => {
    if (level > kinds.indexOf(kind)) logger[kind](...values);
  };

/** What the client says of its work. It names steps, addresses and reasons, never a token or an answer. */
export const Log = {
  NONE: 0,
  ERROR: 1,
  WARN: 2,
  INFO: usual,
  DEBUG: 4,
  get level() {
    return level;
  },
  set level(next: number) {
    if (![0, 1, 2, 3, 4].includes(next)) throw new Error('Invalid log level');
    level = next;
  },
  get logger(): Logger {
    return logger;
  },
  /** One without an operation for debugging gets those lines as information. */
  set logger(next: Omit<Logger, 'debug'> & Partial<Logger>) {
    const whole = { debug: next.info, ...next };
    if (kinds.some((kind) => typeof whole[kind] !== 'function')) throw new Error('Invalid logger');
    logger = whole;
  },
  reset() {
    level = usual;
    logger = silent;
  },
  error: write('error'),
  warn: write('warn'),
  info: write('info'),
  debug: write('debug'),
};

/** An error that the log knows of. */
export function failure(message: string, cause?: unknown): Error {
  Log.error(message);
  return new Error(message, { cause });
}
