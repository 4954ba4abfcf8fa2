import { useState, type Ref } from 'react';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { ownKeys } from './ownKeys';
import { RefreshControl } from './RefreshControl';
import { Row } from './Row';

export type ListRef<Item> = FlashListRef<Item>;
export type ListProps<Item> = FlashListProps<Item> & { ref?: Ref<ListRef<Item>> };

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
