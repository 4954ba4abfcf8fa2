import { analyticsMixPanelKeyEvent, logger, trackEvent } from '@/core';
import { fetchOnce } from '@/platform/fetch-once';
import { questionMark } from '@/platform/network';
import { answers } from './answers';
import { type Input, send, sessionToken } from './client';
import {
  BaseException,
  BrokenOff,
  type ErrorGraphQL,
  type Failure,
  HttpStatusCode,
  instanceOfErrorGraphQL,
  NoAnswer,
} from './errors';
import {
  type Entry,
  envelopeFields,
  type Fields,
  type IMutationGraphQL,
  instanceOfQueryGraphQL,
  type MoneyMutation,
  type ResponseEnvelope,
} from './registry';
import { isRecord, shaped } from './shaped';
import { withoutValues } from './withoutValues';

const successCodes: readonly unknown[] = ['SUCCESS', 'OK', '', '0'];
const successStatuses: readonly unknown[] = [200, 0, null];

/** The one rule by which an answer counts as accepted. */
const isFetchSuccess = ({ status, statusCode }: ResponseEnvelope): boolean =>
  successStatuses.includes(status) && successCodes.includes(statusCode);

/** By these the server only says that something broke, and not what had become of the request by then. */
const faultCodes: readonly unknown[] = [
  'INTERNAL_SERVER_ERROR',
  'SERVICE_UNAVAILABLE',
  BaseException.UNEXPECTED_ERROR,
  BaseException.REQUEST_TIME_OUT,
  BaseException.MAX_RETRIES_EXCEEDED,
  BaseException.NETWORK_ERROR,
];
const hasBroken = (status: unknown) =>
  Number(status) === HttpStatusCode.REQUEST_TIMEOUT ||
  Number(status) >= HttpStatusCode.INTERNAL_SERVER_ERROR;

const isFault = ({ status, statusCode }: ResponseEnvelope) =>
  faultCodes.includes(statusCode) || hasBroken(status);

/**
 * Whether nothing says what has become of it: no answer came, or one that only says that something broke. A
 * code of its own is a reason, whatever the status beside it.
 */
export function isUnclear(failure: Failure): boolean {
  if (instanceOfErrorGraphQL(failure))
    return failure.error instanceof NoAnswer || failure.error instanceof BrokenOff;
  if (failure instanceof Error) return false;
  const { status, statusCode } = failure;
  return statusCode ? faultCodes.includes(statusCode) : hasBroken(status);
}

/** One that says neither that it was accepted nor why not is no refusal, nor is one that contradicts itself. */
export const isRefusal = (envelope: ResponseEnvelope): boolean => {
  const { status, statusCode } = envelope;
  const saysWhyNot = statusCode
    ? !successCodes.includes(statusCode)
    : status != null && !successStatuses.includes(status);
  return saysWhyNot && !isFault(envelope);
};

function reportFailure({ __typename, description, message, statusCode }: ResponseEnvelope) {
  trackEvent(analyticsMixPanelKeyEvent.requestError, {
    name: __typename ?? '',
    description: description ?? '',
    message: message ?? '',
    statusCode: statusCode ?? '',
  });
}

type Sent = Pick<Entry, 'name' | 'fields'>;
type Options = Parameters<typeof send>[2];

/** How an answer ended is judged by its own fields as they come: an empty `statusCode` says "accepted". */
const memberOf = (answered: Record<string, unknown>, at: string, fields: Fields) =>
  answered[at] === '' && at in envelopeFields ? '' : shaped(fields, answered[at]);

async function request(
  { name, fields }: Sent,
  document: string,
  input: Input | undefined,
  options?: Options,
) {
  logger.info(`Asking ${name}`);
  const members = Object.entries(fields());
  const saysHowItEnded = members.some(([member]) => member === 'status');
  let envelope: ResponseEnvelope;
  try {
    const answered = (await send(document, input, options))[name];
    if (!isRecord(answered)) throw new NoAnswer(`The answer to ${name} has no envelope`);
    envelope = Object.fromEntries(
      members.map(([at, inner]) => [at, memberOf(answered, at, inner)]),
    );
  } catch (thrown) {
    const error = thrown as Error;
    logger.error(`${name} failed:`, error.message);
    reportFailure({ message: error.message });
    throw { graphQLError: true, error } satisfies ErrorGraphQL;
  }
  logger.info(`${name} answered:`, envelope.trace);
  if (!saysHowItEnded || isFetchSuccess(envelope)) return envelope;
  const said = (text?: string | null) => withoutValues(text ?? '', input);
  const [message, description] = [said(envelope.message), said(envelope.description)];
  reportFailure({ ...envelope, message, description });
  throw envelope;
}

async function change(entry: Sent, document: string, input: Input | undefined, options?: Options) {
  answers.outdate();
  try {
    return await request(entry, document, input, options);
  } finally {
    answers.outdate();
  }
}

/**
 * A browser sends a request again by itself when a connection that has served before breaks. Where it can't be
 * kept from that, what goes without cookies has connections of its own: a payment finds none that others have
 * used, but for that of a payment just before, where the server has kept it open. So nothing else goes without.
 */
const once: Options = { credentials: 'omit', ask: fetchOnce };

/** Runs the step that moves money. Only `defineMoneyCase` does. */
export const moveMoney = <Answer, Asked extends object>(
  entry: MoneyMutation<Answer, Asked>,
  input: Asked,
) => change(entry, entry.mutate, input as Input, once) as Promise<Answer>;

/** Runs a change that the server would refuse the second time, though the first has made it: a new PIN. */
export const changeOnce = <Answer, Asked extends object>(
  entry: IMutationGraphQL<Answer, Asked>,
  input: Asked,
) => change(entry, entry.mutate, input as Input, once) as Promise<Answer>;

// In a question the server takes an absent member for "not asked about" and null for a value.
const withoutEmpty = (input: Input = {}): Input =>
  Object.fromEntries(Object.entries(input).filter(([, value]) => value != null));

/**
 * Runs one operation of a registry and gives its envelope. Whatever the server doesn't accept is thrown
 * as a `Failure`. A mutation's input goes out exactly as it is given.
 */
export async function invoke<Answer, Asked extends object>(
  entry: Entry<Answer, Asked>,
  ...[given]: Record<never, never> extends Asked ? [input?: Asked] : [input: Asked]
): Promise<Answer> {
  const input = given as Input | undefined;
  if (!instanceOfQueryGraphQL(entry)) return change(entry, entry.mutate, input) as Promise<Answer>;
  const { query, isAlwaysSent } = entry;
  const asked = withoutEmpty(input);
  if (isAlwaysSent === 'token') return request(entry, query, asked) as Promise<Answer>;
  if (isAlwaysSent) return change(entry, query, asked) as Promise<Answer>;
  return answers.reuse(sessionToken(), `${query}\n${JSON.stringify(asked)}`, () =>
    request(entry, query, asked, { headers: questionMark }),
  ) as Promise<Answer>;
}
