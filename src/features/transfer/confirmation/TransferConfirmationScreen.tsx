import { useRouteParams } from '@/core';
import { usePaymentCards } from '@/domain/cards/usePaymentCards';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { translate } from '@/domain/paying/texts';
import { cardsFor } from '../transfer';
import { ReceiverPanel } from './ReceiverPanel';
import { type Confirmed, useTransferConfirmation } from './useTransferConfirmation';

const headerTitle = translate('payment.paymentConfirm.title');
const testID = 'transfer_confirmation';
const testIDs = { container: testID, cards: testID, total: `${testID}_total`, foot: testID };

function Confirmation(confirmed: Confirmed) {
  const { transfer, cards } = confirmed;
  const { choices, figures, ...payment } = useTransferConfirmation(confirmed);
  const summary = [
    { title: translate('payment.paymentConfirm.subTotal'), amount: transfer.amount },
    { title: translate('payment.paymentConfirm.fee'), amount: figures?.fee ?? 0 },
  ];
  return (
    <PaymentConfirmation
      headerTitle={headerTitle}
      payee={<ReceiverPanel transfer={transfer} />}
      cardList={cards}
      itemSelected={choices.card}
      onSelected={payment.chooseCard}
      summary={summary.filter((line) => line.amount)}
      total={figures?.total}
      grandTotal={figures?.total}
      memoText={transfer.memo}
      isRefresh={payment.isRefreshing}
      onRefresh={payment.refresh}
      isAsking={payment.isAsking}
      isPay={payment.isPaying}
      onProcessPayment={() => void payment.pay()}
      testIDs={testIDs}
    />
  );
}

/** What a transfer comes to, and the button that sends it. */
export default function TransferConfirmationScreen() {
  const { transfer, sourceCard } = useRouteParams<'transferConfirmationScreen'>();
  const { cards: known, isWaiting, askAgain } = usePaymentCards();
  const cards = cardsFor(transfer.receiver, known, sourceCard);
  if (!cards.length && isWaiting)
    return <PaymentConfirmation headerTitle={headerTitle} isLoad testIDs={testIDs} />;
  return (
    <Confirmation
      // Cards that come late are paid with as if they had been there.
      key={String(!!cards.length)}
      transfer={transfer}
      cards={cards}
      sourceCard={sourceCard}
      askCardsAgain={askAgain}
    />
  );
}
