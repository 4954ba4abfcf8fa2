import { moneyOf } from '@/core';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import type { Payer } from '@/domain/paying/useCardPayment';
import { WithPaymentCards } from '@/domain/paying/WithPaymentCards';
import { translate } from '../texts';
import { useGiftCardConfirmation } from './useGiftCardConfirmation';

const headerTitle = translate('giftCardConfirmation.title');

function Confirmation(payer: Payer) {
  const { purchase, currency, figures, cashback, confirmation } = useGiftCardConfirmation(payer);
  const { giftCard, amount, recipient, memo } = purchase;
  const summary = [
    { title: translate('giftCardConfirmation.subtotal'), amount: figures?.grandTotal ?? 0 },
    { title: translate('giftCardConfirmation.fee'), amount: figures?.fee ?? 0 },
  ];
  return (
    <PaymentConfirmation
      {...confirmation}
      headerTitle={headerTitle}
      projectImg={giftCard.imgCard ?? ''}
      resizeMode="contain"
      projectTitle={giftCard.displayName ?? ''}
      projectSubTitle1={moneyOf(amount, currency)}
      projectSubTitle2={translate('giftCardConfirmation.recipientName', {
        // Businesses have no address of their own.
        recipient: recipient.email || (recipient.name ?? ''),
      })}
      currency={currency}
      summary={summary.filter((line) => line.amount)}
      isCashback={cashback > 0}
      cashback={cashback}
      memoText={memo}
    />
  );
}

/** What a gift card comes to, and the button that buys it. */
export default function GiftCardConfirmationScreen() {
  return (
    <WithPaymentCards headerTitle={headerTitle}>
      {(payer) => <Confirmation {...payer} />}
    </WithPaymentCards>
  );
}
