import { logger, store } from '@/core';
import { type ChatConversation, type ChatMember, ChatRefusal } from '@/platform/chat-service';
import {
  chatActions,
  type ChatRoot,
  chatSelectors,
  type Conversation,
  conversationWith,
  isFreeOfOthers,
  namesBetween,
  partnersIn,
  platform,
} from './chatSlice';
import { inTheEnd, inTime, Line } from './line';
import { byAge } from './threads';

const state = () => store.getState<ChatRoot>();

/** Nobody waits for it, and what fails is asked for again when it is next needed. */
async function quietly(step: (line: Line) => Promise<void>) {
  const line = Line.now;
  try {
    if (line) await step(line);
  } catch (error) {
    if (!line?.isOver) logger.warn('The chat:', (error as Error).message);
  }
}

const pageSize = 30;

/** Who asks what is asked already gets the same answer. */
async function once(question: string, ask: () => Promise<unknown>): Promise<void> {
  const { asked } = Line.now ?? {};
  if (!asked) return;
  const answer = asked.get(question) ?? ask().finally(() => asked.delete(question));
  asked.set(question, answer);
  await answer;
}

type Question = { before?: number; size: number };

async function readPage(id: string, { before, size }: Question, line: Line) {
  const page = await inTime(line.client.page(id, { before, size }));
  if (!line.isOver) store.dispatch(chatActions.paged({ id, me: line.me, page, size, before }));
}

const load = (id: string, question: Question) =>
  once(`${id} ${question.before}`, () => quietly((line) => readPage(id, question, line)));

/** The newest messages. What is known already stays. */
export const loadNewest = (id: string) => load(id, { size: pageSize });

/** The few that say what was said last. */
export async function loadPreview(id: string) {
  const line = Line.now;
  if (!line) return;
  await once(`${id} preview`, () => inTheEnd(line, () => readPage(id, { size: 10 }, line)));
}

/** The next older ones. */
export async function loadOlder(id: string) {
  const thread = chatSelectors.getThread(state(), id);
  const before = thread?.messages.at(-1)?.index;
  if (before !== undefined && !thread?.isWhole) await load(id, { before, size: pageSize });
}

/** Reads back from the newest message to the one after an index, or a page where that isn't known. */
export async function readBackTo(id: string, line: Line, index = Infinity) {
  await readPage(id, { size: pageSize }, line);
  const thread = () => chatSelectors.getThread(state(), id);
  const oldest = () => thread()?.messages.at(-1)?.index ?? 0;
  while (!thread()?.isWhole && oldest() > index + 1)
    await readPage(id, { before: oldest(), size: pageSize }, line);
}

/** Other devices are to know it too, also when there is no connection just now. */
export async function markRead(id: string, index?: number) {
  const line = Line.now;
  store.dispatch(chatActions.counted({ id, unread: 0 }));
  const isStillRead = () => !chatSelectors.getConversation(state(), id)?.unread;
  if (line)
    await inTheEnd(line, async () => isStillRead() && inTime(line.client.markRead(id, index)));
}

/** Everybody who takes part but the member. */
const membersBut = async (id: string, { client, me }: Line): Promise<ChatMember[]> =>
  (await inTime(client.members(id))).filter((member) => member.id !== me);

/** Counted by what was written, of which nothing comes between: the service's own number lags behind. */
async function countUnread(id: string, line: Line) {
  const readUpTo = await inTime(line.client.readUpTo(id));
  await readPage(id, { size: pageSize }, line);
  const { messages = [], isWhole = true } = chatSelectors.getThread(state(), id) ?? {};
  // Who has had the last word has read what came before it.
  const read = messages.findIndex(({ index, author }) => index <= readUpTo || author === line.me);
  if (read >= 0) return read;
  return isWhole ? messages.length : inTime(line.client.unread(id));
}

let questions = 0;
/** The newest question about who takes part in a conversation that was answered. */
const answered = new Map<string, number>();

async function meet(conversation: ChatConversation, line: Line) {
  const { id, createdBy, name } = conversation;
  const isPlatforms = createdBy === platform;
  const question = (questions += 1);
  const others = await membersBut(id, line);
  if (question < (answered.get(id) ?? 0)) return;
  answered.set(id, question);
  const isOneWay = isPlatforms && !others.length;
  const known = { id, others: isPlatforms ? [{ id: platform, name }] : others, isOneWay };
  if (!line.isOver) store.dispatch(chatActions.introduced(known));
}

/** Somebody has come or gone. */
export async function meetAgain(id: string) {
  const line = Line.now;
  const conversation = chatSelectors.getConversation(state(), id);
  if (line && conversation) await inTheEnd(line, () => meet(conversation, line));
}

/** Who has left the member alone in a conversation, and would hear nothing that is written there. */
export async function findMissing(id: string, line: Line): Promise<string | undefined> {
  const known = () => chatSelectors.getConversation(state(), id);
  const conversation = known();
  if (conversation && !conversation.others) await meet(conversation, line);
  const now = known();
  return now?.others?.length === 0 ? partnersIn(now, line.me)[0]?.id : undefined;
}

/** Has it known who takes part, once that is to be seen. */
export async function introduce({ id, others }: Conversation) {
  if (!others) await once(`${id} members`, () => meetAgain(id));
}

async function learn(conversation: ChatConversation, line: Line) {
  const { id } = conversation;
  if (!chatSelectors.getConversation(state(), id)?.others?.length) await meet(conversation, line);
  const unread = await countUnread(id, line);
  if (!line.isOver) store.dispatch(chatActions.counted({ id, unread }));
}

const mostAtOnce = 6;

/** Who takes part, and how much waits for the member: of the latest conversations first. */
export async function learnAbout(conversations: readonly ChatConversation[]) {
  const line = Line.now;
  if (!line) return;
  let left = [...conversations].sort(byAge);
  await inTheEnd(line, async () => {
    const waiting = left;
    left = [];
    const takeTurns = async () => {
      for (let next = waiting.shift(); next && !line.isOver; next = waiting.shift()) {
        const conversation = next;
        await learn(conversation, line).catch(
          // Such as of one that the member has been taken out of meanwhile.
          (error) => error instanceof ChatRefusal || left.push(conversation),
        );
      }
    };
    await Promise.all(Array.from({ length: mostAtOnce }, takeTurns));
    if (left.length) throw new Error(`Of ${left.length} conversations too little is known.`);
  });
}

/** The conversation with somebody, if the two have one. */
export async function findWith(userId: string, line: Line): Promise<ChatConversation | undefined> {
  const known = conversationWith(chatSelectors.getConversations(state()), line.me, userId);
  if (known?.others) return known;
  for (const name of namesBetween(line.me, userId)) {
    const found = await inTime(line.client.find(name));
    if (found && isFreeOfOthers(await membersBut(found.id, line), userId)) return found;
  }
  return undefined;
}

/** Has the conversation with somebody known, where there is one that the list doesn't hold. */
export const lookFor = (userId: string) =>
  quietly(async (line) => {
    const found = await findWith(userId, line);
    if (!found || line.isOver || chatSelectors.getConversation(state(), found.id)) return;
    store.dispatch(chatActions.joined(found));
    await learnAbout([found]);
  });
