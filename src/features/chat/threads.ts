import type { ChatMessage } from '@/platform/chat-service';

/** The newest messages of a conversation without a gap, as far back as they have been read. */
export type Thread = {
  /** The newest first. */
  messages: ChatMessage[];
  /** There is nothing older. */
  isWhole: boolean;
};

export const byAge = (one: { changedAt: number }, other: { changedAt: number }) =>
  other.changedAt - one.changedAt;

const newestFirst = (one: ChatMessage, other: ChatMessage) => other.index - one.index;

/** A thread with a message that has just come. One that was known already is told anew. */
export function withMessage(thread: Thread | undefined, message: ChatMessage): Thread {
  const { messages, isWhole } = thread ?? { messages: [], isWhole: message.index === 0 };
  if (message.index > (messages[0]?.index ?? -1))
    return { messages: [message, ...messages], isWhole };
  const others = messages.filter(({ index }) => index !== message.index);
  return { messages: [...others, message].sort(newestFirst), isWhole };
}

/**
 * A thread with a page of it: the newest one, or the one before an index. What is known stays, unless the
 * newest page no longer reaches it.
 */
export function withPage(
  thread: Thread | undefined,
  page: ChatMessage[],
  { size, before }: { size: number; before?: number },
): Thread {
  const known = thread?.messages ?? [];
  const lowest = page[0]?.index ?? 0;
  const isEnd = page.length < size || lowest === 0;
  const [newest, older] = [[...page].reverse(), known.filter(({ index }) => index < lowest)];
  if (before !== undefined) {
    const later = known.filter(({ index }) => index >= before);
    return { messages: [...later, ...newest], isWhole: isEnd };
  }
  const later = known.filter(({ index }) => index > (newest[0]?.index ?? -1));
  const isReached = older[0]?.index === lowest - 1;
  return {
    messages: [...later, ...newest, ...(isReached ? older : [])],
    isWhole: isEnd || (isReached && !!thread?.isWhole),
  };
}
