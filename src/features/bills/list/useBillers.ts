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
    idOf: ({ profileId }) => profileId,
    renewsAtOnce: true,
    filters: { keyword, pageSize },
    // The list says so itself, and offers to try again.
    tell: () => undefined,
  });

  async function toggleFavorite({ profileId, favoriteBillPayable }: Biller) {
    const change = favoriteBillPayable ? removeFavoriteMerchant : addFavoriteMerchant;
    const outcome = await change({ profileId: profileId ?? '' });
    if (outcome.kind !== 'accepted') return showError(outcome);
    list.changeItem((biller) => biller.profileId === profileId, {
      favoriteBillPayable: !favoriteBillPayable,
    });
    list.renew();
  }

  return {
    text,
    setText,
    list,
    /** A pull searches too, for what has been typed since. */
    search: () => (text === keyword ? list.reload() : setKeyword(text)),
    toggleFavorite,
  };
}
