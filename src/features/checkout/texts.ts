import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  buyProduct: {
    shippingMethodTitle: 'Shipping Method',
    pickup: 'Pickup',
    delivery: 'Delivery',
    orderConfirmation: { title: 'Order Confirmation' },
    deliveryInformation: {
      title: 'Delivery Information',
      fullName: 'Full Name',
      placeHolderFullName: 'Enter your name',
      phoneNumber: 'Phone Number',
      address: 'Address',
      placeHolderAddress: 'Enter your address',
      deliveryAddress: 'Delivery Address',
      placeHolderDeliveryAddress: 'Building, street name...',
    },
    pickupInformation: {
      title: 'Pickup Information',
      plStoreLocation: 'Select store location',
      plDate: 'MM/DD/YYYY',
      plTime: 'HH:MM',
    },
  },
  order: {
    pleaseSelectShippingMethod: 'Please select the shipping method',
    pickupTimeOver: 'Your pickup time has passed. Please choose another one.',
    pleaseSelectCardMethod: 'Please select the payment method',
  },
});

export type TextKey = KeyOf<typeof translate>;
