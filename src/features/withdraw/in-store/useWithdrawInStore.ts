import { useRef, useState } from 'react';
import { NavigationService, useRouteParams } from '@/core';
import { useAppear, useWhenInFront, withPin } from '@/common-ui';
import { getWithdrawCode } from './withdrawCodeCase';

/** A code needs the PIN, the first one as well as those that follow it. */
export function useWithdrawInStore() {
  const { sourceCard, amountValue } = useRouteParams<'withdrawInStore'>();
  const whenInFront = useWhenInFront();
  const amount = Number(amountValue);
  const [code, setCode] = useState<{ text: string; endsAt: number }>();
  const [isAsking, setAsking] = useState(true);
  const isBusy = useRef(false);

  async function ask() {
    // A second drawer would close the first, and with it this screen.
    if (isBusy.current) return;
    isBusy.current = true;
    setAsking(true);
    const outcome = await withPin((pin) => getWithdrawCode({ card: sourceCard, amount, pin }));
    isBusy.current = false;
    setAsking(false);
    if (outcome.kind === 'accepted') setCode(outcome.result);
    // Without the PIN there is nothing to show here.
    else if (outcome.kind === 'closed') whenInFront(NavigationService.goBack);
  }
  const hasAsked = useRef(false);
  useAppear(() => {
    if (!hasAsked.current) void ask();
    hasAsked.current = true;
  });

  return {
    sourceCard,
    amount,
    code,
    isAsking,
    askAgain: () => void ask(),
  };
}
