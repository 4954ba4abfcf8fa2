export type Description = {
  name: string;
  /** Left out where it may quote what was sent, typed or received. */
  message?: string;
  /** The places in the code alone. */
  stack?: string;
  /** The server's code for a refusal. */
  code?: string;
};

const engineErrors = [TypeError, ReferenceError, RangeError];

// The engine's complaints that name parts of the program. Its others quote the value that was wrong:
// "Invalid URL: …", "Cannot use 'in' operator to search for 'code' in …".
const aboutCode =
  /^(Cannot (read|set|access|destructure) |Cannot convert undefined |undefined is not |Property '|Maximum call stack )|^[^:]+ is not (a function|a constructor|defined|iterable)\b/;

const isAboutCode = (failure: Error) =>
  engineErrors.some((kind) => failure instanceof kind) && aboutCode.test(failure.message);

const frame = /^\s*at .+|^[^@\s]*@\S+:\d+:\d+$/;

function places({ stack = '', message }: Error): string {
  const withoutMessage = message ? stack.replace(message, '') : stack;
  return withoutMessage
    .split('\n')
    .filter((line) => frame.test(line))
    .join('\n');
}

function firstText(...values: unknown[]): string | undefined {
  const value = values.find((one) => typeof one === 'string' || typeof one === 'number');
  return value === undefined ? undefined : String(value);
}

/** What of a failure may leave the device: never an answer, an input or a text made from one. */
export function describe(failure: unknown): Description {
  if (failure instanceof Error)
    return {
      name: failure.name,
      message: isAboutCode(failure) ? failure.message : undefined,
      stack: places(failure),
    };
  if (typeof failure !== 'object' || failure === null) return { name: typeof failure };
  const record = failure as Record<string, unknown>;
  if ('graphQLError' in record) return { ...describe(record.error), name: 'RequestFailed' };
  return {
    name: firstText(record.__typename) ?? 'Refused',
    code: firstText(record.statusCode, record.code, record.status),
  };
}
