import { translatorOf } from '@/core';

export const translate = translatorOf({
  myOrders: {
    title: 'My Orders',
    emptyList: 'No orders yet',
    oneItem: '1 item',
    multiItems: '{{quantity}} items',
    orderDetails: 'Order Details',
    orderNumber: 'Order Number',
    orderTime: 'Order Time',
    copied: 'Copied',
    copyOrderNumber: 'Copy the order number',
    pointUsed: 'Used 1 point',
    pointsUsed: 'Used {{quantity}} points',
  },
  buyProduct: {
    pickupInformation: { title: 'Pickup Information' },
    deliveryInformation: { title: 'Delivery Information' },
  },
  payment: { paymentConfirm: { total: 'Total' } },
});
