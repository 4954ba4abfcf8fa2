import { useEffect, useState } from 'react';
import { onChange, showError } from '@/api';
import { convertToNumberSafely, useRouteParams } from '@/core';
import { useItemDetail } from '@/common-ui';
import { punchCardQRCodeDetail } from './loyaltyCases';

/** A punch card at the counter: its code, and its stars as the merchant punches them. */
export function usePunchCard() {
  const card = useRouteParams<'punchCardDetailScreen'>();
  const [collected, setCollected] = useState(convertToNumberSafely(card.currentBuy));
  const { item, isWaiting, getItem } = useItemDetail({
    ask: () => punchCardQRCodeDetail(card),
    renewOn: [],
    tell: showError,
  });
  useEffect(
    () =>
      onChange(['refreshPunchCardList'], ({ countBuy }) => {
        // A message may not say how many there are now.
        if (Number(countBuy) > 0) setCollected(Number(countBuy));
      }),
    [],
  );

  return {
    card,
    code: item?.generationCode,
    isAsking: isWaiting,
    askAgain: () => getItem(),
    collected,
    all: convertToNumberSafely(card.timeBuy),
  };
}
