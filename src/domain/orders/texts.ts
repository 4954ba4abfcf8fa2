import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  buyProduct: {
    quantity: 'Quantity',
    oneLess: 'One less',
    oneMore: 'One more',
    warningQuantityRemaining: 'There are only {{stock}} quantities remaining for this item',
  },
  shoppingCart: {
    errorProductOutOfStock: 'The product is out of stock',
    deleteProduct: 'Delete {{title}}',
    letGetShopping: 'Let’s Get Shopping!',
    messageCartChange:
      'Your cart has been changed. Please check again before proceeding with payment.',
    messageCartPaid: 'Your cart has been paid. Please check again before proceeding with payment.',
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
      subTitleNew: 'Please wait for the seller to confirm your order.',
      preparing: 'Preparing order',
      subTitlePreparingPickup: 'We’ll let you know when it’s ready for pickup.',
      subTitlePreparingDelivery: 'We’ll let you know when it’s ready for delivery.',
      shipping: 'Shipping',
      subTitleShipping: 'Shipper is on the way to you.',
      readyPickup: 'Ready for pickup',
      subTitleReadyPickup: 'Show the QR code to the staff to pickup your order.',
      readyDelivery: 'Ready for delivery',
      subTitleReadyDelivery: 'Shipper is picking up your order.',
      completed: 'Order completed',
      subTitleCompletedPickup: 'Your order was picked up at {{date}}',
      subTitleCompletedDelivery: 'Your order was delivered at {{date}}',
    },
  },
});

export type TextKey = KeyOf<typeof translate>;
