import type { ReactNode } from 'react';
import { type ListProps, SearchRow, useItemsList, useSearch } from '@/common-ui';
import { GiftCardListing } from './GiftCardListing';
import { getListGiftCard } from './giftCardCases';

type GiftCardsTabProps = Pick<
  ListProps<unknown>,
  'renderScrollComponent' | 'ListHeaderComponent' | 'progressViewOffset'
> & {
  /** Puts the search where the caller has it. */
  renderAbove?: (search: ReactNode) => ReactNode;
  /** What is searched for when the tab opens. */
  initialQuery?: string;
  /** Hears of every search, for a caller that keeps it until the tab opens again. */
  onPersistQuery?: (keyword: string) => void;
};

/** All gift cards that are for sale, with a search. Guests see them too. */
export function GiftCardsTab({
  initialQuery,
  onPersistQuery,
  renderAbove = (search) => search,
  ...scroller
}: GiftCardsTabProps) {
  const { keyword, row } = useSearch(initialQuery, onPersistQuery);
  const list = useItemsList({
    threadId: 'giftCards',
    ask: getListGiftCard,
    filters: { keyword, pageSize: 20 },
  });
  return (
    <>
      {renderAbove(<SearchRow {...row} testID="searchBar" />)}
      <GiftCardListing list={list} {...scroller} testID="gift_cards_tab" />
    </>
  );
}
