import { useState } from 'react';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { askMerchantAnew } from '../merchantAnew';
import type { PaymentTarget } from '../target';

/** Whom the payment goes to. That stays; what the merchant takes off may change until it is paid. */
export function useTarget(given: PaymentTarget) {
  const [target, setTarget] = useState(given);
  return {
    target,
    async askTargetAgain(card: CardRecord | undefined) {
      const { storeInfo } = target;
      const { storeDiscount } = (await askMerchantAnew(target, card)) ?? storeInfo;
      if (storeDiscount !== storeInfo.storeDiscount)
        setTarget({ ...target, storeInfo: { ...storeInfo, storeDiscount } });
    },
  };
}
