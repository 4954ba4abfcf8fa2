import {
  AppCounterActions,
  endsMembership,
  isConnectedSelector,
  memberId,
  setDeviceTokenAction,
  startTask,
  store,
} from '@/core';
import { appLifecycle } from '@/platform/app-lifecycle';
import type { PushMessage } from '@/platform/push';
import { type ChatRoot, latestFirst } from './chatSlice';
import { getOutbox, type OutboxRoot } from './outboxSlice';

type Root = ChatRoot & OutboxRoot & Parameters<typeof isConnectedSelector>[0];

const load = () => import('./service');
let service: ReturnType<typeof load> | undefined;

/** Opens the member's chat, unless it is open. Its code comes with it. */
export async function startChat() {
  if (memberId() <= 0) return;
  service ??= load();
  (await service).startChat();
}

/** What was pushed, in words that can be read. */
export const readChatPush = async (message: PushMessage) =>
  (await import('./readPush')).readPush(message);

/** What others call the member from now on. */
export async function nameInChat({
  fname,
  lname,
}: {
  fname?: string | null;
  lname?: string | null;
}) {
  (await service)?.rename([fname, lname].filter(Boolean).join(' '));
}

const unreadIn = (root: unknown) =>
  latestFirst((root as Root).chatState.conversations).reduce((sum, { unread }) => sum + unread, 0);

/** What the member has written and nobody has got yet goes with a sign-out. */
export const hasUnsent = () => getOutbox(store.getState<OutboxRoot>()).length > 0;

let letGo: (() => void) | undefined;

/** What was picked in a browser's page goes with the page. */
export const hasUnsentFile = (root = store.getState<OutboxRoot>()) =>
  getOutbox(root).some(({ file }) => file);

/** Nobody closes it unasked before that is sent. */
function keepFiles(root: Root) {
  letGo?.();
  letGo = hasUnsentFile(root) ? appLifecycle.keepOpen() : undefined;
}

/** Keeps the chat in step with the member and the device, and its badge with the chat. */
export function followChat() {
  startTask({ matcher: endsMembership, effect: async () => (await service)?.stopChat() });
  startTask({
    predicate: (_action, now, before) =>
      isConnectedSelector(now as Root) && !isConnectedSelector(before as Root),
    effect: async () => (await service)?.wakeChat(),
  });
  startTask({
    actionCreator: setDeviceTokenAction,
    effect: async () => (await service)?.registerDevice(),
  });
  startTask({
    predicate: (_action, now, before) => getOutbox(now as Root) !== getOutbox(before as Root),
    effect: (_action, { getState }) => keepFiles(getState() as Root),
  });
  startTask({
    predicate: (_action, now, before) =>
      (now as Root).chatState.conversations !== (before as Root).chatState.conversations,
    effect: (_action, { dispatch, getState }) =>
      void dispatch(AppCounterActions.updateMessageUnread({ messageUnread: unreadIn(getState()) })),
  });
}
