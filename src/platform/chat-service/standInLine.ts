import { network } from '@/platform/network';
import { simulated } from '@/platform/simulation';

/** A conversation as the sandbox describes it to one who sees it. */
export type Known = {
  id: string;
  uniqueName: string;
  name?: string;
  createdBy: string;
  attributes: object;
  isJoined: boolean;
  lastIndex?: number;
  readIndex?: number;
  changedAt: number;
};

export type Written = {
  conversationId: string;
  index: number;
  author: string;
  body: string;
  sentAt: number;
  attributes: object;
  fileType?: string;
};

export type News =
  | { kind: 'listening' }
  | { kind: 'tokenEnding' }
  | { kind: 'tokenEnded' }
  | { kind: 'message'; message: Written }
  | { kind: 'read'; id: string; index: number }
  | { kind: 'members'; id: string }
  | { kind: 'joined'; conversation: Known };

const pause = 1_000;
const isOnline = () => simulated.get().network?.isConnected !== false;

/** Hands over what the sandbox tells, until the connection ends. */
async function listenTo(address: string, signal: AbortSignal, hear: (text: string) => void) {
  const { EventSource } = globalThis;
  if (EventSource) {
    const source = new EventSource(address);
    source.onmessage = ({ data }) => hear(data);
    await new Promise((resolve) => {
      source.onerror = resolve;
      signal.onabort = resolve;
    });
    return source.close();
  }
  // Tests have none.
  const reader = (await fetch(address, { signal })).body!.getReader();
  const decoder = new TextDecoder();
  let rest = '';
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    const events = (rest + decoder.decode(part.value, { stream: true })).split('\n\n');
    rest = events.pop() ?? '';
    events.forEach((event) => hear(event.replace('data: ', '')));
  }
}

export type Call = <Result>(name: string, given?: object) => Promise<Result>;

/** The line to the sandbox's chat service. It is lost when the simulated device's connection is. */
export function openLine(token: string, tell: (news: News) => void) {
  let address = token;
  let last: number | undefined;
  let isClosed = false;
  let state: 'open' | 'closing' | 'ended' = 'open';
  let listening = new AbortController();
  let retry: ReturnType<typeof setTimeout> | undefined;

  const call: Call = async (name, given = {}) => {
    if (!isOnline()) throw new Error('There is no connection.');
    if (state !== 'open') throw new Error('Unable to connect: the token has ended.');
    const asked = address;
    const body = JSON.stringify(given);
    const response = await fetch(`${asked}/${name}`, { method: 'POST', body });
    const { result, message } = await response.json();
    if (response.status === 401 && asked === address && state === 'open') {
      state = 'closing';
      tell({ kind: 'tokenEnded' });
    }
    if (!response.ok)
      throw Object.assign(new Error(message ?? 'Failed'), { status: response.status });
    return result;
  };

  async function listen() {
    clearTimeout(retry);
    listening.abort();
    listening = new AbortController();
    const { signal } = listening;
    if (isClosed || !isOnline()) return;
    try {
      last ??= await call<number>('told');
      await listenTo(`${address}/events?since=${last}`, signal, (text) => {
        if (signal.aborted) return;
        const { number, ...news } = JSON.parse(text) as News & { number?: number };
        last = number ?? last;
        tell(news as News);
      });
      // An ended token is found out by asking.
      if (!signal.aborted) await call('told');
    } catch {
      // It is tried again below.
    }
    if (!signal.aborted) retry = setTimeout(() => void listen(), pause);
  }
  let wasOnline = isOnline();
  const stopWatching = network.subscribe(() => {
    if (wasOnline === isOnline()) return;
    wasOnline = !wasOnline;
    void listen();
  });
  void listen();

  return {
    call,
    async updateToken(fresh: string) {
      if (state === 'closing') {
        state = 'ended';
        // The library, too, takes a token while its connection closes, and never says what became of it.
        return new Promise<never>(() => undefined);
      }
      address = fresh;
      state = 'open';
      void listen();
    },
    close() {
      isClosed = true;
      clearTimeout(retry);
      stopWatching();
      listening.abort();
    },
  };
}
