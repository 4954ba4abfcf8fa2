import { translatorOf } from '@/core';

export const translate = translatorOf({
  coupons: { noCouponFound: 'No coupon found' },
  payment: {
    paymentConfirm: {
      selectCoupon: 'Select Coupon',
      enterCoupon: 'Enter coupon code',
      btnApply: 'Apply',
      titleSelectGiftCard: 'Gift Card Redemption',
      selectGiftCard: 'Select Gift Card',
      btnRedeem: 'Redeem',
      msgUnableSelectGiftCard: 'Unable to select more items.',
      noGiftCardFound: 'No gift card found',
      pointRedemption: 'Point Redemption',
      exchangeRate: 'Exchange rate: 1 point = {{amount}}',
      pointsBalance: 'Points Balance',
      points: '{{value}} point{{suffix}}',
      lblPointsOfUse: 'Point of Use',
      enterPoint: 'Enter point to use',
      maximumPointsAllow: 'Maximum points allowed: {{value}} point{{suffix}}',
      msgPointsOfUse: 'Use up to {{point}} points for this order.',
      youWillRedeem: 'You will redeem',
    },
    loadWithPoints: { points: 'points' },
  },
});
