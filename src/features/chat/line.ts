import { logger, store } from '@/core';
import { type ChatClient, ChatRefusal } from '@/platform/chat-service';
import { inTime as within } from '@/platform/inTime';
import { chatActions } from './chatSlice';

let current: Line | undefined;

/** A member's line to the service. Who holds one asks and tells nothing once the session has ended. */
export class Line {
  service: ChatClient | undefined;
  /** While the service's token has ended: until there is a fresh one. */
  renewal: Promise<unknown> | undefined;
  /** When the token may be renewed next. */
  renewableAt = 0;
  /** What is asked already, and its answer. */
  readonly asked = new Map<string, Promise<unknown>>();
  constructor(readonly me: string) {}

  static get now() {
    return current;
  }
  static open(me: string): Line {
    return (current = new Line(me));
  }
  static end() {
    current = undefined;
  }

  get isOver() {
    return this !== current;
  }
  get client(): ChatClient {
    if (this.isOver || !this.service) throw new Error('There is no connection to the chat.');
    return this.service;
  }
}

const longestWait = 60_000;

/** The service's answer, or a failure when it takes too long. */
export const inTime = <Answer>(answer: Promise<Answer>, limit = longestWait): Promise<Answer> =>
  within(answer, limit, () => {
    throw new Error('The chat service takes too long.');
  });

const shortestPause = 2_000;
export const longestPause = 60_000;
/** The platform has said why not, which is seldom another within minutes. */
export class TokenRefusal extends Error {}
const pauseAfterRefusal = 3_600_000;
const sleeping = new Set<() => void>();

/** Until it is worth another try: after a while, or once something has changed. */
export const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    function wake() {
      clearTimeout(timer);
      sleeping.delete(wake);
      resolve();
    }
    const timer = setTimeout(wake, milliseconds);
    sleeping.add(wake);
  });
/** Something has changed: whoever waits tries again at once. */
export const wakeAll = () => sleeping.forEach((wake) => wake());

/** Takes a step as soon as it can be taken. False when it is refused, or the session has ended before. */
export async function inTheEnd(line: Line, step: () => Promise<unknown>): Promise<boolean> {
  for (let wait = shortestPause; !line.isOver; wait = Math.min(2 * wait, longestPause)) {
    let rest = wait;
    try {
      await step();
      return !line.isOver;
    } catch (error) {
      if (line.isOver || error instanceof ChatRefusal) return false;
      logger.warn('The chat has to wait:', (error as Error).message);
      store.dispatch(chatActions.listFailed());
      if (error instanceof TokenRefusal) rest = pauseAfterRefusal;
    }
    await pause(rest);
  }
  return false;
}
