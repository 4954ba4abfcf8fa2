import { DeviceEventEmitter, NativeModules } from 'react-native';
import { serverNow } from '@/platform/clock';
import { exchange } from './client';
import { NoAnswer } from './errors';
// Named like this, it is a phone's and no browser's.
import { fetchText } from '../platform/fetch-text';

const { sendRequest, abortRequest } = NativeModules.Networking as Record<string, jest.Mock>;

const id = 7;
const answered = (status: number, type = 'application/json') => [
  'didReceiveNetworkResponse',
  [
    id,
    status,
    { date: 'Sun, 25 Dec 2050 05:00:00 GMT', 'content-type': type },
    'https://a.example/',
  ],
];
const says = (words: string) => ['didReceiveNetworkData', [id, words]];
const text = says('{"total":"1 €"}');
const over = (error: string | null) => ['didCompleteNetworkResponse', [id, error, false]];

/** What an iPhone's own side tells of a request, in this order. */
const tells = (events: unknown[][]) =>
  sendRequest!.mockImplementation((_request, answer: (id: number) => void) => {
    answer(id);
    for (const [name, given] of events) DeviceEventEmitter.emit(String(name), given);
  });

const ask = () =>
  exchange(
    'https://a.example/',
    { method: 'POST', headers: { token: 't' }, body: '{}', credentials: 'omit' },
    fetchText,
  );

beforeAll(() => {
  globalThis.XMLHttpRequest = jest.requireActual(
    'react-native/Libraries/Network/XMLHttpRequest',
  ).default;
});

it('has an iPhone read answers as texts, and as a whole', async () => {
  tells([answered(200), text, over(null)]);
  const answer = { status: 200, statusText: '', text: '{"total":"1 €"}' };
  expect([await ask(), await ask()]).toEqual([answer, answer]);
  expect(sendRequest!.mock.lastCall[0]).toMatchObject({
    method: 'POST',
    headers: { token: 't' },
    data: { string: '{}' },
    responseType: 'text',
    incrementalUpdates: false,
    withCredentials: false,
  });
  expect(new Date(serverNow()).getFullYear()).toBe(2050);
});

it.each([
  ['José, 1 €', Buffer.from('José, 1 €').toString('latin1')],
  ['José', 'José'],
])('reads "%s" where its server calls it Latin-1, rightly or not', async (words, read) => {
  tells([answered(200, 'application/json;charset=ISO-8859-1'), says(read), over(null)]);
  expect(await ask()).toMatchObject({ text: words });
});

it('takes an answer without a word from an iPhone', async () => {
  tells([answered(204), over(null)]);
  expect(await ask()).toMatchObject({ status: 204, text: '' });
});

it.each([
  ['before the answer', []],
  ['within the answer', [answered(200), text]],
])('calls lost what breaks on an iPhone %s', async (_, events) => {
  tells([...events, over('The network connection was lost.')]);
  await expect(ask()).rejects.toEqual(new NoAnswer('The request ended: error'));
});

it('waits for an iPhone’s answer for a minute at most', async () => {
  jest.useFakeTimers();
  tells([answered(200)]);
  const lost = expect(ask()).rejects.toThrow(NoAnswer);
  await jest.advanceTimersByTimeAsync(60_000);
  await lost;
  expect(abortRequest).toHaveBeenCalledWith(id);
  jest.useRealTimers();
});
