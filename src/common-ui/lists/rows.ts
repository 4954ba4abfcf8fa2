import { answers } from '@/api';
import { store } from '@/core';
import { itemActions, itemSelectors } from './itemSlice';
import type { ListHolder, PagedList } from './pages';

/** For what the server has changed alike: the list follows without asking for its pages again. */
export function rowsOf<Item>({ get, set }: ListHolder<Item>) {
  function change(next: (items: Item[]) => Item[]) {
    answers.outdate();
    set({ ...get(), items: next(get().items) });
  }
  return {
    /** As they are at this moment, whatever was drawn last. */
    getItems: () => get().items,
    /** Adds one in front. */
    addItem(item: Item) {
      change((items) => [item, ...items]);
    },
    changeItem(isMeant: (item: Item) => boolean, changes: Partial<Item>) {
      change((items) => items.map((item) => (isMeant(item) ? { ...item, ...changes } : item)));
    },
    removeItem(isMeant: (item: Item) => boolean) {
      change((items) => items.filter((item) => !isMeant(item)));
    },
  };
}

/** Where the list of a name is kept. */
export const keptList = <Item>(threadId: string): ListHolder<Item> => ({
  get: () => itemSelectors.getListThread(store.getState(), threadId) as PagedList<Item>,
  set: (list) => void store.dispatch(itemActions.setListThread({ threadId, list })),
  subscribe: store.subscribe,
});

/** A list that has a name, for those who aren't on its screen. */
export const itemsListOf = <Item>(threadId: string) => rowsOf(keptList<Item>(threadId));
