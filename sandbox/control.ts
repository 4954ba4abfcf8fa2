import type { World } from './world';
import { memberOf } from './world';
import type { Member } from './world/members';

/** What a test asked for the next answers. */
export type Change = {
  operation: string;
  times?: number;
  delayMs?: number;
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

const mostKept = 5_000;

export function createControl() {
  let changes: (Change & { times: number })[] = [];
  let received: Received[] = [];
  return {
    change(change: Change) {
      changes.push({ times: 1, ...change });
    },
    next(operation: string): Partial<Change> {
      const change = changes.find((known) => known.operation === operation && known.times > 0);
      if (change) change.times -= 1;
      return change ?? {};
    },
    record(request: Received) {
      if (received.length === 2 * mostKept) received = received.slice(mostKept);
      received.push(request);
    },
    requests: (operation?: string | null) =>
      operation ? received.filter((request) => request.operation === operation) : received,
    reset() {
      changes = [];
      received = [];
    },
  };
}
