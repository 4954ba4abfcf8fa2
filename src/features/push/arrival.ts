import { loginSuccessAction, memberId, startTask } from '@/core';
import { keyValueStore } from '@/platform/key-value';
import type { PushMessage } from '@/platform/push';

const key = 'push-member';

/** Whose phone this is, and since when. */
function read(): { id?: number; since: number } {
  try {
    return { since: 0, ...JSON.parse(keyValueStore.getString(key) ?? '{}') };
  } catch {
    return { since: 0 };
  }
}

/** Messages carry no member. What came before this one was here was for somebody else. */
export const isOfFormerMember = ({ at = Date.now() }: PushMessage) => at < read().since;

/** Notes when another member takes the phone over. */
export function noteArrivals() {
  startTask({
    actionCreator: loginSuccessAction,
    effect() {
      const { id: former } = read();
      const id = memberId();
      if (id === former) return;
      keyValueStore.set(key, JSON.stringify({ id, since: former === undefined ? 0 : Date.now() }));
    },
  });
}
