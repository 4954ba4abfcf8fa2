import { signOut } from '@/api';
import {
  type AuthRoot,
  authSelectors,
  deregisterAction,
  endsMembership,
  isSameMember,
  logoutAction,
  startTask,
  store,
} from '@/core';
import { tabs } from '@/platform/tabs';

type Ending = { member: string; isForGood: boolean };

const usernameIn = (root: unknown) => authSelectors.getUsername(root as AuthRoot);

/**
 * Who signs out in one of a browser's tabs, or deletes the account there, means all of them: the others would
 * go on in the member's name, and keep writing down what they know. A session that ran out is its tab's own.
 */
export function endInOtherTabs() {
  // Who has heard it tells nobody: by then the member may have signed in again in the first tab.
  let hears = false;
  startTask({
    matcher: endsMembership,
    effect(action, { getOriginalState }) {
      if (hears) return;
      const member = usernameIn(getOriginalState());
      const isForGood = deregisterAction.match(action);
      const isWanted = logoutAction.match(action) && action.payload?.isWanted;
      if (member && (isForGood || isWanted))
        tabs.tell(JSON.stringify({ member, isForGood } satisfies Ending));
    },
  });
  tabs.hear(async (message) => {
    const { member, isForGood } = JSON.parse(message) as Ending;
    if (!isSameMember(member, usernameIn(store.getState()))) return;
    hears = true;
    if (isForGood) store.dispatch(deregisterAction());
    else await signOut(async () => undefined);
    hears = false;
  });
}
