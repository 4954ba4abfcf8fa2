import type { Routes } from '@/core';
import type { PaymentResult } from '@/domain/paying/result';

declare module '@/core' {
  interface RouteParams {
    paymentStatusNewScreen: PaymentResult;
  }
}

export const paymentResultRoutes: Routes = {
  paymentStatusNewScreen: {
    load: () => import('./PaymentStatusNewScreen'),
    // One that comes while another is read has a moment of its own.
    recordOf: (result) => JSON.stringify(result),
  },
};
