import type { Route, Routes } from '@/core';
import type { PaymentResult } from '@/domain/paying/result';
import type { Bill, Biller, BillPayment } from './flow/bill';
import type { ConfirmationRoute, PaidRoute } from './flow/billFlow';
import type { PowerAccount } from './power/powerBill';

declare module '@/core' {
  interface RouteParams {
    payBillDetailsScreen: { selectedMerchant: Biller };
    payBillConfirmationScreen: BillPayment;
    payBillSuccessScreen: PaymentResult;

    payBillCourtCheckScreen: { merchant: Biller };
    payBillCourtSelectOrderScreen: { bills: Bill[] };
    payBillCourtPaymentDetailsScreen: { bill: Bill };
    payBillCourtPaymentConfirmationScreen: BillPayment;

    bahamasCableBillDetailScreen: { selectedMerchant: Biller };
    bahamasCablePaymentDetailsScreen: { bill: Bill };
    bahamasCableConfirmationScreen: BillPayment;
    bahamasCablePaymentSuccess: PaymentResult;

    billPayAlivBillDetails: { merchantInfo: Biller };
    billPayAlivPaymentDetails: { bill: Bill };
    billPayAlivCustomerInfo: { bill: Bill };
    billPayAlivConfirmation: BillPayment;

    bplBillCheckScreen: { selectedMerchant: Biller };
    bplBillCheckMethodScreen: { selectedMerchant: Biller; account: PowerAccount };
    bplBillPaymentDetailsScreen: { bill: Bill };
    bplBillInformationDetailsScreen: { bill: Bill };
    bplBillConfirmationScreen: BillPayment;
    bplBillPaymentSuccess: PaymentResult;
  }
}

const recordOf = (params: object) => JSON.stringify(params);

const amount = (confirmation: ConfirmationRoute): Route<{ bill: Bill }> => ({
  load: () => import('./flow/AmountScreen'),
  leadsTo: [confirmation],
  recordOf,
});
const confirmation = (result: PaidRoute | 'paymentStatusNewScreen'): Route<BillPayment> => ({
  load: () => import('./flow/ConfirmationScreen'),
  leadsTo: [result],
  recordOf,
});
const customer: Route<{ bill: Bill }> = { load: () => import('./flow/CustomerScreen'), recordOf };
const paid: Route<PaymentResult> = {
  isResult: true,
  load: () => import('./flow/PaidScreen'),
  recordOf,
};

export const billsRoutes: Routes = {
  listMerchantScreen: {
    load: () => import('./list/ListMerchantScreen'),
    leadsTo: ['payBillDetailsScreen'],
  },

  payBillDetailsScreen: {
    load: () => import('./generic/BillDetailsScreen'),
    leadsTo: ['payBillConfirmationScreen'],
    recordOf,
  },
  payBillConfirmationScreen: confirmation('payBillSuccessScreen'),
  payBillSuccessScreen: paid,

  payBillCourtCheckScreen: {
    load: () => import('./court/CaseScreen'),
    leadsTo: ['payBillCourtSelectOrderScreen'],
    recordOf,
  },
  payBillCourtSelectOrderScreen: {
    load: () => import('./court/OrdersScreen'),
    leadsTo: ['payBillCourtPaymentDetailsScreen'],
    recordOf,
  },
  payBillCourtPaymentDetailsScreen: amount('payBillCourtPaymentConfirmationScreen'),
  payBillCourtPaymentConfirmationScreen: confirmation('paymentStatusNewScreen'),

  bahamasCableBillDetailScreen: {
    load: () => import('./cable/AccountScreen'),
    leadsTo: ['bahamasCablePaymentDetailsScreen'],
    recordOf,
  },
  bahamasCablePaymentDetailsScreen: amount('bahamasCableConfirmationScreen'),
  bahamasCableConfirmationScreen: confirmation('bahamasCablePaymentSuccess'),
  bahamasCablePaymentSuccess: paid,

  billPayAlivBillDetails: {
    load: () => import('./mobile/AccountScreen'),
    leadsTo: ['billPayAlivPaymentDetails'],
    recordOf,
  },
  billPayAlivPaymentDetails: amount('billPayAlivConfirmation'),
  billPayAlivCustomerInfo: customer,
  billPayAlivConfirmation: confirmation('paymentStatusNewScreen'),

  bplBillCheckScreen: {
    load: () => import('./power/AccountScreen'),
    leadsTo: ['bplBillCheckMethodScreen'],
    recordOf,
  },
  bplBillCheckMethodScreen: {
    load: () => import('./power/CustomerCheckScreen'),
    leadsTo: ['bplBillPaymentDetailsScreen'],
    recordOf,
  },
  bplBillPaymentDetailsScreen: amount('bplBillConfirmationScreen'),
  bplBillInformationDetailsScreen: customer,
  bplBillConfirmationScreen: confirmation('bplBillPaymentSuccess'),
  bplBillPaymentSuccess: paid,
};
