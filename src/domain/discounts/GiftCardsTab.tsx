import { useState } from 'react';
import { SearchRow } from '@/common-ui/inputs/search-row';
import { type ListProps, useItemsList } from '@/common-ui/lists';
import { GiftCardListing } from './GiftCardListing';
import { getListGiftCard } from './listCases';

type GiftCardsTabProps = Pick<ListProps<unknown>, 'onScroll'> & {
  /** What is searched for when the tab opens. */
  initialQuery?: string;
  /** Hears of every search, for a caller that keeps it until the tab opens again. */
  onPersistQuery?: (keyword: string) => void;
};

/** All gift cards that are for sale, with a search. Guests see them too. */
export function GiftCardsTab({ initialQuery = '', onPersistQuery, onScroll }: GiftCardsTabProps) {
  const [keyword, setKeyword] = useState(initialQuery);
  const [text, setText] = useState(initialQuery);
  const list = useItemsList({
    threadId: 'giftCards',
    ask: getListGiftCard,
    filters: { keyword, pageSize: 20 },
  });

  function search(wanted: string) {
    setKeyword(wanted);
    onPersistQuery?.(wanted);
  }
  return (
    <>
      <SearchRow
        textInput={text}
        setTextInput={setText}
        onSearch={search}
        onCancel={() => setText(keyword)}
        onClear={(isFocused) => isFocused || search('')}
        testID="searchBar"
      />
      <GiftCardListing list={list} onScroll={onScroll} testID="gift_cards_tab" />
    </>
  );
}
