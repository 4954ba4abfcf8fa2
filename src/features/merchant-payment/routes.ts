import type { Route, Routes } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import type { PaymentTarget } from './target';
import type { MerchantQuote } from './way';

type Confirmation = {
  target: PaymentTarget;
  /** Of the choices that the member has made so far. */
  quote: MerchantQuote;
};

declare module '@/core' {
  interface RouteParams {
    scanQRCode: {
      /** Pays; else the one from the last time, or the default cash card. */
      sourceCard?: CardRecord;
      /** Takes Sand Dollar addresses of others alone, to send money there. */
      onlyTransferToExternal?: boolean;
      /** What was to be sent before the code was looked for. */
      initialAmount?: number;
    };
    scanQRAmountInput: { target: PaymentTarget; card?: CardRecord };
    /** From a chat the merchant's id is enough. */
    paymentAtStoreEnterAmountScreen: { storeId?: number; storeInfo?: StoreInfo };
    paymentConfirm: Confirmation;
    paymentAtStoreConfirmScreen: Confirmation;
  }
}

const recordOf = ({ target: { qrCode, storeInfo } }: { target: PaymentTarget }) =>
  qrCode ?? storeInfo.fkUser;

const confirmation: Route<Confirmation> = {
  load: () => import('./confirm/ConfirmScreen'),
  leadsTo: ['paymentStatusNewScreen'],
  recordOf,
};

export const merchantPaymentRoutes: Routes = {
  scanQRCode: { load: () => import('./scan/ScanQRCodeScreen'), leadsTo: ['scanQRAmountInput'] },
  scanQRAmountInput: {
    load: () => import('./amount/ScanAmountScreen'),
    leadsTo: ['paymentConfirm'],
    recordOf,
  },
  paymentAtStoreEnterAmountScreen: {
    load: () => import('./amount/StoreAmountScreen'),
    leadsTo: ['paymentAtStoreConfirmScreen'],
    recordOf: ({ storeId, storeInfo }) => storeId ?? storeInfo?.fkUser,
  },
  paymentConfirm: confirmation,
  paymentAtStoreConfirmScreen: confirmation,
};
