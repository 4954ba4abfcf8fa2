/** What kind of account a card record is, as the server writes it. */
export const AccountType = {
  DEFAULT_CASH_CARD: 'VP',
  MASTER_CASH_CARD: 'MASTER_VP',
  SAND_DOLLAR_CARD: 'SD',
  CREDIT_CARD: 'CC',
  BANK_CARD: 'BA',
  GIFT_CARD: 'GC',
  BANK_TRANSFER: 'BANK_TRANSFER',
  SAVING_CARD: 'SA',
} as const;
export type AccountType = (typeof AccountType)[keyof typeof AccountType];

/** What a touch on a card is for, and with it the screen that it opens. */
export const InteractionType = {
  view: 'view',
  load: 'load',
  loadToCashCard: 'loadToCashCard',
  loadToSavingCard: 'loadToSavingCard',
  withdraw: 'withdraw',
  withdrawToBankAccount: 'withdrawToBankAccount',
  paymentQR: 'paymentQR',
  scanQR: 'scanQR',
  transfer: 'transfer',
  verifyDocument: 'verifyDocument',
  scanQrBySDCard: 'scanQrBySDCard',
  scanTerminalSDQRCodeBySDCard: 'scanTerminalSDQRCodeBySDCard',
} as const;
export type InteractionType = keyof typeof InteractionType;

/** The network of a credit card. */
export const CardType = {
  VISA: 'VISA',
  MASTER_CARD: 'MASTER CARD',
  DISCOVER: 'DISCOVER',
  DINER: 'DINER',
  JCB: 'JCB',
  AMEX: 'AMEX',
} as const;

export const CreditCardStatus = {
  VERIFIED: 'VERIFIED',
  PENDING_VERIFY: 'PENDING_VERIFY',
  VERIFY_FAILED: 'VERIFY_FAILED',
  PENDING_APPROVE: 'PENDING_APPROVE',
} as const;

/** Whether the merchants that a gift cash card names are those that take it, or those that don't. */
export const AcceptableMerchantOption = { INCLUDE: 'INCLUDE', EXCLUDE: 'EXCLUDE' } as const;

/** The kinds that money screens tell apart. */
export const CardTypeEnum = {
  DefaultCashCard: AccountType.DEFAULT_CASH_CARD,
  MasterCashCard: AccountType.MASTER_CASH_CARD,
  CreditCard: AccountType.CREDIT_CARD,
  BankCard: AccountType.BANK_CARD,
  SandDollarCard: AccountType.SAND_DOLLAR_CARD,
  /** A Sand Dollar account that is reached by its address alone. */
  SovereignCardLess: 'SD_CARDLESS',
} as const;
export type CardTypeEnum = (typeof CardTypeEnum)[keyof typeof CardTypeEnum];

export const CardVerifyStatus = {
  CardVerifyStatusVerified: 0,
  CardVerifyStatusPending: 1,
  CardVerifyStatusFailed: 2,
  CardVerifyStatusPendingApprove: 3,
  CardVerifyStatusUnknown: 4,
  CardVerifyStatusDisableForOCR: 5,
} as const;
export type CardVerifyStatus = (typeof CardVerifyStatus)[keyof typeof CardVerifyStatus];

export const OcrStatusEnum = {
  PHASE_ONE: 0,
  PHASE_TWO: 1,
  PHASE_THREE: 2,
  VERIFIED: 3,
  UNKNOWN: 4,
} as const;
export type OcrStatusEnum = (typeof OcrStatusEnum)[keyof typeof OcrStatusEnum];

/** Whether a credit card may pay. */
export const AllowPaymentEnum = { ALLOW: 0, ONE_TIME: 1, REJECT: 2, ALLOW_UNKNOWN: 3 } as const;
export type AllowPaymentEnum = (typeof AllowPaymentEnum)[keyof typeof AllowPaymentEnum];
