import { useState } from 'react';
import { showError } from '@/api';
import { useFetchingList } from '@/common-ui';
import type { Biller } from '../flow/bill';
import { addFavoriteMerchant, getListMerchant, removeFavoriteMerchant } from './billerCases';

const pageSize = 20;

/** Those who can be paid, as many as have been scrolled to. */
export function useBillers() {
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  const list = useFetchingList({
    ask: getListMerchant,
    filters: { keyword, pageSize },
    // The list says so itself, and offers to try again.
    tell: () => undefined,
  });

  async function toggleFavorite({ profileId, favoriteBillPayable }: Biller) {
    const change = favoriteBillPayable ? removeFavoriteMerchant : addFavoriteMerchant;
    const outcome = await change({ profileId: profileId ?? '' });
    if (outcome.kind === 'accepted') list.renewItems();
    else showError(outcome);
  }

  // A biller who moves from one page to another while they are fetched comes twice.
  const seen = new Set<unknown>();
  const billers = list.items.filter(({ profileId }) => {
    const isNew = !profileId || !seen.has(profileId);
    seen.add(profileId);
    return isNew;
  });
  return { text, setText, search: () => setKeyword(text), list, billers, toggleFavorite };
}
