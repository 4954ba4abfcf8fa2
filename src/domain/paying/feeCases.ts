import { defineCase, PayBillGQL, ScanQrGQL } from '@/api';
import { AppService, type AuthRoot, authSelectors, convertToNumberSafely, store } from '@/core';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { toldFee, toldPrice } from './figures';

type Priced = { merchant: StoreInfo; amount: number };

const merchantIdOf = ({ fkUser }: StoreInfo) => fkUser || -1;

/** The currency that a merchant takes, or else the member's own. */
export const currencyOf = ({ locale }: StoreInfo): string =>
  locale?.currency ||
  authSelectors.getAccountInformation(store.getState<AuthRoot>())?.locale?.currency ||
  AppService.instance.currency ||
  'BSD';

/** What a merchant's payment costs on top when a credit card pays it. */
export const getCreditCardFee = defineCase(
  'payment/getUserProcessingFee',
  ScanQrGQL.getUserProcessingFeeQuery,
  {
    input: ({ merchant, amount }: Priced) => ({
      merchantNorvaneId: merchantIdOf(merchant),
      currency: currencyOf(merchant),
      paymentMethod: 'CC',
      amount,
    }),
    takes({ result }) {
      const fee = toldFee(result?.feeInfo?.totalFee);
      if (fee === undefined) throw new Error("The fee can't be read");
      return fee;
    },
  },
);

/** The points that a payment earns. A payment doesn't wait for them. */
export const loadCashback = defineCase(
  'payment/loadCashback',
  ScanQrGQL.cashbackAmountByMerchantIdQuery,
  {
    isBackground: true,
    input: ({ merchant, amount }: Priced) => ({ merchantId: merchantIdOf(merchant), amount }),
    takes: ({ result }) => convertToNumberSafely(result),
  },
);

export const checkPointRedemptionStatus = defineCase(
  'payment/scanQR/checkPointRedemptionStatus',
  ScanQrGQL.getPointRedemptionStatusQuery,
  { isBackground: true, takes: ({ result }) => result === true },
);

/** What a payment between members or to a biller is, when its fee is asked for. */
export const FeeType = {
  CREDIT_CARD: 'credit_card_bill_pay_use',
  SAND_DOLLAR_CARD: 'sd_bill_pay_use',
  CASH_CARD_TRANSFER: 'p2p_transfer',
  SAND_DOLLAR_TRANSFER: 'sd_p2p_transfer',
} as const;

export const getBillPayLegacyFee = defineCase(
  'PayBillConfirmation/getBillPayLegacyFee',
  PayBillGQL.GetBillPayLegacyFee,
  {
    takes: ({ result }) => ({
      fee: toldFee(result?.totalFee),
      total: toldPrice(result?.youPay),
      currency: result?.currency?.currencyCode ?? undefined,
    }),
  },
);
