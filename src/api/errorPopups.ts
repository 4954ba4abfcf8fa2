import type { AccountLimits } from '@/core';
import type { PlainChange } from './changes';
import type { TextKey } from './texts';

/** The server's codes that have a popup of their own, or that a feature compares. */
export const ErrorCodeHandling = {
  LIMIT_AMOUNT_HOLD: 'limit_amount_hold',
  LIMIT_AMOUNT_LOAD_DAILY: 'limit_amount_load_daily',
  LIMIT_TRANSACTION_MONTHLY: 'limit_transaction_monthly',
  SANDDOLLAR_LIMIT_TRANSACTION_MONTHLY: 'sanddollar_limit_transaction_monthly',
  CREDITCARD_LIMIT_TRANSACTION_MONTHLY: 'creditCard_limit_transaction_monthly',
  LIMIT_TRANSACTION_DAILY: 'limit_transaction_daily',
  CREDITCARD_LIMIT_TRANSACTION_DAILY: 'creditCard_limit_transaction_daily',
  LIMIT_CONTRA_AMOUNT_HOLD: 'limit_contra_amount_hold',
  SANDDOLLAR_LIMIT_AMOUNT_HOLD: 'sanddollar_limit_amount_hold',
  SANDDOLLAR_LIMIT_CONTRA_AMOUNT_HOLD: 'sanddollar_limit_contra_amount_hold',
  NOT_ENOUGH_MONEY: 'not_enough_money',
  PROCESS_AMOUNT_TOO_SMALL: 'process_amount_too_small',
  CREDIT_CARD_LOAD_EXCEEDED: 'credit_card_load_exceeded',
  CREDIT_CARD_CHARGE_FAILED: 'credit_card_charge_failed',
  REACHED_CREDIT_CARD_TRANSACTION_LIMITATION: 'reached_credit_card_transaction_limitation',
  CREDIT_CARD_SUSPECTED_FRAUD: 'credit_card_suspected_fraud',
  INVALID_AMOUNT: 'invalid_amount',
  CARD_NOT_EXIST: 'CARD_NOT_EXIST',
  SD_CARD_NOT_EXIST: 'card_not_exist',
  MONEY_NOT_ENOUGH_FOR_GIFT_PLIM: 'money_not_enough_for_gift_plim',
  PAYMENT_NOT_SUPPORT: 'payment_not_support',
  PAYMENT_METHOD_NOT_SUPPORT: 'payment_method_not_support',
  COUPON_NOT_FOUND: 'coupon_not_found',
  COUPON_REDEEM_REACH_LIMIT: 'coupon_redeem_reach_limit',
  COUPON_CONSUMER_REDEEM_REACH_LIMIT: 'coupon_consumer_redeem_reach_limit',
  NOT_ENOUGH_POINT: 'not_enough_point',
  CARD_EXISTED: 'card_existed',
  INVALID_CARD_NUMBER: 'invalid_card_number',
  TOKENIZE_CREDIT_CARD_FAIL: 'tokenize_credit_card_fail',
  SUB_ZUB_NOT_EXISTS: 'sub_zub_not_exists',
  LINQO_ZUB_IS_NOT_ACTIVE: 'linqo_zub_is_not_active',
  FREE_SUB_ZUB_RECEIVED: 'free_sub_zub_received',
  PRODUCT_NOT_FOUND: 'PRODUCT_NOT_FOUND',
  PHONE_EXIST: 'phone_exist',
  USER_HAS_PERSONAL_SA_USD: 'user_has_personal_sa_usd',
  REACHED_MAXIMUM_NUMBER_OF_CREDIT_CARD: 'reached_maximum_number_of_credit_card',
  MERCHANT_SAND_DOLLAR_NOT_EXISTED: 'merchant_sand_dollar_not_existed',
  INVALID_ACCOUNT_NUMBER: 'invalid_account_number',
  ACCOUNT_DEACTIVATED: 'account_deactivated',
  QR_CODE_INVALID: 'qr_code_invalid',
  TOP_UP_PHONE_INVALID: '1012061',
  KYC_LV2_REQUIRED: 'kyc_lv2_required',
  FALLBACK_RECAPTCHA_V3_TO_V2: 'FALLBACK_RECAPTCHA_V3_TO_V2',
  LINQO_SUB_ZUB_NOT_EXISTS: 'linqo_sub_zub_not_exists',
  MERCHANT_NOT_ENOUGH_MONEY_FOR_FREE_PAYMENT: 'merchant_not_enough_money_for_fee_payment',
  MERCHANT_NOT_RECEIVED_AMOUNT_PAYMENT: 'merchant_not_received_amount_payment',
} as const;

