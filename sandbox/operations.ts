import type { World } from './world';
import type { Member } from './world/members';
import type { Session } from './world/sessions';

export type Input = Record<string, unknown>;

type Question = { input: Input; world: World };
export type MembersQuestion = Question & { member: Member; session: Session };
type AnyonesQuestion = Question & Partial<MembersQuestion>;

/** Members beside `result`, or in its place. */
export class Envelope {
  constructor(readonly members: Record<string, unknown>) {}
}

/** Gives what stands in the envelope's `result`, or an `Envelope`; throws a `Refusal`. */
type Answer<Asked> = (question: Asked) => unknown;

export type Operation = {
  asker: 'member' | 'anyone' | 'newcomer';
  answer: Answer<MembersQuestion>;
};

/** What the sandbox can answer, by root field. */
export const operations = new Map<string, Operation>();

const answering =
  <Asked extends Question>(asker: Operation['asker']) =>
  (answers: Record<string, Answer<Asked>>) => {
    for (const [name, answer] of Object.entries(answers)) {
      if (operations.has(name)) throw new Error(`Two features of the sandbox answer "${name}"`);
      operations.set(name, { asker, answer: answer as unknown as Answer<MembersQuestion> });
    }
  };

export const answerMembers = answering<MembersQuestion>('member');
export const answerAnyone = answering<AnyonesQuestion>('anyone');
/** For those who are just signing in: whatever token they still send is not looked at. */
export const answerNewcomers = answering<Question>('newcomer');
