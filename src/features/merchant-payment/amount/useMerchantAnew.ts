import { useState } from 'react';
import { isOffline } from '@/api';
import { useAppear } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { getMerchantInfoByQRCode, requestPayForTerminal } from '../merchantCases';
import { isTerminal, type PaymentTarget } from '../target';

/** The merchant behind a code, as the server knows it each time that the screen is shown. */
export function useMerchantAnew(target: PaymentTarget, card: CardRecord | undefined) {
  const { qrCode: code = '', storeInfo: scanned } = target;
  const [storeInfo, setStoreInfo] = useState(
    // The new record of a merchant has no city, and a line that vanishes again is worse than none.
    isTerminal(target) ? scanned : { ...scanned, cityName: undefined },
  );
  useAppear(async () => {
    if (isOffline()) return;
    const lookUp = isTerminal(target) ? requestPayForTerminal : getMerchantInfoByQRCode;
    const outcome = await lookUp({ code, card });
    // Without a merchant in it there would be nobody to pay.
    if (outcome.kind === 'accepted' && outcome.result.fkUser) setStoreInfo(outcome.result);
  });
  return { ...target, storeInfo };
}