export type ErrorPopup = {
  message: TextKey;
  title?: TextKey;
  /** OK runs the step that the caller handed over; without it, OK only closes the popup. */
  goesOn?: boolean;
  /** The limit that the message quotes. */
  limit?: keyof AccountLimits;
  /** An event that OK sends. */
  changes?: PlainChange;
};

const failed = (message: TextKey): ErrorPopup => ({
  message,
  title: 'payment.paymentStatus.titleFailed',
});
const failedFor = (message: TextKey): ErrorPopup => ({ ...failed(message), goesOn: true });
const limit = (message: TextKey, kind: keyof AccountLimits): ErrorPopup => ({
  ...failedFor(message),
  limit: kind,
});

const monthlyLimit = limit('validationMessages.standard015', 'monthlyTransactionLimit');
const dailyLimit = limit('validationMessages.standard014', 'dailyTransactionLimit');
const cardRefused = failedFor('validationMessages.creditCardLoadExceeded');
const noSandDollarCard = failedFor('validationMessages.payment021');
const notEnoughOnGiftCard = failed('validationMessages.payment003');
const unknownCardNetwork: ErrorPopup = {
  message: 'cardInformation.remindCardNotSupportMessage',
  title: 'cardInformation.remindCardNotSupportTitle',
};

/** What each code says to the member. Codes that are missing here have the general failure's text. */
export const errorPopups: Partial<Record<string, ErrorPopup>> = {
  limit_amount_hold: limit('validationMessages.standard013', 'walletLimit'),
  limit_amount_load_daily: limit('validationMessages.standard012', 'dailyLoadLimit'),
  limit_transaction_monthly: monthlyLimit,
  sanddollar_limit_transaction_monthly: monthlyLimit,
  creditCard_limit_transaction_monthly: monthlyLimit,
  limit_transaction_daily: dailyLimit,
  creditCard_limit_transaction_daily: dailyLimit,
  limit_contra_amount_hold: limit('transfer.limit_contra_amount_friend_hold', 'dailyLoadLimit'),
  sanddollar_limit_amount_hold: limit('transfer.limit_amount_hold', 'walletLimit'),
  sanddollar_limit_contra_amount_hold: limit(
    'transfer.limit_contra_amount_friend_hold',
    'walletLimit',
  ),
  not_enough_money: failed('validationMessages.standard023'),
  process_amount_too_small: { message: 'validationMessages.payment038' },
  credit_card_load_exceeded: cardRefused,
  credit_card_charge_failed: cardRefused,
  reached_credit_card_transaction_limitation: failedFor('validationMessages.payment023'),
  credit_card_suspected_fraud: failedFor('validationMessages.payment010'),
  invalid_amount: failedFor('transfer.invalid_amount'),
  CARD_NOT_EXIST: noSandDollarCard,
  card_not_exist: noSandDollarCard,
  money_not_enough_for_gift_plim: notEnoughOnGiftCard,
  payment_not_support: notEnoughOnGiftCard,
  payment_method_not_support: failed('validationMessages.standard087'),
  coupon_not_found: { message: 'validationMessages.payment007' },
  coupon_redeem_reach_limit: { message: 'validationMessages.payment005' },
  coupon_consumer_redeem_reach_limit: { message: 'validationMessages.payment006' },
  not_enough_point: failed('validationMessages.payment011'),
  card_existed: { message: 'validationMessages.standard085' },
  invalid_card_number: unknownCardNetwork,
  tokenize_credit_card_fail: unknownCardNetwork,
  sub_zub_not_exists: failed('validationMessages.payment035'),
  linqo_zub_is_not_active: failed('validationMessages.payment036'),
  free_sub_zub_received: { message: 'validationMessages.standard107' },
  PRODUCT_NOT_FOUND: { message: 'validationMessages.product004', goesOn: true },
  phone_exist: { message: 'validationMessages.standard048', goesOn: true },
  user_has_personal_sa_usd: {
    message: 'otherMessages.exchangeUSDCardAdded',
    changes: 'cardAdded',
  },
  reached_maximum_number_of_credit_card: { message: 'validationMessages.standard084' },
  merchant_sand_dollar_not_existed: { message: 'validationMessages.payment018' },
  invalid_account_number: { message: 'validationMessages.standard132', goesOn: true },
  qr_code_invalid: failedFor('payment.scanQr.invalidCode'),
  '1012061': { message: 'validationMessages.topup001' },
  kyc_lv2_required: { message: 'validationMessages.kycLevel2Required' },
  wallet_pin_locked: { message: 'validationMessages.standard024' },
};
