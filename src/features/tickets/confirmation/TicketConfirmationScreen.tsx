import { useState } from 'react';
import { store, useRouteParams } from '@/core';
import { ProductInformation } from '@/domain/orders/ProductInformation';
import { endPayment } from '@/domain/paying/endPayment';
import { paidFigure, toldPrice } from '@/domain/paying/figures';
import { PaymentConfirmation } from '@/domain/paying/PaymentConfirmation';
import { PaymentService, StatusLabel } from '@/domain/paying/result';
import { type Payer, useCardPayment } from '@/domain/paying/useCardPayment';
import { WithPaymentCards } from '@/domain/paying/WithPaymentCards';
import { removeUserInformationBuyTicket } from '../buyer/buyTicketSlice';
import type { ChosenTicket } from '../order';
import { translate } from '../texts';
import { buyTickets } from './way';

const headerTitle = translate('ticketConfirmation.title');
const testID = 'ticket-confirmation';
const testIDs = { container: `${testID}-container`, foot: testID };

const itemID = (part: string) => `ticket-item-${part}`;

const lineOf = ({ title, imageUrl, price, quantity }: ChosenTicket) => ({
  title,
  urlImage: imageUrl,
  discountPrice: price,
  quantity,
});

function Confirmation(payer: Payer) {
  const { order } = useRouteParams<'ticketConfirmationScreen'>();
  const [way] = useState(() => buyTickets(order));
  const { figures, confirmation } = useCardPayment(way, payer, ({ paid, quote }) => {
    store.dispatch(removeUserInformationBuyTicket());
    endPayment('paymentStatusNewScreen', {
      amountValue: paidFigure(paid.total, quote.figures.total),
      feeValue: toldPrice(paid.fee),
      paymentService: PaymentService.shopping,
      statusLabel: StatusLabel.default,
    });
  });
  const total = figures?.total;
  return (
    <PaymentConfirmation
      {...confirmation}
      headerTitle={headerTitle}
      payee={
        <ProductInformation
          productInfo={{ cartItems: (figures?.tickets ?? order.tickets).map(lineOf) }}
          testID={testID}
          idOf={itemID}
        />
      }
      summary={total ? [{ title: translate('quorra.confirmation.subtotal'), amount: total }] : []}
      testIDs={testIDs}
    />
  );
}

/** What the chosen tickets come to, and the button that buys them. */
export default function TicketConfirmationScreen() {
  return (
    <WithPaymentCards headerTitle={headerTitle} testIDs={testIDs}>
      {(payer) => <Confirmation {...payer} />}
    </WithPaymentCards>
  );
}
