import { isOffline } from '@/api';
import { logger, memberId, store } from '@/core';
import { ChatRefusal } from '@/platform/chat-service';
import { fileSize, readAsBase64 } from '@/platform/files';
import { tabs } from '@/platform/tabs';
import { uploadFile } from './chatCases';
import { chatActions, type ChatRoot, chatSelectors, namesBetween } from './chatSlice';
import { findMissing, findWith, learnAbout, markRead, readBackTo } from './conversations';
import { hidePlace } from './hidePlace';
import { inTime, Line, pause } from './line';
import {
  type Address,
  getOutbox,
  isFor,
  type MediaFile,
  outboxActions,
  type OutboxRoot,
  type Outgoing,
} from './outboxSlice';
import { MessageType } from './vocabulary';

const state = () => store.getState<OutboxRoot & ChatRoot>();
const outbox = () => getOutbox(state());

let made = 0;
/** Names a message or a conversation before the service knows it. */
const newId = (kind: 'ME' | 'CH') => `${kind}-${memberId()}-${Date.now()}${(made += 1)}`;

/** How long somebody takes at most to bring the member into a conversation that they have just made. */
const untilBroughtIn = 2_000;

async function create(userId: string, line: Line) {
  const draft = newId('CH');
  const attributes = { conversationId: draft, conversationType: 'p2p', id: draft, type: 'p2p' };
  const known = Object.values(chatSelectors.getConversations(state()));
  const isFree = (name: string) => !known.some((one) => one?.uniqueName === name);
  let problem: unknown = new ChatRefusal('There is no name left for the conversation.');
  for (const name of namesBetween(line.me, userId).filter(isFree))
    try {
      return await inTime(line.client.create(name, attributes));
    } catch (error) {
      problem = error;
      if (!(error instanceof ChatRefusal)) break;
      // The other one may have been faster. Otherwise nobody is in it, since an answer was lost: whoever has
      // made it can't find it any more.
      await pause(untilBroughtIn);
      const theirs = await findWith(userId, line);
      if (theirs) return theirs;
    }
  throw problem;
}

/** The conversation with somebody, in which both are. */
async function openWith(userId: string, name: string | undefined, line: Line): Promise<string> {
  const found = (await findWith(userId, line)) ?? (await create(userId, line));
  const { others } = chatSelectors.getConversation(state(), found.id) ?? {};
  if (others?.some(({ id }) => id === userId)) return found.id;
  await inTime(line.client.add(found.id, userId));
  // Not everybody may name others.
  if (name) await inTime(line.client.nameOther(userId, name)).catch(() => undefined);
  if (!line.isOver) store.dispatch(chatActions.joined(found));
  void learnAbout([found]);
  return found.id;
}

/** Puts the file where everybody in the conversation can see it. */
async function upload(channelSid: string, type: MessageType, file: MediaFile, line: Line) {
  const { uri, contentType, name: fileName = 'media' } = file;
  const base64 = await readAsBase64(uri).catch(() => {
    throw new ChatRefusal('The file is gone.');
  });
  // A long video takes a while, and is nobody else's to send.
  if (line.isOver) throw new Error('The member has gone.');
  const fileInfo = { base64: hidePlace(base64), contentType, fileName };
  const outcome = await uploadFile({ channelSid, type, fileInfo });
  if (outcome.kind === 'refused') throw new ChatRefusal('The file was not taken.');
  if (outcome.kind !== 'accepted') throw new Error('The file could not be sent.');
  if (!outcome.result.attachmentUrl) throw new ChatRefusal('The file has no address.');
  return outcome.result;
}

/** Whether the service has it already: it came through after all, or another tab has sent it. */
async function hasArrived(id: string, message: Outgoing, line: Line) {
  await readBackTo(id, line, message.after);
  return !outbox().some((waiting) => waiting.id === message.id);
}

