import { useState } from 'react';
import { useItemsList, useSearch } from '@/common-ui';
import { askMerchants, branchOf, getCategory } from '../shoppingCases';
import { usePosition } from './usePosition';

/** In the server's own unit. */
const radius = 10;
const everyCategory = -1;

/** The merchants around a place, narrowed by a keyword and a category. It outlives the tab that shows it. */
export function useNearby() {
  const { place, status, locate } = usePosition();
  const { keyword, row } = useSearch();
  const [categoryId, setCategoryId] = useState(everyCategory);
  const categories = useItemsList({
    threadId: 'shopping/categories',
    ask: getCategory,
    filters: {},
    tell: () => undefined,
  });

  // Who tells no position can still look for a merchant.
  const isNarrowed = !!keyword.trim() || categoryId !== everyCategory;
  const isAsked = !!place || isNarrowed;
  const list = useItemsList({
    threadId: 'shopping/nearby',
    ask: askMerchants,
    idOf: branchOf,
    filters: isAsked
      ? {
          latitude: place?.lat,
          longitude: place?.lng,
          radius,
          categoryId,
          keyword: keyword.trim(),
        }
      : undefined,
  });
  const isLost = !isAsked && status === 'failed';
  return {
    search: row,
    place,
    categories,
    categoryId,
    setCategoryId,
    needsPermission: !isAsked && status === 'refused',
    locate,
    list: {
      ...list,
      ...(isLost && { isWaiting: false, reload: locate }),
    },
  };
}
