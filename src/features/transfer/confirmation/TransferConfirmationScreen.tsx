import { useRouteParams } from '@/core';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { translate } from '@/domain/paying/texts';
import type { Payer } from '@/domain/paying/useCardPayment';
import { WithPaymentCards } from '@/domain/paying/WithPaymentCards';
import { cardsFor } from '../transfer';
import { ReceiverPanel } from './ReceiverPanel';
import { useTransferConfirmation } from './useTransferConfirmation';

const headerTitle = translate('payment.paymentConfirm.title');
const testID = 'transfer_confirmation';
const testIDs = { container: testID, cards: testID, total: `${testID}_total`, foot: testID };

function Confirmation(payer: Payer) {
  const { transfer, figures, confirmation } = useTransferConfirmation(payer);
  const summary = [
    { title: translate('payment.paymentConfirm.subTotal'), amount: transfer.amount },
    { title: translate('payment.paymentConfirm.fee'), amount: figures?.fee ?? 0 },
  ];
  return (
    <PaymentConfirmation
      {...confirmation}
      headerTitle={headerTitle}
      payee={<ReceiverPanel transfer={transfer} />}
      summary={summary.filter((line) => line.amount)}
      hasDecimals
      memoText={transfer.memo}
      testIDs={testIDs}
    />
  );
}

/** What a transfer comes to, and the button that sends it. */
export default function TransferConfirmationScreen() {
  const { transfer, sourceCard } = useRouteParams<'transferConfirmationScreen'>();
  return (
    <WithPaymentCards
      headerTitle={headerTitle}
      pick={(cards) => cardsFor(transfer.receiver, cards, sourceCard)}
      testIDs={testIDs}
    >
      {(payer) => <Confirmation {...payer} />}
    </WithPaymentCards>
  );
}
