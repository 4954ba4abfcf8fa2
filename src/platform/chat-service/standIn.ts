import { readAsBase64 } from '@/platform/files';
import { network } from '@/platform/network';
import { simulated } from '@/platform/simulation';
import {
  type ChatClient,
  type ChatConversation,
  type ChatMessage,
  ChatRefusal,
  type ChatService,
} from './types';

type News =
  | { kind: 'listening' | 'tokenEnding'; number: number }
  | { kind: 'message'; number: number; message: ChatMessage }
  | { kind: 'read' | 'members'; number: number; id: string }
  | { kind: 'joined'; number: number; conversation: ChatConversation };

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

/** The sandbox's chat service. It loses the connection when the simulated device does. */
export const standIn: ChatService = {
  async open(firstToken, listener) {
    const { onMessage, onRead, onJoined, onMembers, onConnected, onTokenEnding } = listener;
    let address = firstToken;
    let last: number | undefined;
    let isClosed = false;
    let listening = new AbortController();
    let retry: ReturnType<typeof setTimeout> | undefined;
    /** What waits for a fresh token. */
    const waiting: (() => void)[] = [];

    async function call<Result>(name: string, given: object = {}): Promise<Result> {
      if (!isOnline()) throw new Error('There is no connection.');
      const asked = address;
      const response = await fetch(`${asked}/${name}`, {
        method: 'POST',
        body: JSON.stringify(given),
      });
      const answer = await response.json();
      if (response.status === 401) {
        // The hosted one, too, holds back what it is asked until there is a fresh token.
        onTokenEnding();
        if (asked === address) await new Promise<void>((goOn) => waiting.push(goOn));
        return call(name, given);
      }
      if (response.status === 409) throw new ChatRefusal(answer.message);
      if (!response.ok) throw new Error(`The chat service answered ${response.status}.`);
      return answer.result as Result;
    }

    function hear(news: News) {
      if (news.kind === 'tokenEnding') return onTokenEnding();
      last = news.number;
      if (news.kind === 'message') onMessage(news.message);
      else if (news.kind === 'read') onRead(news.id);
      else if (news.kind === 'members') onMembers(news.id);
      else if (news.kind === 'joined') onJoined(news.conversation);
      else onConnected();
    }
    async function listen() {
      clearTimeout(retry);
      listening.abort();
      listening = new AbortController();
      const { signal } = listening;
      if (isClosed || !isOnline()) return;
      try {
        last ??= await call<number>('told');
        await listenTo(`${address}/events?since=${last}`, signal, (text) => {
          if (!signal.aborted) hear(JSON.parse(text));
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

    const client: ChatClient = {
      async updateToken(fresh) {
        address = fresh;
        waiting.splice(0).forEach((goOn) => goOn());
        void listen();
      },
      async close() {
        isClosed = true;
        clearTimeout(retry);
        stopWatching();
        listening.abort();
      },
      registerPush: (_channel, deviceToken) => call('registerPush', { deviceToken }),
      withdrawPush: (_channel, deviceToken) => call('withdrawPush', { deviceToken }),
      conversations: () => call('conversations'),
      find: async (uniqueName) => (await call('find', { uniqueName })) ?? undefined,
      create: (uniqueName, attributes) => call('create', { uniqueName, attributes }),
      createGroup: (name) => call('createGroup', { name }),
      conversation: async (id) => (await call('conversation', { id })) ?? undefined,
      remove: (id) => call('remove', { id }),
      mute: (id, isMuted) => call('mute', { id, isMuted }),
      add: (id, identity) => call('add', { id, identity }),
      members: (id) => call('members', { id }),
      page: (id, asked) => call('page', { id, ...asked }),
      unread: (id) => call('unread', { id }),
      markRead: (id) => call('read', { id }),
      send: (id, body, attributes) => call('send', { id, body, attributes }),
      sendFile: async (id, { uri, contentType }, attributes) =>
        call('sendFile', { id, contentType, attributes, base64: await readAsBase64(uri) }),
      fileAddress: async (id, index) => (await call('fileAddress', { id, index })) ?? undefined,
      rename: (name) => call('rename', { name }),
      nameOther: async () => undefined,
    };
    return client;
  },
};
