import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAppear } from '@/common-ui';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { paymentShortcutSelectors } from '@/domain/points/balanceSlice';
import { findPoint, getPointRate } from '@/domain/points/pointCases';
import { checkPointRedemptionStatus } from './feeCases';

/**
 * What the member can do with points at a merchant. It's asked for beside the payment, which never waits.
 * `isKnownToAccept` is left out where nobody has said yet whether the merchant takes them.
 */
export function usePoints({ fkUser }: StoreInfo, isKnownToAccept?: boolean) {
  const { currentPoint: balance = 0 } = useSelector(paymentShortcutSelectors.getPointShortcut);
  const [rate, setRate] = useState(0);
  const [isAccepted, setAccepted] = useState(isKnownToAccept);
  useAppear(async () => {
    void findPoint();
    const isUntold = isAccepted === undefined && fkUser;
    const [worth, status] = await Promise.all([
      getPointRate(),
      isUntold ? checkPointRedemptionStatus({ merchantId: fkUser }) : undefined,
    ]);
    if (worth.kind === 'accepted') setRate(worth.result);
    if (status?.kind === 'accepted') setAccepted(status.result);
  });
  return { balance, rate, isAccepted: !!isAccepted };
}
