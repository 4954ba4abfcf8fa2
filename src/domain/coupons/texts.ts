import { translatorOf } from '@/core';

export const translate = translatorOf({
  coupons: {
    percentOff: '{{percent}}% OFF',
    validUntil: 'Valid until {{date}}',
    expireDate: 'Offer Until {{date}}',
    use: 'Use',
    addToWallet: 'Add to wallet',
    addedToWalletExist: 'This coupon was already added to your wallet.',
  },
  storeDetail: { addedToWalletSuccess: 'Added to wallet.' },
});
