import { useEffect, useMemo, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { authSelectors, getAppState, NavigationService, store, useRouteParams } from '@/core';
import { drawThread } from '../bubbles';
import { chatActions, chatSelectors, conversationWith, partnersIn, platform } from '../chatSlice';
import { introduce, loadNewest, loadOlder, lookFor, markRead } from '../conversations';
import { isToBeNamed, nameIn, titleOf } from '../names';
import { type Address, getOutbox, isFor } from '../outboxSlice';
import { wakeChat } from '../service';
import { useFace } from '../useFace';

/** The conversation that the screen was opened for, and the one who is talked to. */
function useConversation() {
  const { conversationId, users = [] } = useRouteParams<'chatConversationMessagesListScreen'>();
  const me = String(useSelector(authSelectors.getAccountInformation)?.idUsers ?? '');
  const conversations = useSelector(chatSelectors.getConversations);
  const others = users.filter(({ id }) => id !== me);
  const known = conversationId
    ? conversations[conversationId]
    : others[0] && conversationWith(conversations, me, others[0].id);
  const partners = known ? partnersIn(known, me) : [];
  const isAlone = known?.others?.length === 0;
  const members = partners.length && !(isAlone && others.length) ? partners : others;
  const userId = members[0]?.id;
  const face = useFace(userId);
  // Until it is known who takes part, the title may still come.
  const name = members.length || known?.others ? titleOf(members) : '';
  return {
    me,
    id: known?.id ?? conversationId,
    conversation: known,
    /** The one who can be paid here. Anybody may bring a third one in, even one without a name. */
    userId: members.length === 1 ? userId : undefined,
    isOneWay: known?.isOneWay ?? known?.createdBy === platform,
    name,
    nameOf: (author: string) => nameIn(members, author),
    isToBeNamed: (author: string) => isToBeNamed(members, me, author),
    avatar: face ?? others[0]?.avatarUrl ?? undefined,
    /** Who is still to be brought in, or to get a conversation at all. */
    newUserId: others[0]?.id ?? (isAlone ? partners[0]?.id : undefined),
    newName: others[0] && name,
  };
}

export function useThread() {
  const { id, newUserId, newName, conversation, ...rest } = useConversation();
  const isInFront = useIsFocused();
  const isSeen = useSelector(getAppState) !== 'background' && isInFront;
  const { progress, secretKey } = useSelector(chatSelectors.getState);
  const thread = useSelector((root: Parameters<typeof chatSelectors.getThread>[0]) =>
    chatSelectors.getThread(root, id),
  );
  const outbox = useSelector(getOutbox);
  const [loaded, setLoaded] = useState<string>();
  const [isGrowing, setGrowing] = useState(false);

  // Such as one that was pushed to somebody who has left.
  const isNobodys = id ? loaded === id && !thread && !conversation : !newUserId;
  useEffect(() => {
    if (isNobodys && isInFront) NavigationService.navigate('MessageTab', { isNeedNavigate: true });
  }, [isNobodys, isInFront]);
  useEffect(() => {
    if (progress === 'loaded' && !id && newUserId) void lookFor(newUserId);
  }, [progress, id, newUserId]);
  useEffect(() => void (conversation && introduce(conversation)), [conversation]);
  useEffect(() => {
    if (progress === 'loaded' && id) void loadNewest(id).then(() => setLoaded(id));
  }, [progress, id]);
  useEffect(() => {
    if (!isSeen) return;
    store.dispatch(chatActions.setOpen(id));
    return () => void store.dispatch(chatActions.setOpen(undefined));
  }, [id, isSeen]);
  const unread = conversation?.unread ?? 0;
  useEffect(() => {
    if (id && isSeen && unread > 0) void markRead(id);
  }, [id, isSeen, unread]);

  const to: Address = useMemo(
    () => ({ conversationId: id, userId: newUserId, name: newName }),
    [id, newUserId, newName],
  );
  const bubbles = useMemo(
    () =>
      drawThread(
        thread?.messages ?? [],
        outbox.filter((message) => isFor(message, to)),
        secretKey,
      ),
    [thread, outbox, to, secretKey],
  );
  // What is at hand is shown, whatever becomes of the rest.
  const isAtHand = !!bubbles.length || !!thread || !id;
  const hasEnded = loaded === id || progress === 'failed';
  return {
    ...rest,
    id,
    to,
    bubbles,
    isWaiting: !isAtHand && !hasEnded,
    hasFailed: !isAtHand && hasEnded,
    isEmpty: !bubbles.length && isAtHand,
    isGrowing,
    async grow() {
      if (!id || thread?.isWhole || isGrowing) return;
      setGrowing(true);
      await loadOlder(id);
      setGrowing(false);
    },
    async reload() {
      if (progress === 'failed') wakeChat();
      if (!id || progress !== 'loaded') return;
      setLoaded(undefined);
      await loadNewest(id);
      setLoaded(id);
    },
  };
}
