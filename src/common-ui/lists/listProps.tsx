import { useState, type Ref } from 'react';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { ownKeys } from './ownKeys';
import { RefreshControl } from './RefreshControl';
import { Row } from './Row';

export type ListRef<Item> = FlashListRef<Item>;
export type ListProps<Item> = FlashListProps<Item> & {
  ref?: Ref<ListRef<Item>>;
  /** Where its rows change while a search is typed: what tells one search from another. Each begins at the top. */
  search?: unknown;
};

/**
 * Rises whenever the rows have gone, come back, or are those of another search: where one of them stood before
 * says nothing then.
 */
function useLife(isEmpty: boolean, search: unknown) {
  const [life, setLife] = useState({ isEmpty, search, count: 0 });
  if (life.isEmpty !== isEmpty || life.search !== search)
    setLife({ isEmpty, search, count: life.count + 1 });
  return life.count;
}

/** The list's properties, with keys that hold for one life of its rows. */
export function useLives<Item>({ search, ...props }: ListProps<Item>): ListProps<Item> {
  const { data, keyExtractor: keyOf } = props;
  const life = useLife(!data?.length, search);
  return {
    ...props,
    ...(keyOf && { keyExtractor: (item, index) => `${life} ${keyOf(item, index)}` }),
  };
}

/** As the library is given them: with the application's own way of pulling a list, and rows that all count. */
export const prepared = <Item,>({
  onRefresh,
  refreshing,
  progressViewOffset,
  keyExtractor,
  ...rest
}: ListProps<Item>) => ({
  ...(onRefresh && {
    refreshControl: (
      <RefreshControl {...{ onRefresh, progressViewOffset }} refreshing={!!refreshing} />
    ),
  }),
  ...(keyExtractor && { keyExtractor: ownKeys(rest.data, keyExtractor) }),
  CellRendererComponent: Row,
  ...rest,
});

/**
 * Rows beyond the window are drawn that far, to be there when they are scrolled to. The first frame doesn't
 * wait for them.
 */
export function useReach(reach: number) {
  const [isDrawn, setDrawn] = useState(false);
  return { drawDistance: isDrawn ? reach : 0, onLoad: () => setDrawn(true) };
}
