import { useEffect, useEffectEvent } from 'react';
import { EGetItemsListStatus, useItemDetail } from '@/common-ui';
import { getAvatarByIdCase } from '@/features/sign-in/offers';
import { steadyNow } from '@/platform/clock';

const freshFor = 5 * 60_000;
const askedAt = new Map<string, number>();

/** The picture of somebody in a chat. Whoever shows it next has it at once. */
export function useFace(userId: string | undefined): string | undefined {
  const { item, firstLoaded, getItem } = useItemDetail({
    threadId: `chat/face/${userId}`,
    ask: () => getAvatarByIdCase({ fkUserId: Number(userId) }),
  });
  const ask = useEffectEvent((id: string) => {
    if (firstLoaded && steadyNow() - (askedAt.get(id) ?? 0) < freshFor) return;
    askedAt.set(id, steadyNow());
    getItem(EGetItemsListStatus.BackgroundRefreshing);
  });
  useEffect(() => {
    if (userId) ask(userId);
  }, [userId]);
  return item;
}
