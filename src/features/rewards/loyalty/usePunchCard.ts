import { useEffect, useState } from 'react';
import { onChange, showError } from '@/api';
import { convertToNumberSafely, useRouteParams } from '@/core';
import { useLatest } from '@/common-ui';
import { punchCardQRCodeDetail } from './loyaltyCases';

/** A punch card at the counter: its code, and its stars as the merchant punches them. */
export function usePunchCard() {
  const card = useRouteParams<'punchCardDetailScreen'>();
  const [code, setCode] = useState<string>();
  const [isAsking, setAsking] = useState(true);
  const [collected, setCollected] = useState(convertToNumberSafely(card.currentBuy));

  async function ask() {
    const outcome = await punchCardQRCodeDetail(card);
    setAsking(false);
    if (outcome.kind === 'accepted') setCode(outcome.result);
    else showError(outcome);
  }
  const askOnce = useLatest(() => void ask());
  useEffect(() => askOnce(), [askOnce]);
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
    code,
    isAsking,
    askAgain() {
      setAsking(true);
      void ask();
    },
    collected,
    all: convertToNumberSafely(card.timeBuy),
  };
}
