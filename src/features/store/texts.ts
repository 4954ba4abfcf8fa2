import { translatorOf } from '@/core';

export const translate = translatorOf({
  proximity: { connect: 'Connect', connected: 'Connected' },
  storeDetail: {
    payAtStore: 'Pay at Store',
    categories: 'Categories',
    add: 'Add',
    added: 'Added',
    cashback: { title: 'Cashback Reward' },
  },
  shopping: {
    moreInformation: {
      title: 'More Information',
      contactInformation: 'Contact Information',
      businessHours: 'Business Hours',
      phoneNumber: 'Phone Number',
      'products/ServicesOffered': 'Products/Services Offered',
      storeLocation: 'Store Location',
      storeLocations: 'Store Locations',
    },
  },
  home: { featuredProducts: { title: 'Featured Products' } },
});
