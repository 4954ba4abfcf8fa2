import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { type Outcome, showError } from '@/api';
import { store } from '@/core';
import { observable } from '@/platform/observable';
import { useIsMounted } from '../hooks/useIsMounted';
import { useLatest } from '../hooks/useLatest';
import { itemActions, type ItemRoot, itemSelectors } from './itemSlice';
import {
  type AskPage,
  EGetItemsListStatus,
  type Filters,
  type ItemsListStatus,
  type ListHolder,
  loadFirstPage,
  loadNextPage,
  noItems,
  type PagedList,
  renewItems,
} from './pages';

type Options<Item, Asked> = {
  ask: AskPage<Item, Asked>;
  /**
   * What the member has chosen; `{}` where there is nothing to choose. With it the list loads by itself:
   * when it is first drawn, and anew when this changes. What depends on the moment belongs into `ask`.
   */
  filters?: Filters<Asked>;
  /** Tells a member who is still there how a loading ended: of a failure in a popup when left out. */
  tell?: (outcome: Outcome<unknown>) => void;
};

/** Loads the first page, for a search or filters where there are any. */
type Refresh<Asked> = (
  ...given: object extends Filters<Asked>
    ? [filters?: Filters<Asked>, status?: ItemsListStatus]
    : [filters: Filters<Asked>, status?: ItemsListStatus]
) => void;

function usePages<Item, Asked>(
  list: PagedList<Item>,
  holder: ListHolder<Item>,
  { ask, filters: chosen, tell = showError }: Options<Item, Asked>,
) {
  const isMounted = useIsMounted();
  // Who has gone on meanwhile has something else to read, or to pay.
  const tellWhoStays = (outcome?: Outcome<unknown>) => outcome && isMounted() && tell(outcome);
  const refresh = useLatest(
    (filters?: Filters<Asked>, status: ItemsListStatus = EGetItemsListStatus.ManualRefreshing) =>
      void loadFirstPage(holder, ask, filters ?? {}, status).then(tellWhoStays),
  );

  const follow = useEffectEvent(() => {
    if (chosen) refresh(chosen, EGetItemsListStatus.BackgroundRefreshing);
  });
  const chosenNow = JSON.stringify(chosen);
  useEffect(() => follow(), [chosenNow]);

  const { items, firstLoaded, pagination, error, failed, status } = list;
  const isIdle = status === EGetItemsListStatus.Idle;
  return {
    items,
    firstLoaded,
    pagination,
    error,
    /** Nothing is known yet, but an answer may come. */
    isWaiting: !firstLoaded && !(isIdle && failed),
    hasNextPageFailed: isIdle && failed === EGetItemsListStatus.LoadingMore,
    loadingMore: status === EGetItemsListStatus.LoadingMore,
    manualRefreshing: status === EGetItemsListStatus.ManualRefreshing,
    backgroundRefreshing: status === EGetItemsListStatus.BackgroundRefreshing,
    refresh: refresh as Refresh<Asked>,
    /** Asks again for what is shown, or should be. */
    reload: useLatest((status?: ItemsListStatus) =>
      refresh(holder.get().filters as Filters<Asked>, status),
    ),
    /** For after a change to one of the items: the list stays as long as it is. */
    renewItems: useLatest(() => void renewItems(holder, ask)),
    /** Asks with the filters of what is shown. */
    loadMore: useLatest(() => void loadNextPage(holder, ask).then(tellWhoStays)),
  };
}

/**
 * A list of the server's, page by page, kept under its name until the member goes: a screen that opens
 * again shows at once what it had, and every screen that names the list shows the same.
 */
export function useItemsList<Item, Asked>({
  threadId,
  ...options
}: Options<Item, Asked> & { threadId: string }) {
  const list = useSelector((root: ItemRoot) => itemSelectors.getListThread(root, threadId));
  const holder = {
    get: () => itemSelectors.getListThread(store.getState(), threadId) as PagedList<Item>,
    set: (next: PagedList<Item>) =>
      void store.dispatch(itemActions.setListThread({ threadId, list: next })),
  };
  return {
    ...usePages(list as PagedList<Item>, holder, options),
    deleteThread: useLatest(() => void store.dispatch(itemActions.deleteListThread({ threadId }))),
  };
}

/** The same for a list that nobody else shows: it goes with its screen. */
export function useFetchingList<Item, Asked>(options: Options<Item, Asked>) {
  const [holder] = useState(() => observable(noItems<Item>()));
  const list = useSyncExternalStore(holder.subscribe, holder.get);
  return usePages(list, holder, options);
}
