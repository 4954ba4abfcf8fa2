import type { ServerResponse } from 'node:http';
import type { World } from './world';
import { memberOf } from './world';
import type { Member } from './world/members';

/** What a test asked for the next answers. */
export type Change = {
  operation: string;
  /** One when left out. "every" is for what no other change is meant for. */
  times?: number | 'every';
  delayMs?: number;
  /** Kept back until the test releases what it has held under this name. */
  heldAs?: string;
  /** The envelope to answer with, laid over an accepted one. */
  answer?: Record<string, unknown>;
  /** An HTTP status without a body. */
  status?: number;
  /** The connection is cut: "before" the operation is carried out, or "after". */
  drop?: 'before' | 'after';
  /** A body that is no answer at all. */
  text?: string;
};

export type Received = {
  operation: string;
  variables: unknown;
  headers: Record<string, unknown>;
  at: number;
};

/**
 * What a test may change in a member's life from outside. Each feature adds what it has to offer, in
 * `declare module '../control' { interface MemberChange { … } }`, and does it in `whenChanged`.
 */
export interface MemberChange {
  email: string;
}
type Changes = {
  [Name in Exclude<keyof MemberChange, 'email'>]?: (
    member: Member,
    value: NonNullable<MemberChange[Name]>,
    world: World,
  ) => void;
};

const changes = new Map<string, (member: Member, value: never, world: World) => void>();

export function whenChanged(own: Changes) {
  for (const [name, change] of Object.entries(own)) changes.set(name, change);
}

export function changeMember(world: World, { email, ...wanted }: MemberChange) {
  const member = memberOf(world, email);
  if (!member) throw new Error(`The sandbox has no member "${email}"`);
  for (const [name, value] of Object.entries(wanted)) {
    const change = changes.get(name);
    if (!change) throw new Error(`No feature of the sandbox changes "${name}"`);
    change(member, value as never, world);
  }
}

function signal() {
  let give = () => {};
  const given = new Promise<void>((resolve) => (give = resolve));
  return { given, give };
}

/** Answers that a test keeps back, to have them come at a moment of its own. */
function createHolds() {
  const holds = new Map<string, ReturnType<typeof createHold>>();
  const over = signal();
  const createHold = () => ({ asked: signal(), released: signal(), ends: [] as Promise<void>[] });
  function holdOf(name: string) {
    const hold = holds.get(name) ?? createHold();
    holds.set(name, hold);
    return hold;
  }
  return {
    asked: (name: string) => holdOf(name).asked.given,
    /** Keeps an answer back. */
    async keep(name: string, response: ServerResponse) {
      const { asked, released, ends } = holdOf(name);
      const end = signal();
      response.once('close', end.give);
      ends.push(end.given);
      asked.give();
      await Promise.race([released.given, over.given]);
    },
    /** Lets the answers go, the first of which may still have to be asked for, and waits until they have left. */
    async release(name: string) {
      const { asked, released, ends } = holdOf(name);
      await asked.given;
      released.give();
      await Promise.all(ends);
    },
    /** Nothing is kept back any more. */
    end: over.give,
  };
}

const mostKept = 5_000;

export function createControl() {
  const changes: (Change & { times: number })[] = [];
  const lasting = new Map<string, Change>();
  let received: Received[] = [];
  const holds = createHolds();
  return {
    holds,
    change(change: Change) {
      const { times = 1 } = change;
      if (times === 'every') lasting.set(change.operation, change);
      else changes.push({ ...change, times });
    },
    next(operation: string): Partial<Change> {
      const change = changes.find((known) => known.operation === operation && known.times > 0);
      if (change) change.times -= 1;
      return change ?? lasting.get(operation) ?? {};
    },
    record(request: Received) {
      if (received.length === 2 * mostKept) received = received.slice(mostKept);
      received.push(request);
    },
    requests: (operation?: string | null) =>
      operation ? received.filter((request) => request.operation === operation) : received,
  };
}
