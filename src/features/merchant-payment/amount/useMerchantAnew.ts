import { useState } from 'react';
import { useAppear } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { askMerchantAnew } from '../merchantAnew';
import { isTerminal, type PaymentTarget } from '../target';

/** The merchant behind a code, as the server knows it each time that the screen is shown. */
export function useMerchantAnew(target: PaymentTarget, card: CardRecord | undefined) {
  const scanned = target.storeInfo;
  const [storeInfo, setStoreInfo] = useState(
    // The new record of a merchant has no city, and a line that vanishes again is worse than none.
    isTerminal(target) ? scanned : { ...scanned, cityName: undefined },
  );
  useAppear(async () => {
    const merchant = await askMerchantAnew(target, card);
    if (merchant) setStoreInfo(merchant);
  });
  return { ...target, storeInfo };
}
