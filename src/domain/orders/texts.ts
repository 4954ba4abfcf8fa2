import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  buyProduct: {
    quantity: 'Quantity',
    oneLess: 'One less',
    oneMore: 'One more',
  },
  myOrders: {
    status: {
      new: 'New',
      preparing: 'Preparing',
      ready: 'Ready',
      shipping: 'Shipping',
      completed: 'Completed',
    },
    detailStatus: {
      new: 'Order placed',
      subTitleNew: 'The store has received your order.',
      preparing: 'Preparing order',
      subTitlePreparingPickup: 'The store is getting your order ready for you to pick up.',
      subTitlePreparingDelivery: 'The store is getting your order ready to be delivered.',
      shipping: 'Shipping',
      subTitleShipping: 'Your order is on its way to you.',
      readyPickup: 'Ready for pickup',
      subTitleReadyPickup: 'Your order is waiting for you at the store.',
      readyDelivery: 'Ready for delivery',
      subTitleReadyDelivery: 'Your order will soon be on its way to you.',
      completed: 'Order completed',
      subTitleCompletedPickup: 'Your order was picked up at {{date}}',
      subTitleCompletedDelivery: 'Your order was delivered at {{date}}',
    },
  },
});

export type TextKey = KeyOf<typeof translate>;
