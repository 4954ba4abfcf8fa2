import type { Routes } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';

declare module '@/core' {
  interface RouteParams {
    /** The wallet PIN is handed over, see `HandedOver`. */
    paymentQRCode: { initSourceCard?: CardRecord };
  }
}

export const paymentCodeRoutes: Routes = {
  paymentQRCode: {
    load: () => import('./PaymentQRCodeScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf: ({ initSourceCard }) => initSourceCard?.tokenValue,
  },
};
