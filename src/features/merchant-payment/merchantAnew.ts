import { isOffline } from '@/api';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { getInfoMerchant } from '@/domain/merchants/storeCases';
import { getMerchantInfoByQRCode, requestPayForTerminal } from './merchantCases';
import { isTerminal, type PaymentTarget } from './target';

/** The merchant as the server knows it now. Nobody waits for it: without an answer there is none. */
export async function askMerchantAnew(target: PaymentTarget, card: CardRecord | undefined) {
  if (isOffline()) return undefined;
  const { qrCode: code, storeInfo } = target;
  const { fkUser, idPlims } = storeInfo;
  const lookUp = isTerminal(target) ? requestPayForTerminal : getMerchantInfoByQRCode;
  const outcome = await (code
    ? lookUp({ code, card })
    : getInfoMerchant({ fkUser: fkUser ?? -1, idPlims }));
  // Without a merchant in it there would be nobody to pay.
  return outcome.kind === 'accepted' && outcome.result.fkUser ? outcome.result : undefined;
}
