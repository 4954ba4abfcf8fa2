import { keyValueStore } from '@/platform/key-value';

const keyOf = (member: number) => `sentPayment/${member}`;

/**
 * Whether a member's money was sent without a word of it to that member yet. The application may be closed
 * before there is one, the session may end, and others may sign in meanwhile: so it is kept by itself, and
 * under the member's id.
 */
export const sentPayment = {
  isInDoubt: (member: number) => !!keyValueStore.getBoolean(keyOf(member)),
  sent: (member: number) => keyValueStore.set(keyOf(member), true),
  /** The member knows what there is to know. */
  settled: (member: number) => keyValueStore.delete(keyOf(member)),
};
