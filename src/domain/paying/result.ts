/** What kind of operation has ended. */
export const PaymentService = {
  cardLoad: 'cardLoad',
  cardWithdraw: 'cardWithdraw',
  refund: 'refund',
  transfer: 'transfer',
  payToMerchant: 'payToMerchant',
  payBill: 'payBill',
  shopping: 'shopping',
  buyPhonePlan: 'buyPhonePlan',
  topUpPhone: 'topUpPhone',
  quorra: 'quorra',
} as const;
export type PaymentService = keyof typeof PaymentService;

/** What the member did, above the amount: "You paid", "You loaded". */
export const StatusLabel = {
  default: 'paymentSuccess',
  withdrawSuccess: 'withdrawSuccess',
  refundSuccess: 'refundSuccess',
  loadSuccess: 'loadSuccess',
  transferSuccess: 'transferSuccess',
  quorraSuccess: 'quorraSuccess',
} as const;
export type StatusLabel = (typeof StatusLabel)[keyof typeof StatusLabel];

type Text = string | null;
/** A number, the same as text, or an amount that is written out already, currency included. */
type Amount = number | Text;

/**
 * How a movement of money ended, as the screen that they all lead to shows it:
 * `endPayment('paymentStatusNewScreen', { … })`.
 */
export type PaymentResult = {
  /** Left out, it is. */
  isPaymentSuccess?: boolean;
  amountValue?: Amount;
  feeValue?: Amount;
  memoValue?: Text;
  paymentService?: PaymentService;
  /** "You paid" when left out. */
  statusLabel?: StatusLabel;
  /** The merchant or the biller. */
  storeInfo?: { storeImage?: Text; thumbnailStoreImage?: Text; name?: Text; address?: Text };
  /** A member. */
  receiverInfo?: {
    avatar?: Text;
    thumbnailAvatar?: Text;
    name?: Text;
    phoneNumber?: Text;
    email?: Text;
  };
  /** The address that a transfer went to, outside the platform. */
  externalSDRecipient?: Text;
  phoneTopUpService?: { name?: Text; logo?: Text; type?: Text };
  /** In place of the service. */
  projectName?: Text;
  /** Further rows, in their order. */
  billPayCourtExtraInfo?: Record<string, { name: string; value?: Amount }>;
};
