import { isOffline, type Outcome } from '@/api';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { getInfoMerchant } from '@/domain/merchants/storeCases';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { getMerchantInfoByQRCode, requestPayForTerminal } from './merchantCases';
import { isTerminal, type PaymentTarget } from './target';

/** Without a merchant in it there would be nobody to pay. */
const hasMerchant = (outcome: Outcome<StoreInfo>) =>
  outcome.kind === 'accepted' && !!outcome.result.fkUser;

/** The merchant as the server knows it now. */
export async function findMerchant(
  target: PaymentTarget,
  card: CardRecord | undefined,
): Promise<Outcome<StoreInfo>> {
  const { qrCode: code, storeInfo } = target;
  if (code) {
    const lookUp = isTerminal(target) ? requestPayForTerminal : getMerchantInfoByQRCode;
    const outcome = await lookUp({ code, card });
    // A till's code may be good for one look-up.
    if (hasMerchant(outcome)) return outcome;
  }
  const { fkUser, idPlims, terminalId } = storeInfo;
  const outcome = await getInfoMerchant({ fkUser: fkUser ?? -1, idPlims });
  if (outcome.kind !== 'accepted') return outcome;
  // The shop doesn't know which of its tills was scanned.
  if (hasMerchant(outcome)) return { ...outcome, result: { ...outcome.result, terminalId } };
  return { kind: 'refused', failure: new Error('The answer has no merchant') };
}

/** The same where nobody waits for it: without an answer there is none. */
export async function askMerchantAnew(target: PaymentTarget, card: CardRecord | undefined) {
  if (isOffline()) return undefined;
  const outcome = await findMerchant(target, card);
  return outcome.kind === 'accepted' ? outcome.result : undefined;
}
