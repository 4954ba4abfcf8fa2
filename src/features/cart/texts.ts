import { translatorOf } from '@/core';

export const translate = translatorOf({
  shoppingCart: {
    title: 'Your Cart',
    emptyCart: 'You don’t have any items in your cart.',
    checkoutCartItem: 'Checkout ({{count}})',
    messageDelete: 'Do you want to remove this product?',
    delete: 'Delete',
    messageOutOfStock: 'Only {{stock}} items are left in stock.',
    messageErrorOutOfStock:
      'All selected products are currently out of stock. Please check again before proceeding with payment.',
    messageErrorSomeOutOfStock:
      'The quantity of some products in your cart exceeds the available stock.  Please check again before proceeding with payment.',
  },
  payment: { paymentConfirm: { total: 'Total' } },
});
