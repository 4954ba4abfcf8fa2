import { useEffect, useEffectEvent } from 'react';
import { EGetItemsListStatus, useItemDetail } from '@/common-ui';
import { getAvatarByIdCase } from '@/features/sign-in/offers';

const freshFor = 5 * 60_000;
const askedAt = new Map<string, number>();

/** The picture of somebody in a chat. Whoever shows it next has it at once. */
export function useFace(userId: string | undefined): string | undefined {
  const { item, firstLoaded, getItem } = useItemDetail({
    threadId: `chat/face/${userId}`,
    ask: () => getAvatarByIdCase({ fkUserId: Number(userId) }),
  });
  const ask = useEffectEvent((id: string) => {
    if (firstLoaded && Date.now() - (askedAt.get(id) ?? 0) < freshFor) return;
    askedAt.set(id, Date.now());
    getItem(EGetItemsListStatus.BackgroundRefreshing);
  });
  useEffect(() => {
    if (userId) ask(userId);
  }, [userId]);
  return item;
}
