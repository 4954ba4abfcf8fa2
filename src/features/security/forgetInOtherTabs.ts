import {
  type AuthRoot,
  authSelectors,
  deregisterAction,
  isSameMember,
  startTask,
  store,
} from '@/core';
import { tabs } from '@/platform/tabs';

const usernameIn = (root: unknown) => authSelectors.getUsername(root as AuthRoot);

/** A browser's other tabs remember the member of a deleted account as well, and would keep writing it down. */
export function forgetInOtherTabs() {
  startTask({
    actionCreator: deregisterAction,
    effect(_action, { getOriginalState }) {
      const gone = usernameIn(getOriginalState());
      if (gone) tabs.tell(gone);
    },
  });
  tabs.hear((gone) => {
    if (isSameMember(gone, usernameIn(store.getState()))) store.dispatch(deregisterAction());
  });
}
