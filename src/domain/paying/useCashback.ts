import { useEffect, useState } from 'react';
import { showError } from '@/api';
import { pinIsAsked } from '@/common-ui';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { loadCashback } from './feeCases';

type Figures = { grandTotal: number; cashback?: number };

/** The points that a payment earns: told with its figures, or asked for once they are shown. */
export function useCashback(merchant: StoreInfo, figures: Figures | undefined) {
  const [earned, setEarned] = useState<{ figures: Figures; points: number }>();
  useEffect(() => {
    if (!figures || figures.cashback !== undefined) return;
    let isShown = true;
    void loadCashback({ merchant, amount: figures.grandTotal }).then((outcome) => {
      if (!isShown) return;
      if (outcome.kind === 'accepted') setEarned({ figures, points: outcome.result });
      // Nothing covers the PIN.
      else if (!pinIsAsked.get()) showError(outcome);
    });
    return () => void (isShown = false);
  }, [merchant, figures]);
  return figures?.cashback ?? (earned?.figures === figures ? earned?.points : undefined);
}
