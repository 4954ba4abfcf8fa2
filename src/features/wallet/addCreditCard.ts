import { showError } from '@/api';
import {
  authSelectors,
  NavigationService,
  PopupManager,
  store,
  type AuthRoot,
  type PopupOptions,
} from '@/core';
import { getCardList } from '@/domain/cards/cardCases';
import { isCreditCard } from '@/domain/cards/cardRecord';
import { getCardListState } from '@/domain/cards/paymentSlice';
import { KYCStatus } from '@/domain/identity/status';

import { getKycStatusCase } from '@/features/sign-in/offers';
import { readCard } from './readCard';
import { translate } from './texts';
import { CreditCardVerificationMethodEnum, getCreditCardConfiguration } from './walletCases';

type Root = AuthRoot & Parameters<typeof getCardListState>[0];
const root = () => store.getState<Root>();

const tell = (message: string, options?: PopupOptions) =>
  void PopupManager.instance?.show({
    message,
    confirmButton: { text: translate('ok') },
    ...options,
  });

function askForVerification(kycStatus: string) {
  const title = translate('wallet.addCreditCard.titleKycVerify');
  if (kycStatus === KYCStatus.PENDING)
    return tell(translate('wallet.addCreditCard.msgKycPending'), { title });
  return tell(translate('wallet.addCreditCard.msgKycFail'), {
    title,
    cancelButton: { text: translate('cancel') },
    confirmButton: {
      text: translate('wallet.addCreditCard.btnGetKYCVerified'),
      onPress: () => NavigationService.navigate('kycBenefitsScreen', { kycStatus }),
    },
  });
}

/**
 * Leads to the form for another credit card, or says why there can't be one. Who has gone on meanwhile
 * is left alone.
 */
export async function addCreditCard(isStillHere: () => boolean) {
  // How many there are is for the server to say; where it doesn't, those that are known count.
  const [asked] = await Promise.all([getCreditCardConfiguration(), getCardList()]);
  if (!isStillHere()) return;
  if (asked.kind !== 'accepted') return showError(asked);
  const configuration = asked.result;
  if (!configuration || configuration.isCreditCardSupported === false)
    return tell(translate('validationMessages.addcc004'));

  if (configuration.kycLevelRequired === 'LEVEL2') {
    const userId = authSelectors.getAccountInformation(root())?.idUsers;
    const kyc = await getKycStatusCase({ userId });
    if (!isStillHere()) return;
    if (kyc.kind !== 'accepted') return showError(kyc);
    if (kyc.result !== KYCStatus.APPROVED_VERIFIED) return askForVerification(kyc.result);
  }

  const limit = configuration.limitCreditCard;
  if (getCardListState(root()).filter(isCreditCard).length >= (limit ?? 0))
    return tell(translate('validationMessages.standard084', { numberCards: limit ?? 1 }));

  const isRead =
    configuration.creditCardVerificationMethod === CreditCardVerificationMethodEnum.OCR;
  if (isRead && !(await readCard(configuration))) return;
  NavigationService.navigate('creditCardInformationScreen');
}
