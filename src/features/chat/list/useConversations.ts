import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { unUnicodeMatch } from '@/core';
import { openChat } from '@/domain/connections/openChat';
import type { RecipientRecord } from '@/domain/recipients/recipient';
import { chatSelectors, type Conversation, latestFirst } from '../chatSlice';
import { learnAbout } from '../conversations';
import { namesOf } from '../names';
import { wakeChat } from '../service';

const isWith =
  (name: string) =>
  ({ others = [] }: Conversation) =>
    unUnicodeMatch(namesOf(others), name);

/** The member's conversations, and the search among them. */
export function useConversations() {
  const { conversations, progress } = useSelector(chatSelectors.getState);
  const [search, setSearch] = useState('');
  const [isChoosing, setChoosing] = useState(false);
  const [isLearning, setLearning] = useState(false);
  const all = useMemo(() => latestFirst(conversations), [conversations]);
  const items = search ? all.filter(isWith(search)) : all;

  /** Only those that were in sight are known by name before somebody is looked for. */
  async function find(text: string) {
    setSearch(text);
    const unknown = all.filter(({ others }) => !others);
    if (!text || isLearning || !unknown.length) return;
    setLearning(true);
    await learnAbout(unknown);
    setLearning(false);
  }
  return {
    search,
    setSearch: (text: string) => void find(text),
    /** In the words of the kit's lists. */
    list: {
      items,
      firstLoaded: progress === 'loaded',
      isWaiting: progress === 'waiting' || (isLearning && !items.length),
      hasNextPageFailed: false,
      loadingMore: false,
      manualRefreshing: false,
      reload: wakeChat,
      loadMore: () => undefined,
    },
    /** Somebody new is being looked for. */
    isChoosing,
    setChoosing,
    talkTo({ fkUser, name, imageUrl }: RecipientRecord) {
      setChoosing(false);
      openChat({ fkUser, plimName: name, imageMedium: imageUrl });
    },
  };
}
