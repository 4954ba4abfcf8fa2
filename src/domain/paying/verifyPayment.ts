import { __isOndaloTenant, NavigationService, PopupManager } from '@/core';
import { isCreditCard, type CardRecord } from '@/domain/cards/cardRecord';
import { AllowPaymentEnum } from '@/domain/cards/vocabulary';
import { WalletItem } from '@/domain/cards/WalletItem';
import { translate } from './texts';

const mostAtOnce = 150;

/**
 * Whether a card may pay at all. One that must be verified first leads there; where that can wait, the
 * member may pay this once without.
 */
export async function verifyPayment(
  card: CardRecord | undefined,
  amount: number,
): Promise<boolean> {
  if (!__isOndaloTenant || !card || !isCreditCard(card)) return true;
  const { allowPayment } = new WalletItem(card);
  const { ALLOW, ALLOW_UNKNOWN, ONE_TIME } = AllowPaymentEnum;
  if (allowPayment === ALLOW || allowPayment === ALLOW_UNKNOWN) return true;
  const maySkip = allowPayment === ONE_TIME && amount < mostAtOnce;
  return new Promise((resolve) => {
    const isShown = PopupManager.instance?.show({
      title: translate('payment.scanQr.verifyPaymentTitle'),
      message: translate('payment.scanQr.verifyPaymentMessage'),
      cancelButton: {
        text: translate(`payment.scanQr.${maySkip ? 'btnSkip' : 'btnCancel'}`),
        onPress: () => resolve(maySkip),
      },
      confirmButton: {
        text: translate('payment.scanQr.btnVerify'),
        onPress: () =>
          NavigationService.navigate('verifyCreditCardScreen', {
            cardToken: card.tokenValue ?? '',
          }),
      },
      // Back skips nothing.
      onBack: () => resolve(false),
      onGone: () => resolve(false),
    });
    if (!isShown) resolve(false);
  });
}
