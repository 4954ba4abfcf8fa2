import { usePaymentCards } from '@/domain/cards/usePaymentCards';
import { moneyOf } from '@/domain/paying/OrderItemSelect';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { translate } from '../texts';
import { type Confirmed, useGiftCardConfirmation } from './useGiftCardConfirmation';

const headerTitle = translate('giftCardConfirmation.title');

function Confirmation(confirmed: Confirmed) {
  const { purchase, figures, cashback, ...payment } = useGiftCardConfirmation(confirmed);
  const { giftCard, amount, recipient, memo } = purchase;
  const summary = [
    { title: translate('giftCardConfirmation.subtotal'), amount: figures?.grandTotal ?? 0 },
    { title: translate('giftCardConfirmation.fee'), amount: figures?.fee ?? 0 },
  ];
  return (
    <PaymentConfirmation
      headerTitle={headerTitle}
      projectImg={giftCard.imgCard ?? ''}
      resizeMode="contain"
      projectTitle={giftCard.displayName ?? ''}
      projectSubTitle1={moneyOf(amount)}
      projectSubTitle2={translate('giftCardConfirmation.recipientName', {
        // Businesses have no address of their own.
        recipient: recipient.email || (recipient.name ?? ''),
      })}
      cardList={confirmed.cards}
      itemSelected={payment.choices.card}
      onSelected={payment.chooseCard}
      summary={summary.filter((line) => line.amount)}
      total={figures?.total}
      grandTotal={figures?.total}
      isCashback={cashback > 0}
      cashback={cashback}
      memoText={memo}
      isRefresh={payment.isRefreshing}
      onRefresh={payment.refresh}
      isAsking={payment.isAsking}
      isPay={payment.isPaying}
      onProcessPayment={() => void payment.pay()}
    />
  );
}

/** What a gift card comes to, and the button that buys it. */
export default function GiftCardConfirmationScreen() {
  const { cards, isWaiting, askAgain } = usePaymentCards();
  if (!cards.length && isWaiting) return <PaymentConfirmation headerTitle={headerTitle} isLoad />;
  // Cards that come late are paid with as if they had been there.
  return <Confirmation key={String(!!cards.length)} cards={cards} askCardsAgain={askAgain} />;
}
