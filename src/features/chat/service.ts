import { HttpStatusCode, type Outcome, statusCodeOf } from '@/api';
import {
  type AuthRoot,
  authSelectors,
  logger,
  memberId,
  setConversationLookup,
  store,
} from '@/core';
import { type ChatListener, chatService } from '@/platform/chat-service';
import { steadyNow } from '@/platform/clock';
import { os } from '@/platform/os';
import { getChatToken } from './chatCases';
import {
  chatActions,
  type ChatRoot,
  chatSelectors,
  type Conversation,
  latestFirst,
} from './chatSlice';
import { introduce, learnAbout, loadNewest, meetAgain } from './conversations';
import { inTheEnd, inTime, Line, longestPause, pause, TokenRefusal, wakeAll } from './line';
import { restoreOutbox, sendAll } from './sending';

const { TOO_MANY_REQUESTS } = HttpStatusCode;
const state = () => store.getState<ChatRoot & AuthRoot>();

/** The connection is back, or the member wants it tried now. */
export function wakeChat() {
  store.dispatch(chatActions.listWanted());
  wakeAll();
  // The service may not have noticed that it was gone.
  sendAll();
}

/** For a reason of its own, and not only because too much was asked. */
const isRefusedForLong = (outcome: Outcome<unknown>) =>
  outcome.kind === 'refused' &&
  !!statusCodeOf(outcome) &&
  !('status' in outcome.failure && Number(outcome.failure.status) === TOO_MANY_REQUESTS);

async function freshToken(line: Line): Promise<string> {
  const outcome = await getChatToken();
  if (isRefusedForLong(outcome)) throw new TokenRefusal('There is no token for this member.');
  if (line.isOver || outcome.kind !== 'accepted' || !outcome.result.token)
    throw new Error('There is no token.');
  store.dispatch(chatActions.setSecretKey(outcome.result.secretKey));
  return outcome.result.token;
}

/** The service may take a token while its connection closes, and never say so. It is given another one then. */
const longestRenewal = 5_000;
/** A token that lives no longer than this counts as ending from the start. */
const betweenRenewals = 5_000;

async function renew(line: Line) {
  const tooEarly = line.renewableAt - steadyNow();
  if (tooEarly > 0) await pause(tooEarly);
  await inTheEnd(line, async () => {
    const token = await freshToken(line);
    await inTime(line.client.updateToken(token), longestRenewal);
  });
  line.renewableAt = steadyNow() + betweenRenewals;
}

async function renewToken(line: Line) {
  line.renewal ??= renew(line);
  await line.renewal;
  line.renewal = undefined;
}

const channel = () => (os() === 'ios' ? 'apn' : 'fcm');
const deviceToken = () => authSelectors.getDeviceToken(state());

/** Lets messages reach the device while the application is closed. */
export function registerDevice() {
  const service = Line.now?.service;
  const token = deviceToken();
  if (service && token)
    service
      .registerPush(channel(), token)
      .catch((error: Error) => logger.warn('No pushes of the chat:', error.message));
}

/** Most members have read nearly all of what they ever got. */
const isRead = ({ lastIndex = -1, readIndex }: Conversation) =>
  readIndex !== undefined && readIndex >= lastIndex;

const inFirstWindow = 12;

/** Learns what has come while there was no connection, and sends what has waited for it. */
async function catchUp(line: Line) {
  const known = chatSelectors.getConversations(state());
  const isDone = await inTheEnd(line, async () => {
    const conversations = await inTime(line.client.conversations());
    if (!line.isOver) store.dispatch(chatActions.listed(conversations));
  });
  if (!isDone) return;
  registerDevice();
  sendAll();
  const { conversations, openId } = chatSelectors.getState(state());
  if (openId) void loadNewest(openId);
  const all = Object.values(conversations).filter((one) => one !== undefined);
  void learnAbout(
    all.filter((one) => one.unread || (!isRead(one) && one.lastIndex !== known[one.id]?.lastIndex)),
  );
  // The others are introduced when they are scrolled to.
  latestFirst(conversations).slice(0, inFirstWindow).forEach(introduce);
}

const listenerOf = (line: Line): ChatListener => {
  // After a first connection that failed, a client goes on by itself, and may tell of the failure twice.
  let hasConnected = false;
  let hasFailed = false;
  const whileOpen =
    <Told extends unknown[]>(hear: (...told: Told) => unknown) =>
    (...told: Told) =>
      void (line.isOver || hear(...told));
  return {
    onConnected: whileOpen(() => {
      hasConnected = true;
      void catchUp(line);
    }),
    onTokenEnding: whileOpen(() => renewToken(line)),
    async onFailure() {
      if (hasFailed) return;
      hasFailed = true;
      await pause(longestPause);
      if (!line.isOver && !hasConnected) await connect(line);
    },
    onMessage: whileOpen((message) => {
      store.dispatch(chatActions.received({ message, isOwn: message.author === line.me }));
      const conversation = chatSelectors.getConversation(state(), message.conversationId);
      if (conversation) void introduce(conversation);
    }),
    onRead: whileOpen((id) => {
      const conversation = chatSelectors.getConversation(state(), id);
      if (conversation?.unread) void learnAbout([conversation]);
    }),
    onMembers: whileOpen(meetAgain),
    onJoined: whileOpen((conversation) => {
      const { progress, conversations } = chatSelectors.getState(state());
      // The list that is still to come holds it.
      if (progress !== 'loaded' || conversations[conversation.id]) return;
      store.dispatch(chatActions.joined(conversation));
      void learnAbout([conversation]);
    }),
  };
};

const silently = (ending?: Promise<unknown>) => ending?.catch(() => undefined);

async function connect(line: Line) {
  void silently(line.service?.close());
  await inTheEnd(line, async () => {
    const service = await chatService.open(await freshToken(line), listenerOf(line));
    if (line.isOver) void silently(service.close());
    line.service = service;
  });
}

/** Opens the member's chat, once. It goes on by itself until the session ends. */
export function startChat() {
  const me = String(memberId());
  if (memberId() <= 0 || Line.now?.me === me) return;
  void stopChat();
  setConversationLookup((id) => !!chatSelectors.getConversation(state(), String(id)));
  restoreOutbox();
  void connect(Line.open(me));
}

export function rename(name: string) {
  if (name) void silently(Line.now?.service?.rename(name));
}

/** Nothing reaches this device any more for the member who has gone. */
export async function stopChat() {
  const service = Line.now?.service;
  Line.end();
  wakeAll();
  await silently(service && inTime(service.withdrawPush(channel(), deviceToken() ?? '')));
  await silently(service?.close());
}
