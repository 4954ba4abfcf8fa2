import { useState, type Ref } from 'react';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { RefreshControl } from './RefreshControl';

export type ListRef<Item> = FlashListRef<Item>;
export type ListProps<Item> = FlashListProps<Item> & { ref?: Ref<ListRef<Item>> };

/** Gives a list that can be refreshed the application's own way of pulling it. */
export const pullable = <Item,>({ onRefresh, refreshing, ...rest }: ListProps<Item>) => ({
  ...(onRefresh && {
    refreshControl: <RefreshControl refreshing={!!refreshing} onRefresh={onRefresh} />,
  }),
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
