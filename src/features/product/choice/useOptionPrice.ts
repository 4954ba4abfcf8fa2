import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showError } from '@/api';
import { getProductPriceOptions } from '../productCases';

type Asked = Parameters<typeof getProductPriceOptions>[0];
type Priced = { price: number; discountPrice: number };

/** What the present choice costs. The server is asked at every change. */
export function useOptionPrice(asked: Asked) {
  const question = JSON.stringify(asked);
  const { price, discount } = asked;
  const [answer, setAnswer] = useState<Priced & { to?: string }>({
    price,
    discountPrice: (1 - discount / 100) * price,
  });
  const [isSettling, setSettling] = useState(false);
  const latest = useRef(question);

  async function ask() {
    const outcome = await getProductPriceOptions(asked);
    // Of another choice than the one that is made by now, it says nothing.
    const isCurrent = latest.current === question;
    if (isCurrent && outcome.kind === 'accepted') setAnswer({ ...outcome.result, to: question });
    return { outcome, isCurrent };
  }
  const follow = useEffectEvent(() => void ask());
  useEffect(() => {
    latest.current = question;
    follow();
    return () => void (latest.current = '');
  }, [question]);

  /** Waits for the price of what is chosen, or asks again where none came. */
  async function settlePrice(): Promise<Priced | undefined> {
    setSettling(true);
    const { outcome, isCurrent } = await ask();
    setSettling(false);
    if (!isCurrent) return undefined;
    showError(outcome);
    return outcome.kind === 'accepted' ? outcome.result : undefined;
  }
  return { price: { ...answer, isOld: answer.to !== question }, isSettling, settlePrice };
}
