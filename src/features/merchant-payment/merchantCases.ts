import { defineCase, defineMoneyCase, PaymentGQL, ScanQrGQL } from '@/api';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { readReceipt } from '@/domain/paying/readReceipt';

type Scanned = { code: string; card?: CardRecord };

/** Whose code a merchant's is. */
export const getMerchantInfo = defineCase(
  'payment/scanQR/getMerchantInfo',
  ScanQrGQL.getPaymentCodeQuery,
  {
    input: ({ code, card }: Scanned) => ({
      paymentCode: code,
      cardToken: card?.tokenValue,
      // The server wants to know of a credit card alone.
      cardType: card?.accountType === AccountType.CREDIT_CARD ? card.accountType : undefined,
    }),
    takes: ({ result }): StoreInfo => result ?? {},
  },
);

export const requestPayForTerminal = defineCase(
  'payment/scanQR/requestPayForTerminal',
  ScanQrGQL.getTerminalByQrCodeQuery,
  {
    input: ({ code, card }: Scanned) => ({
      qrCode: code,
      cardToken: card?.tokenValue,
      cardType: card?.accountType,
    }),
    takes: ({ result }): StoreInfo => result ?? {},
  },
);

/** The same, for a payment that has begun. */
export const getMerchantInfoByQRCode = defineCase(
  'payment/getMerchantInfoByQRCode',
  PaymentGQL.GetMerchantInfoByQRCode,
  {
    isBackground: true,
    input: ({ code, card }: Scanned) => ({ paymentCode: code, cardType: card?.cardType }),
    takes: ({ result }): StoreInfo => result ?? {},
  },
);

/** What a payment to a merchant's or a terminal's code comes to. */
export const paymentForms = {
  merchant: defineCase(
    'payment/getMerchantQRCodePaymentForm',
    PaymentGQL.GetMerchantQRCodePaymentForm,
  ),
  terminal: defineCase(
    'payment/getMerchantTerminalQRCodePaymentForm',
    PaymentGQL.GetMerchantTerminalQRCodePaymentForm,
  ),
};

/** The same with coupons, gift cards and points. */
export const getPaymentFormV1dot5 = defineCase(
  'payment/getPaymentFormV1dot5',
  PaymentGQL.GetConsumerPaymentTransaction,
);

/** What was paid, as the server's receipt says: of some payments it says nothing. */
export type Paid = { amount?: unknown; fee?: unknown };

export const payByCode = {
  merchant: defineMoneyCase(
    'payment/conductPaymentFormForQRCodeV2',
    PaymentGQL.PayWithMerchantQrCode,
    {
      takes: ({ result }): Paid => ({ amount: result?.receipt?.grandTotal }),
    },
  ),
  terminal: defineMoneyCase(
    'payment/conductPaymentFormForDeviceQRCodeV2',
    PaymentGQL.PayWithMerchantDeviceQrCode,
    {
      takes: ({ result }): Paid => ({ amount: result?.receipt?.grandTotal }),
    },
  ),
};

export const conductPaymentFormV1dot5 = defineMoneyCase(
  'payment/conductPaymentFormV1dot5',
  PaymentGQL.ConductRavloPayment,
  { takes: ({ result }): Paid => ({ amount: result?.receipt?.amount }) },
);

export const payTheOlderWay = {
  merchant: defineMoneyCase(
    'payment/processPaymentWithRavloLegacyMerchantSaga',
    ScanQrGQL.paymentRavloLegacyMutation,
    { takes: (answer): Paid => ({ fee: readReceipt(answer).userFee }) },
  ),
  terminal: defineMoneyCase(
    'payment/processPaymentWithRavloPOS',
    ScanQrGQL.ravloV27ByTerminalMutation,
    {
      takes: (answer): Paid => ({ fee: readReceipt(answer).fee }),
    },
  ),
};

/** The payment that those two are made of. What it is given goes out as it is. */
export const processPaymentWithRavloMerchant = defineMoneyCase(
  'payment/processPaymentWithRavloMerchant',
  ScanQrGQL.ravloV27Mutation,
  { takes: readReceipt },
);