/** Settles once the service has the message. Each step fails when the member has gone. */
async function deliver(message: Outgoing, to: Address, line: Line) {
  const { id, author, body, type, file } = message;
  const userId = message.userId ?? (await findMissing(message.conversationId ?? '', line));
  if (userId) {
    to.conversationId = await openWith(userId, message.name, line);
    if (!line.isOver)
      store.dispatch(outboxActions.addressed({ userId, conversationId: to.conversationId }));
  }
  const conversationId = to.conversationId ?? '';
  if ((message.isTried || message.hasWaited) && (await hasArrived(conversationId, message, line)))
    return;
  const attachment = file && (await upload(conversationId, type, file, line));
  const { client } = line;
  store.dispatch(outboxActions.tried(id));
  const attributes = { messageId: id, id, type, ...attachment };
  const index = await inTime(client.send(conversationId, body, attributes));
  if (line.isOver) return;
  const sent = { conversationId, index, author, body, sentAt: Date.now(), attributes };
  store.dispatch(chatActions.received({ message: sent, isOwn: true }));
  // Not further: what has come meanwhile may still be unread.
  void markRead(conversationId, index);
}

function fail(message: Outgoing, error: unknown) {
  // Its answer was lost, but it has come back as one of the conversation's.
  if (!outbox().some(({ id }) => id === message.id)) return;
  logger.warn('A message could not be sent:', (error as Error).message);
  // What is refused holds up nobody. After any other failure, those behind it would overtake it.
  const behind = outbox().filter((other) => isFor(other, message));
  const left = error instanceof ChatRefusal ? [message] : behind;
  store.dispatch(outboxActions.failed(left.map(({ id }) => id)));
}

/** Only the list tells who is still there, where a conversation is known by its id alone. */
const canLeave = ({ userId }: Address) =>
  !!userId || chatSelectors.getState(state()).progress === 'loaded';

/** Those who are being written to, by line. */
const busy = new WeakMap<Line, Set<Address>>();

/** Sends what waits for somebody, one by one: it arrives in the order in which it was written. */
async function sendTo({ conversationId, userId }: Address) {
  const line = Line.now;
  if (!line?.service || isOffline()) return;
  const to = { conversationId, userId };
  const all = busy.get(line) ?? new Set();
  busy.set(line, all);
  if ([...all].some((other) => isFor(other, to))) return;
  all.add(to);
  const next = () => {
    const first = outbox().find((one) => isFor(one, to) && !one.hasFailed);
    return !line.isOver && first && canLeave(first) ? first : undefined;
  };
  for (let message = next(); message; message = next())
    try {
      await tabs.inTurn(message.id, () => deliver(message, to, line));
    } catch (error) {
      // What the end of a token has held up goes out with the next one.
      if (line.renewal && !(error instanceof ChatRefusal)) await line.renewal;
      else if (!line.isOver) fail(message, error);
    }
  all.delete(to);
}

/** Sends whatever still waits, and hasn't failed. */
export function sendAll() {
  store.dispatch(outboxActions.waited());
  outbox().forEach((message) => void sendTo(message));
}

/** After a restart: a picture whose file the system has cleared away can't be sent any more. */
export function restoreOutbox() {
  store.dispatch(outboxActions.restored(String(memberId())));
  for (const { id, file } of outbox())
    if (file) fileSize(file.uri).catch(() => store.dispatch(outboxActions.dropped(id)));
}

/** For a message that wasn't sent: those for the same ears are tried again too, in their order. */
export function tryAgain(to: Address) {
  store.dispatch(outboxActions.triedAgain(to));
  void sendTo(to);
}

type Written = { body: string; type: MessageType; file?: MediaFile };

/** Writes to somebody. From here on the message is the application's care. */
export function write({ conversationId, userId, name }: Address, written: Written) {
  const message = {
    ...{ conversationId, userId, name, ...written },
    id: newId('ME'),
    author: String(memberId()),
    writtenAt: Date.now(),
    after: chatSelectors.getConversation(state(), conversationId)?.lastIndex,
  };
  store.dispatch(outboxActions.written(message));
  tryAgain(message);
}
