import { useState } from 'react';
import { appEvents, EventKeys, NavigationService, store, useRouteParams } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { usePaymentCards } from '@/domain/cards/usePaymentCards';
import { ProductInformation } from '@/domain/orders/ProductInformation';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { useCardPayment } from '@/domain/paying/useCardPayment';
import { removeUserInformationBuyTicket } from '../buyer/buyTicketSlice';
import type { ChosenTicket } from '../order';
import { translate } from '../texts';
import { buyTickets } from './way';

const headerTitle = translate('ticketConfirmation.title');
const testID = 'ticket-confirmation';

const lineOf = ({ title, imageUrl, price, quantity }: ChosenTicket) => ({
  title,
  urlImage: imageUrl,
  discountPrice: price,
  quantity,
});

type ConfirmationProps = { cards: CardRecord[]; askCardsAgain: () => void };

function Confirmation(payer: ConfirmationProps) {
  const { order } = useRouteParams<'ticketConfirmationScreen'>();
  const [way] = useState(() => buyTickets(order));
  const { figures, ...payment } = useCardPayment(way, payer);
  const total = figures?.total;

  async function pay() {
    const done = await payment.pay();
    if (!done) return;
    appEvents.emit(EventKeys.getCardList);
    store.dispatch(removeUserInformationBuyTicket());
    NavigationService.navigate('paymentStatusNewScreen', {
      amountValue: done.paid.total,
      feeValue: done.paid.fee,
      paymentService: PaymentService.shopping,
      statusLabel: StatusLabel.default,
    });
  }
  return (
    <PaymentConfirmation
      headerTitle={headerTitle}
      payee={
        <ProductInformation
          productInfo={{ cartItems: (figures?.tickets ?? order.tickets).map(lineOf) }}
          testID={testID}
        />
      }
      cardList={payer.cards}
      itemSelected={payment.choices.card}
      onSelected={payment.chooseCard}
      summary={total ? [{ title: translate('quorra.confirmation.subtotal'), amount: total }] : []}
      total={total}
      grandTotal={total}
      isRefresh={payment.isRefreshing}
      onRefresh={payment.refresh}
      isAsking={payment.isAsking}
      isPay={payment.isPaying}
      onProcessPayment={() => void pay()}
      testIDs={testIDs}
    />
  );
}

/** What the chosen tickets come to, and the button that buys them. */
export default function TicketConfirmationScreen() {
  const { cards, isWaiting, askAgain } = usePaymentCards();
  if (!cards.length && isWaiting)
    return <PaymentConfirmation headerTitle={headerTitle} isLoad testIDs={testIDs} />;
  // Cards that come late are paid with as if they had been there.
  return <Confirmation key={String(!!cards.length)} cards={cards} askCardsAgain={askAgain} />;
}

const testIDs = { container: `${testID}-container`, foot: testID };
