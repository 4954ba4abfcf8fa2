import { useSelector } from 'react-redux';
import { authSelectors, isConnectedSelector } from '@/core';
import { useItemsList } from '@/common-ui';
import { getStory } from '../homeCases';
import { shown } from '../homeSlice';

/** The stories, which grow at the end of the screen. Guests have none. */
export function useStories(isShown: boolean) {
  const isWanted = !!useSelector(authSelectors.isLoggedIn) && isShown;
  const isConnected = useSelector(isConnectedSelector);
  const known = useSelector(shown('featuredStories'));
  const list = useItemsList({
    threadId: 'homeTab/stories',
    ask: getStory,
    idOf: ({ idNews }) => idNews,
    filters: isWanted && isConnected ? {} : undefined,
    tell: () => undefined,
  });
  const items = list.firstLoaded ? list.items : (known ?? []);
  return {
    stories: isWanted ? items : [],
    isWaiting: isWanted && isConnected && !items.length && list.isWaiting,
    hasFailed: isWanted && isConnected && !items.length && !list.firstLoaded && !list.isWaiting,
    isGrowing: list.loadingMore,
    reload: () => isWanted && list.reload(),
    loadMore: () => isWanted && !list.hasNextPageFailed && list.loadMore(),
  };
}
