import { useRouteParams } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { usePaymentCards } from '@/domain/cards/usePaymentCards';
import { moneyOf } from '@/domain/paying/OrderItemSelect';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { PayeePanel } from '@/domain/paying/PicturePanel';
import { translate } from '../texts';
import type { BillPayment } from './bill';
import { flows } from './flows';
import { useTestIDs } from './testIDs';
import { useConfirmation } from './useConfirmation';

const title = translate('payBill.confirmation.title');

function usePartIDs() {
  const idOf = useTestIDs();
  return {
    container: idOf('container'),
    content: idOf('content'),
    skeleton: idOf('skeleton'),
    cards: idOf('paymentMethodSelector'),
    summary: idOf('summary'),
    memo: idOf('memoText'),
    foot: idOf('submitButton'),
  };
}

function BillerPanel({ payment: { bill, amount } }: { payment: BillPayment }) {
  const { describe = ({ number }) => [number, moneyOf(amount)] } = flows[bill.kind];
  const testID = useTestIDs()('merchantInfo');
  const { logo, businessName } = bill.biller;
  return <PayeePanel logo={logo} name={businessName} lines={describe(bill)} testID={testID} />;
}

type ConfirmationProps = { payment: BillPayment; cards: CardRecord[]; askCardsAgain: () => void };

function Confirmation({ payment, cards, askCardsAgain }: ConfirmationProps) {
  const paying = useConfirmation(payment, cards, askCardsAgain);
  const { subtotal = payment.amount, fee = 0, total, currency } = paying.figures ?? {};
  const summary = [
    { title: translate('payBill.confirmation.subtotal'), amount: subtotal },
    { title: translate('payBill.confirmation.fee'), amount: fee },
  ];
  return (
    <PaymentConfirmation
      headerTitle={title}
      payee={<BillerPanel payment={payment} />}
      cardList={cards}
      itemSelected={paying.choices.card}
      onSelected={paying.chooseCard}
      summary={summary.filter((line) => line.amount)}
      total={total}
      grandTotal={total}
      currency={currency}
      memoText={payment.memo}
      isRefresh={paying.isRefreshing}
      onRefresh={paying.refresh}
      isAsking={paying.isAsking}
      isPay={paying.isPaying}
      onProcessPayment={() => void paying.pay()}
      testIDs={usePartIDs()}
    />
  );
}

/** What a bill comes to, and the button that pays it. */
export default function BillConfirmationScreen() {
  const payment = useRouteParams<'payBillConfirmationScreen'>();
  const { cards: known, isWaiting, askAgain } = usePaymentCards();
  const { sortCards = (cards: CardRecord[]) => cards } = flows[payment.bill.kind];
  const testIDs = usePartIDs();
  if (isWaiting) return <PaymentConfirmation headerTitle={title} isLoad testIDs={testIDs} />;
  return (
    <Confirmation
      // Cards that come late are paid with as if they had been there.
      key={String(!!known.length)}
      payment={payment}
      cards={sortCards(known)}
      askCardsAgain={askAgain}
    />
  );
}
