import { __isOndaloTenant, NavigationService, PopupManager } from '@/core';
import { isCreditCard, type CardRecord } from '@/domain/cards/cardRecord';
import { AllowPaymentEnum } from '@/domain/cards/vocabulary';
import { WalletItem } from '@/domain/cards/WalletItem';
import { translate } from './texts';

const mostAtOnce = 150;

/** Whether a card may pay at all. One that must be verified first leads there. */
export function verifyPayment(card: CardRecord | undefined, amount: number): boolean {
  if (!__isOndaloTenant || !card || !isCreditCard(card)) return true;
  const { allowPayment } = new WalletItem(card);
  const { ALLOW, ALLOW_UNKNOWN, ONE_TIME } = AllowPaymentEnum;
  if (allowPayment === ALLOW || allowPayment === ALLOW_UNKNOWN) return true;
  const maySkip = allowPayment === ONE_TIME && amount < mostAtOnce;
  PopupManager.instance?.show({
    title: translate('payment.scanQr.verifyPaymentTitle'),
    message: translate('payment.scanQr.verifyPaymentMessage'),
    cancelButton: { text: translate(`payment.scanQr.${maySkip ? 'btnSkip' : 'btnCancel'}`) },
    confirmButton: {
      text: translate('payment.scanQr.btnVerify'),
      onPress: () =>
        NavigationService.navigate('verifyCreditCardScreen', { cardToken: card.tokenValue ?? '' }),
    },
  });
  return false;
}
