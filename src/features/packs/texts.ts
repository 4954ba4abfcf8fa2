import { translatorOf } from '@/core';

export const translate = translatorOf({
  linqoZub: {
    noZubFound: 'No zub found',
    packageIncludes: 'This package includes',
    giftPlimNum: '{{count}} gift card',
    giftPlimNums: '{{count}} gift cards',
    couponNum: '{{count}} coupon',
    couponNums: '{{count}} coupons',
    ticketNum: '{{count}} ticket',
    ticketNums: '{{count}} tickets',
    buyNow: 'Buy Now',
    getForFree: 'Get for Free',
    addedToWallet: 'Added to Wallet',
    allAssetsHaveBeenAddedToYourWallet: 'All assets have been added to your wallet',
  },
  buyProduct: { orderConfirmation: { title: 'Order Confirmation' } },
});
