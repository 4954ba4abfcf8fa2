import type { Routes } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { PaymentResult } from '@/domain/paying/result';
import type { PaymentStatusType } from './PaymentStatusScreen';

declare module '@/core' {
  interface RouteParams {
    paymentStatusNewScreen: PaymentResult;
    withdrawToBankAccountStatusScreen: {
      amountValue: number;
      feeValue?: number;
      memoValue?: string;
    };
    paymentStatus: {
      isPaymentSuccess?: boolean;
      paymentStatusType?: PaymentStatusType;
      amountValue?: number;
      feeValue?: number;
      memoValue?: string;
      merchantInfo?: { imageMedium?: string; plimName?: string; cityName?: string };
      /** Whoever is known by a text alone isn't shown. */
      receiverInfo?: { imageSmall?: string; plimName?: string } | string;
      sourceCard?: CardRecord;
      targetCard?: CardRecord;
      referenceId?: string;
      transactionId?: string;
    };
  }
}

export const paymentResultRoutes: Routes = {
  paymentStatusNewScreen: {
    isHeld: true,
    isResult: true,
    load: () => import('./PaymentStatusNewScreen'),
    // One that comes while another is read has a moment of its own.
    recordOf: (result) => JSON.stringify(result),
  },
  withdrawToBankAccountStatusScreen: {
    isResult: true,
    load: () => import('./WithdrawRequestScreen'),
  },
  paymentStatus: { isHeld: true, isResult: true, load: () => import('./PaymentStatusScreen') },
};
