import { AppConfig, type AuthRoot, authSelectors, store } from '@/core';
import { hearServerTime, steadyNow } from '@/platform/clock';
import { type FetchText, fetchText, type TextRequest } from '@/platform/fetch-text';
import { preferredLanguages } from '@/platform/locale';
import { BrokenOff, HttpStatusCode, NoAnswer } from './errors';
import { withoutValues } from './withoutValues';

export type Input = Record<string, unknown>;
type Reply = {
  data?: Record<string, unknown> | null;
  /** A list of records, where nothing on the way has written it. */
  errors?: unknown;
} | null;

const longestWait = 60_000;
const lastLook = 1_000;

export function getCurrentPreferredLanguage(): { 'ISO 639-1': string } {
  const code = preferredLanguages()[0]?.split('-')[0] ?? 'unknown';
  const supported = AppConfig.LANGUAGES_SUPPORTED.split(',').find((part) => part.includes(code));
  return { 'ISO 639-1': supported || AppConfig.LANGUAGES_DEFAULT };
}

export const sessionToken = (): string =>
  (store.exists() && authSelectors.getLoginInformation(store.getState<AuthRoot>())?.token) || '';

function sessionHeaders(): Record<string, string> {
  if (!store.exists()) return {};
  const root = store.getState<AuthRoot>();
  const token = sessionToken();
  return {
    deviceId: authSelectors.getDeviceId(root) ?? '',
    token,
    Authorization: `Bearer ${token}`,
    'device-token': authSelectors.getDeviceToken(root) ?? '',
  };
}

// Read anew for every request: language, session and push token can change between two of them.
const requestHeaders = (): Record<string, string> => ({
  'Content-Type': 'application/json',
  'app-platform': AppConfig.APP_PLATFORM_NAME ?? '',
  'app-version': AppConfig.APP_VERSION ?? '',
  'Accept-Language': getCurrentPreferredLanguage()['ISO 639-1'],
  'Accept-Encoding': 'gzip',
  'X-TENANT': AppConfig.X_TENANT ?? '',
  Accept: 'application/json',
  'api-key': AppConfig.API_KEY,
  appPlatform: String(AppConfig.APP_PLATFORM),
  ...sessionHeaders(),
});

type SendOptions = Pick<TextRequest, 'credentials'> & { headers?: object; ask?: FetchText };

/** Sends one request and waits for its whole answer, a minute at most. */
export async function exchange(
  address: string,
  options: TextRequest,
  ask: FetchText = fetchText,
): Promise<{ status: number; statusText: string; text: string }> {
  const timeout = new AbortController();
  // A phone that slept meanwhile wakes to a wait that is over, and to an answer that nobody has read.
  let timer = setTimeout(() => {
    timer = setTimeout(() => timeout.abort(), lastLook);
  }, longestWait - lastLook);
  const askedAt = steadyNow();
  try {
    const response = await ask(address, { ...options, signal: timeout.signal });
    hearServerTime(response.headers.get('Date'), askedAt);
    const { status, statusText } = response;
    return { status, statusText, text: await response.text() };
  } catch (error) {
    throw new NoAnswer((error as Error).message);
  } finally {
    clearTimeout(timer);
  }
}

function read(text: string): Reply {
  try {
    return JSON.parse(text) as Reply;
  } catch {
    throw new NoAnswer('The answer could not be read');
  }
}

/** The one way to the platform's API. It shows nothing, and sends nothing a second time. */
export async function send(
  document: string,
  input: Input | undefined,
  { headers, ask, ...options }: SendOptions = {},
): Promise<Record<string, unknown>> {
  const operationName = /^\w+ (\w+)/.exec(document)?.[1];
  const request = {
    ...options,
    method: 'POST',
    headers: { ...requestHeaders(), ...headers },
    body: JSON.stringify({ operationName, variables: { input }, query: document }),
  };
  const { status, text } = await exchange(AppConfig.GRAPHQL_URL ?? '', request, ask);
  // A gateway that gives up doesn't know what became of the request behind it.
  if (status === HttpStatusCode.REQUEST_TIMEOUT || status >= HttpStatusCode.INTERNAL_SERVER_ERROR)
    throw new NoAnswer(`The server answered ${status}`);
  if (status >= 300) throw new Error(`The server answered ${status}`);

  const reply = read(text) ?? {};
  const errors = [reply.errors || []].flat() as ({ message?: string } | null)[];
  if (!errors.length) return reply.data ?? {};
  const message = withoutValues(errors.map((error) => error?.message).join('\n'), input);
  // A server that refuses a request before it starts on it sends no `data` at all, not even an empty one.
  throw 'data' in reply ? new BrokenOff(message) : new Error(message);
}
