import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useLatest } from '@/common-ui';
import { paymentShortcutSelectors } from '@/domain/points/balanceSlice';
import { findPoint, getPointRate } from '@/domain/points/pointCases';
import { checkPointRedemptionStatus } from '@/domain/paying/feeCases';
import type { PaymentTarget } from '../target';
import type { MerchantFigures } from '../way';

/** What the member can do with points here. It's asked for once, beside the payment, which never waits. */
export function usePoints({ storeInfo: { fkUser } }: PaymentTarget, figures: MerchantFigures) {
  const { currentPoint: balance = 0 } = useSelector(paymentShortcutSelectors.getPointShortcut);
  const [rate, setRate] = useState(0);
  const [isAccepted, setAccepted] = useState(figures.isAcceptPointRedemption);
  const ask = useLatest(async () => {
    void findPoint();
    const isUntold = isAccepted === undefined && fkUser;
    const [worth, status] = await Promise.all([
      getPointRate(),
      isUntold ? checkPointRedemptionStatus({ merchantId: fkUser }) : undefined,
    ]);
    if (worth.kind === 'accepted') setRate(worth.result);
    if (status?.kind === 'accepted') setAccepted(status.result);
  });
  useEffect(() => void ask(), [ask]);
  return { balance, rate, isAccepted: !!isAccepted };
}
