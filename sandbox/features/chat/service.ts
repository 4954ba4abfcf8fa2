import { randomUUID } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { whenChanged } from '../../control';
import { bodyOf, send } from '../../http';
import { paths, type Visit } from '../../paths';
import type { World } from '../../world';
import { chatOf, type Conversation } from '../../world/chat';
import { kept } from '../../world/kept';
import type { Member } from '../../world/members';

declare module '../../control' {
  interface MemberChange {
    /** How long the next chat tokens last. */
    chatTokenMs?: number;
    /** Ends the member's chat tokens right now. */
    endChatTokens?: boolean;
    /** Writes something into a conversation, as if from another device, or speaks it: a WAV file in Base64. */
    says?: { conversationId: string; body?: string; recorded?: string };
    /** Leaves a conversation for good. */
    leavesChat?: string;
    /** The platform opens a chat with the member, in which nobody else is. */
    isTold?: { name: string; body: string };
  }
}

type Token = { identity: string; to: number; listening: Set<ServerResponse> };

const tokensOf = kept((_: World) => new Map<string, Token>());
const lifeOf = kept((_: Member) => ({ tokenMs: 3_600_000 }));
/** A client is told so long before its token ends. */
const notice = 60_000;

/** By whom the platform's own messages are. */
const platform = '0';

const write = (response: ServerResponse, news: object) =>
  response.write(`data: ${JSON.stringify(news)}\n\n`);

/** A token of the service is the address at which it talks to the member. */
export function openToken(world: World, member: Member): string {
  const name = randomUUID();
  const to = Date.now() + lifeOf(member).tokenMs;
  tokensOf(world).set(name, { identity: String(member.idUsers), to, listening: new Set() });
  return `${world.address}/chat/${name}`;
}

function end(token: Token) {
  token.to = 0;
  for (const response of token.listening) response.end();
}

whenChanged({
  chatTokenMs(member, tokenMs) {
    lifeOf(member).tokenMs = tokenMs;
  },
  endChatTokens(member, _, world) {
    for (const token of tokensOf(world).values())
      if (token.identity === String(member.idUsers)) end(token);
  },
  says({ idUsers }, { conversationId, body, recorded }, world) {
    const chat = chatOf(world);
    const author = String(idUsers);
    const conversation = chat.of(author).find(({ id }) => id === conversationId);
    const voice = recorded && { fileType: 'audio/wav', file: Buffer.from(recorded, 'base64') };
    if (conversation) chat.send(conversation, { author, body, ...voice });
  },
  leavesChat({ idUsers }, conversationId, world) {
    const me = String(idUsers);
    const left = chatOf(world)
      .of(me)
      .find(({ id }) => id === conversationId);
    if (left) chatOf(world).leave(left, me);
  },
  isTold({ idUsers }, { name, body }, world) {
    const chat = chatOf(world);
    const made = Object.assign(chat.create(platform, '', { type: 'p2p' }), { name });
    chat.add(made, String(idUsers));
    chat.send(made, { author: platform, body });
  },
});

/** What the member has missed since a number, and then whatever comes. */
function listen(world: World, token: Token, response: ServerResponse, since: number) {
  const chat = chatOf(world);
  const { identity } = token;
  let told = since;
  response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
  write(response, { kind: 'listening', number: told });
  function tellRest(whom = identity) {
    if (whom !== identity) return;
    for (const news of chat.toldTo(identity).slice(told)) write(response, news);
    told = chat.toldTo(identity).length;
  }
  tellRest();
  token.listening.add(response);
  const left = token.to - Date.now();
  const timers = [
    setTimeout(() => write(response, { kind: 'tokenEnding' }), Math.max(left - notice, 0)),
    setTimeout(() => end(token), left),
  ];
  timers.forEach((timer) => timer.unref());
  const stop = chat.listen(tellRest);
  response.on('close', () => {
    stop();
    timers.forEach(clearTimeout);
    token.listening.delete(response);
  });
}

type Given = {
  id: string;
  uniqueName: string;
  attributes: Record<string, unknown>;
  identity: string;
  body: string;
  before?: number;
  size: number;
  name: string;
  deviceToken: string;
  isMuted: boolean;
  index: number;
  base64: string;
  contentType: string;
};

class Refused extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** Nobody comes in twice. */
function comeIn({ chat, conversation }: Asked, identity: string, isOwnStep?: boolean) {
  const found = conversation();
  if (found.readUpTo.has(identity)) throw new Refused(409, 'Participant already exists');
  chat.add(found, identity, isOwnStep);
}

type Asked = {
  chat: ReturnType<typeof chatOf>;
  me: string;
  given: Given;
  /** The one that is meant. Nobody sees those of others. */
  conversation: () => Conversation;
};

