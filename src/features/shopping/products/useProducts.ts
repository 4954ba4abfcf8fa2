import { useState } from 'react';
import { AppConfig, type AuthRoot, authSelectors, store } from '@/core';
import { useItemsList, useSearch } from '@/common-ui';
import { askProducts } from '../shoppingCases';

const sorts = {
  PRICE_DESC: { sortField: 'PRICE', sortDirection: 'DESC' },
  PRICE_ASC: { sortField: 'PRICE', sortDirection: 'ASC' },
  NEWEST: { sortField: 'DATE_CREATED', sortDirection: 'DESC' },
  DISCOUNT: { sortField: 'DISCOUNT', sortDirection: 'DESC' },
} as const;
type ProductSort = keyof typeof sorts;

const countryNow = () =>
  authSelectors.getAccountInformation(store.getState<AuthRoot>())?.locale?.alpha2Code ||
  AppConfig.DEFAULT_ALPHA2CODE;

/**
 * What all merchants sell, asked for once the tab is first opened. It outlives the tab. Those that are
 * reduced most come first until the member has chosen.
 */
export function useProducts(isOpen: boolean) {
  const [isWanted, setWanted] = useState(isOpen);
  if (isOpen && !isWanted) setWanted(true);
  const [alpha2Code] = useState(countryNow);
  const [sort, setSort] = useState<ProductSort>();
  const { keyword, row } = useSearch();
  const list = useItemsList({
    threadId: 'shopping/products',
    ask: askProducts,
    filters: isWanted
      ? { ...sorts[sort ?? 'DISCOUNT'], alpha2Code, q: keyword.trim(), pageSize: 20 }
      : undefined,
  });
  return { search: row, sort, setSort, list };
}
