// The screens of each feature: a line for its routes.
export { loggersRoutes } from '@/features/loggers/routes';
export { moreRoutes } from '@/features/more/routes';
export { paymentResultRoutes } from '@/features/payment-result/routes';
export { merchantPaymentRoutes } from '@/features/merchant-payment/routes';
export { walletRoutes } from '@/features/wallet/routes';
export { homeRoutes } from '@/features/home/routes';
export { paymentCodeRoutes } from '@/features/payment-code/routes';
export { transactionsRoutes } from '@/features/transactions/routes';
export { transferRoutes } from '@/features/transfer/routes';
export { addCardRoutes } from '@/features/add-card/routes';
export { loadRoutes } from '@/features/load/routes';
export { withdrawRoutes } from '@/features/withdraw/routes';
export { storeRoutes } from '@/features/store/routes';
export { checkoutRoutes } from '@/features/checkout/routes';
export { billsRoutes } from '@/features/bills/routes';
export { shoppingRoutes } from '@/features/shopping/routes';
export { productRoutes } from '@/features/product/routes';
