import { createMembers, type Member } from './members';
import type { Grant, Session } from './sessions';

export type World = {
  /** Of the sandbox, which also serves the world's pictures. */
  address: string;
  /** Whose application asks now, by X_TENANT. */
  tenant: string;
  members: Member[];
  sessions: Session[];
  grants: Grant[];
  /** Makes ids that are the same in every run. */
  nextId(): number;
};

/** One small consistent world: whatever an operation changes, the next question sees. */
export function createWorld(address: string): World {
  let lastId = 100_000;
  return {
    address,
    tenant: 'ondalo',
    members: createMembers(),
    sessions: [],
    grants: [],
    nextId: () => (lastId += 1),
  };
}

export function memberOf({ members }: World, email: unknown): Member | undefined {
  const asked = String(email).trim().toLowerCase();
  return members.find((member) => member.email.toLowerCase() === asked);
}
