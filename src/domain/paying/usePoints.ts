import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { useAppear } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { paymentShortcutSelectors } from '@/domain/points/balanceSlice';
import { findPoint, getPointRate } from '@/domain/points/pointCases';
import { checkPointRedemptionStatus } from './feeCases';

type Acceptance = {
  /** Pays. Whether points can be spent beside it is another question for each card. */
  card?: CardRecord;
  /** What the payment's own figures say of it. Left out where they don't: then it is asked for. */
  isTold?: boolean;
};

/** What the member can do with points at a merchant. It's asked for beside the payment, which never waits. */
export function usePoints({ fkUser }: StoreInfo, { card, isTold }: Acceptance) {
  const { currentPoint: balance = 0 } = useSelector(paymentShortcutSelectors.getPointShortcut);
  const [rate, setRate] = useState(0);
  useAppear(async () => {
    void findPoint();
    const worth = await getPointRate();
    if (worth.kind === 'accepted') setRate(worth.result);
  });

  const token = card?.tokenValue;
  const [known, setKnown] = useState<{ token: unknown; isAccepted: boolean }>();
  const isKnown = !!known && known.token === token;
  if (isTold !== undefined && !(isKnown && known.isAccepted === isTold))
    setKnown({ token, isAccepted: isTold });
  const ask = useEffectEvent(() =>
    isTold === undefined && fkUser ? checkPointRedemptionStatus({ merchantId: fkUser }) : undefined,
  );
  useEffect(() => {
    let isNewest = true;
    void ask()?.then((status) => {
      if (!isNewest || status.kind !== 'accepted') return;
      // The figures know better.
      setKnown((now) => (now?.token === token ? now : { token, isAccepted: status.result }));
    });
    return () => void (isNewest = false);
  }, [token]);

  return { balance, rate, isAccepted: isKnown && known.isAccepted };
}
