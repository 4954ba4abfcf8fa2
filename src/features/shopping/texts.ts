import { translatorOf } from '@/core';

export const translate = translatorOf({
  shopping: {
    title: 'Shopping',
    cart: 'Cart',
    nearby: 'Nearby',
    giftCards: 'Gift Cards',
    products: 'Products',
    searchByBrand: 'Search by Brand',
    allCategory: 'All Categories',
    filterCategory: 'Filter by Category',
    grantPermissionDescription: 'Please grant permission to access your current location.',
    price: 'Price',
    newest: 'Newest',
    discount: 'Discount',
  },
  setLocation: {
    title: 'Set Location',
    searchLocationPlaceholder: 'Search Location',
  },
});
