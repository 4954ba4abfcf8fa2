export { itemActions, type ItemState } from './itemSlice';
export { List } from './List';
export type { ListProps, ListRef } from './listProps';
export { EGetItemsListStatus, type AskPage, type Page, type PageAsked } from './pages';
export { useItemDetail } from './useItemDetail';
export { useFetchingList, useItemsList } from './useItemsList';
