import { useState } from 'react';
import { showError } from '@/api';
import { useItemsList } from '@/common-ui';
import type { Biller } from '../flow/bill';
import { addFavoriteMerchant, getListMerchant, removeFavoriteMerchant } from './billerCases';

const pageSize = 20;

/** Those who can be paid, as many as have been scrolled to. */
export function useBillers() {
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  const list = useItemsList({
    ask: getListMerchant,
    filters: { keyword, pageSize },
    // The list says so itself, and offers to try again.
    tell: () => undefined,
  });

  async function toggleFavorite({ profileId, favoriteBillPayable }: Biller) {
    const change = favoriteBillPayable ? removeFavoriteMerchant : addFavoriteMerchant;
    const outcome = await change({ profileId: profileId ?? '' });
    // The list isn't fetched anew: nothing moves under the finger.
    if (outcome.kind === 'accepted')
      list.changeItem((biller) => biller.profileId === profileId, {
        favoriteBillPayable: !favoriteBillPayable,
      });
    else showError(outcome);
  }

  // A biller who moves from one page to another while they are fetched comes twice.
  const billers = list.items.filter(
    ({ profileId }, index, all) =>
      !profileId || all.findIndex((other) => other.profileId === profileId) === index,
  );
  return {
    text,
    setText,
    list,
    billers,
    /** A pull searches too, for what has been typed since. */
    search: () => (text === keyword ? list.reload() : setKeyword(text)),
    toggleFavorite,
  };
}
