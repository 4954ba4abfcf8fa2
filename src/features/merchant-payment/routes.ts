import type { Routes } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import type { InteractionType } from '@/domain/cards/vocabulary';
import type { PaymentTarget } from './target';

declare module '@/core' {
  interface RouteParams {
    scanQRCode: {
      /** Pays; else the default cash card does. */
      sourceCard?: CardRecord;
      /** Takes Sand Dollar addresses of others alone, to send money there. */
      onlyTransferToExternal?: boolean;
      /** What was to be sent before the code was looked for. */
      initialAmount?: number;
    };
    scanQRAmountInput: { target: PaymentTarget; card?: CardRecord };
    transferFormScreen: {
      sourceCard?: CardRecord;
      interactionType?: InteractionType;
      email?: string;
      initialAmount?: number;
      qrCode?: string;
    };
  }
}

export const merchantPaymentRoutes: Routes = {
  scanQRCode: { load: () => import('./scan/ScanQRCodeScreen') },
};
