import type { ChatClient } from '@/platform/chat-service';

let current: Line | undefined;

/** A member's line to the service. Who holds one asks and tells nothing once the session has ended. */
export class Line {
  service: ChatClient | undefined;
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
export function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('The chat service takes too long.')), longestWait);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
}
