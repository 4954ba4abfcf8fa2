import type { CardRecord } from '@/domain/cards/cardRecord';
import type { PaymentResult } from '@/domain/paying/result';
import type { CardWay } from '@/domain/paying/useCardPayment';
import type { Bill, BillPayment } from './bill';

export type Figures = {
  /** In the currency of the total. Nothing where the server prices the typed amount in another one. */
  subtotal?: number;
  fee: number;
  total: number;
  currency?: string;
  /** By this id the newer payment names the card. */
  subsectionId?: string;
};

/** What a result says of a payment, beside whom it went to. */
export type Paid = Pick<
  PaymentResult,
  'amountValue' | 'feeValue' | 'memoValue' | 'billPayCourtExtraInfo'
>;

export type BillWay = CardWay<Figures, Paid>;

export type ConfirmationRoute =
  | 'payBillConfirmationScreen'
  | 'payBillCourtPaymentConfirmationScreen'
  | 'bahamasCableConfirmationScreen'
  | 'billPayAlivConfirmation'
  | 'bplBillConfirmationScreen';
export type PaidRoute =
  'payBillSuccessScreen' | 'bahamasCablePaymentSuccess' | 'bplBillPaymentSuccess';

/** How a kind of bill differs from the others, from its amount to its result. */
export type BillFlow = {
  /** Whether the bill's number is typed where the amount is. */
  hasOwnNumber?: boolean;
  /** Whether the amount is what the member types first. */
  startsWithAmount?: boolean;
  /** Said where there is no amount at all, in place of what is said of a 0. */
  noAmount?: string;
  memoLength?: number;
  /** Whether its confirmation writes amounts as the tenant does, in place of always with two decimals. */
  writesAsTenant?: boolean;
  confirmation: ConfirmationRoute;
  /** The page with all that the biller tells of its customer, and what leads there. */
  customer?: {
    opens: 'billPayAlivCustomerInfo' | 'bplBillInformationDetailsScreen';
    link: string;
    testID: string;
    /** What tests call the names of the account's facts: "label" when left out. */
    labelID?: string;
  };
  /** The lines under the biller's name; the number and the amount when left out. */
  describe?: (bill: Bill) => string[];
  /** Puts the card that pays unless another is chosen in front. */
  sortCards?: (cards: CardRecord[]) => CardRecord[];
  /** Whether the member's own cash card pays unless another is chosen, wherever it stands. */
  startsWithCashCard?: boolean;
  way: (payment: BillPayment) => BillWay;
  result: PaidRoute | 'paymentStatusNewScreen';
  /** Whether the way back from the result leads past the screens before it. */
  isOver?: (card: CardRecord) => boolean;
};
