import { FlashList } from '@shopify/flash-list';
import { prepared, useReach, type ListProps } from './listProps';

/** Every long list: only the rows near its window are drawn. Its parent gives it its size. */
export const List = <Item,>(props: ListProps<Item>) => (
  <FlashList {...useReach(250)} {...prepared(props)} />
);
