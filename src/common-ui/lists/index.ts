export { itemActions } from './itemSlice';
export { List } from './List';
export type { ListProps, ListRef } from './listProps';
export {
  EGetItemsListStatus,
  type AskPage,
  type ItemOf,
  type ItemsListStatus,
  type Page,
  type PageAsked,
} from './pages';
export { RecordScreen } from './RecordScreen';
export { RefreshControl } from './RefreshControl';
export { itemsListOf } from './rows';
export { useItemDetail } from './useItemDetail';
export { useItemsList } from './useItemsList';
export { VerticalList, type VerticalListProps } from './VerticalList';
