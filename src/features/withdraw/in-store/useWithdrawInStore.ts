import { useRef, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { NavigationService, useRouteParams } from '@/core';
import { useAppear, withPin } from '@/common-ui';
import { getWithdrawCode } from './withdrawCodeCase';

/** A code needs the PIN, the first one as well as those that follow it. */
export function useWithdrawInStore() {
  const { sourceCard, amountValue } = useRouteParams<'withdrawInStore'>();
  const navigation = useNavigation();
  const amount = Number(amountValue);
  const [code, setCode] = useState<{ text: string; endsAt: number }>();
  const [isAsking, setAsking] = useState(true);

  async function ask() {
    const outcome = await withPin((pin) => getWithdrawCode({ card: sourceCard, amount, pin }));
    setAsking(false);
    if (outcome.kind === 'accepted') setCode(outcome.result);
    // Without the PIN there is nothing to show here.
    else if (outcome.kind === 'closed' && navigation.isFocused()) NavigationService.goBack();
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
    askAgain() {
      setAsking(true);
      void ask();
    },
  };
}