/** As one of those who take part sees it. */
const recordFor = (me: string, one: Conversation, chat: Asked['chat']) => ({
  ...chat.recordOf(one),
  isJoined: one.readUpTo.has(me),
  readIndex: one.readUpTo.get(me),
});

const calls = {
  /** How much the member has been told so far. */
  told: ({ chat, me }) => chat.toldTo(me).length,
  conversations: ({ chat, me }) => chat.of(me).map((one) => recordFor(me, one, chat)),
  /** Who isn't in it yet doesn't find it by its name, not even who has made it. */
  find({ chat, me, given }) {
    const found = chat.named(given.uniqueName);
    if (!found?.readUpTo.has(me)) throw new Refused(404, 'Not Found');
    return recordFor(me, found, chat);
  },
  create({ chat, me, given: { uniqueName, name, attributes = {} } }) {
    if (uniqueName && chat.named(uniqueName)) throw new Refused(409, 'Conflict');
    const made = chat.create(me, uniqueName ?? '', attributes);
    return recordFor(me, Object.assign(made, { name }), chat);
  },
  conversation: ({ chat, me, conversation }) => recordFor(me, conversation(), chat),
  remove: ({ chat, conversation }) => chat.remove(conversation()),
  mute: ({ me, conversation, given: { isMuted } }) =>
    void (isMuted ? conversation().muted.add(me) : conversation().muted.delete(me)),
  join: (asked) => comeIn(asked, asked.me, true),
  add: (asked) => comeIn(asked, asked.given.identity),
  members: ({ chat, conversation }) =>
    [...conversation().readUpTo.keys()].map((id) => ({ id, name: chat.names.get(id) })),
  page({ chat, conversation, given: { before = Infinity, size } }) {
    return conversation()
      .messages.filter(({ index }) => index < before)
      .slice(-size)
      .map(chat.toldOf);
  },
  unread({ conversation, me }) {
    const { messages, readUpTo } = conversation();
    return messages.filter(({ index }) => index > readUpTo.get(me)!).length;
  },
  read: ({ chat, me, conversation, given: { index } }) => chat.markRead(conversation(), me, index),
  send: ({ chat, me, conversation, given: { body, attributes } }) =>
    chat.send(conversation(), { author: me, body, attributes }).index,
  sendFile({ chat, me, conversation, given: { base64, contentType: fileType, attributes } }) {
    const file = Buffer.from(base64, 'base64');
    return chat.send(conversation(), { author: me, attributes, fileType, file }).index;
  },
  fileAddress({ conversation, given }) {
    const { file, fileType } = conversation().messages[given.index] ?? {};
    return file && `data:${fileType};base64,${file.toString('base64')}`;
  },
  rename: ({ chat, me, given: { identity = me, name } }) => void chat.names.set(identity, name),
  registerPush({ chat, me, given: { deviceToken } }) {
    chat.devices.set(me, (chat.devices.get(me) ?? new Set()).add(deviceToken));
  },
  withdrawPush: ({ chat, me, given }) => void chat.devices.get(me)?.delete(given.deviceToken),
} satisfies Record<string, (asked: Asked) => unknown>;

async function carryOut({ world, control, request, response }: Visit, me: string, name: string) {
  const given = JSON.parse((await bodyOf(request)) || '{}') as Given;
  const operation = `chat/${name}`;
  control.record({ operation, variables: given, headers: request.headers, at: Date.now() });
  const change = control.next(operation);
  if (change.delayMs) await wait(change.delayMs, undefined, { ref: false });
  if (change.drop === 'before') return request.socket.destroy();
  if (change.status) return send(response, change.status, '{}');

  const chat = chatOf(world);
  function conversation() {
    const found = chat.seenBy(me).find(({ id }) => id === given.id);
    if (!found) throw new Refused(404, 'Not Found');
    return found;
  }
  try {
    const result = calls[name as keyof typeof calls]({ chat, me, given, conversation });
    if (change.heldAs) await control.holds.keep(change.heldAs, response);
    if (change.drop === 'after') return response.write('{', () => request.socket.destroy());
    return send(response, 200, { result });
  } catch (error) {
    if (!(error instanceof Refused)) throw error;
    return send(response, error.status, { message: error.message });
  }
}

paths.set('chat', (visit) => {
  const { world, response, url } = visit;
  const [, , name = '', call = ''] = url.pathname.split('/');
  const token = tokensOf(world).get(name);
  if (!token || token.to <= Date.now()) return send(response, 401, {});
  if (call === 'events')
    return listen(world, token, response, Number(url.searchParams.get('since')));
  return carryOut(visit, token.identity, call);
});
