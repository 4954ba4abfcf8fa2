import { useEffect, useState } from 'react';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { loadCashback } from '@/domain/paying/feeCases';
import type { MerchantFigures } from '../way';

/** The points that a payment earns: told with its figures, or asked for once they are shown. */
export function useCashback(merchant: StoreInfo, figures: MerchantFigures | undefined) {
  const [earned, setEarned] = useState<{ figures: MerchantFigures; points: number }>();
  useEffect(() => {
    if (!figures || figures.cashback !== undefined) return;
    let isShown = true;
    void loadCashback({ merchant, amount: figures.grandTotal }).then((outcome) => {
      if (isShown && outcome.kind === 'accepted') setEarned({ figures, points: outcome.result });
    });
    return () => void (isShown = false);
  }, [merchant, figures]);
  return figures?.cashback ?? (earned?.figures === figures ? earned?.points : undefined);
}
