import type { Outcome } from '@/api';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { paidFigure } from '@/domain/paying/figures';
import { accepted, quoted } from '@/domain/paying/outcomes';
import type { BillPayment } from './bill';
import type { BillWay, Figures, Paid } from './billFlow';
import { money } from './told';

/** Asks for the figures of a card. */
export const quoteBy =
  (quote: (card: CardRecord) => Promise<Outcome<Figures>>): BillWay['quote'] =>
  async ({ card }) => {
    const outcome = await quote(card);
    return outcome.kind === 'accepted' ? quoted({ card }, outcome.result) : outcome;
  };

/** What the payment of an order says, whoever the biller is. */
export const orderPaymentOf = (
  { bill, amount, memo }: BillPayment,
  { tokenValue, accountType }: CardRecord,
  clientName: string,
) => ({
  ...bill.order,
  amount,
  memo,
  clientName: bill.biller.billPayCategory || clientName,
  merchantId: bill.biller.norvaneId ?? 0,
  cardToken: tokenValue ?? '',
  paymentMethod: accountType ?? '',
});
type OrderPayment = ReturnType<typeof orderPaymentOf>;

type PaidOrder = { readonly amount?: string | number | boolean | null } | null | undefined;
type Taker = {
  clientName: string;
  pay: (order: OrderPayment, pin: string) => Promise<Outcome<PaidOrder>>;
  /** The rows of the result. */
  facts: (payment: BillPayment, paid: number) => Paid['billPayCourtExtraInfo'];
};

/** For billers who take the amount as it was typed, whatever pays it. */
export const payAsTyped =
  ({ clientName, pay, facts }: Taker): ((payment: BillPayment) => BillWay) =>
  (payment) => ({
    quote: quoteBy(async () =>
      accepted({ subtotal: payment.amount, fee: 0, total: payment.amount }),
    ),
    async pay({ choices }, pin) {
      const outcome = await pay(orderPaymentOf(payment, choices.card, clientName), pin);
      if (outcome.kind !== 'accepted') return outcome;
      const paid = paidFigure(outcome.result?.amount, payment.amount);
      return accepted({
        amountValue: money(paid),
        billPayCourtExtraInfo: facts(payment, paid),
      });
    },
  });
