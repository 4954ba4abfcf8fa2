import { defineCase, defineMoneyCase, PaymentGQL } from '@/api';

export const getOrdersByCaseNumber = defineCase(
  'payment/getOrdersByCaseNumber',
  PaymentGQL.GetOrdersByCaseNumber,
  {
    // A case without orders may come as an empty record.
    takes: ({ result }) => result ?? [],
  },
);

export const getOrderPaymentFee = defineCase(
  'payment/getOrderPaymentFee',
  PaymentGQL.GetOrderPaymentFee,
);

export const payOrder = defineMoneyCase('payment/payOrder', PaymentGQL.PayOrder);

/** One order alone, by its number. */
export const getOrderById = defineCase('payment/getOrderById', PaymentGQL.GetOrderById, {
  takes: ({ result }) => result ?? {},
});
