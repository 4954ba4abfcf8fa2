import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  home: {
    btnSeeMore: 'See More',
    services: 'Services',
    moreServices: 'More',
    signIn: 'Sign in',
    notifications: 'Notifications',
    scan: 'Scan a code',
    nfcDevices: 'NFC devices',
    showBalance: 'Show the balance',
    hideBalance: 'Hide the balance',
    paymentShortcuts: {
      load: 'Load',
      withdraw: 'Withdraw',
      paymentQR: 'Payment\nQR',
      scanQR: 'Scan QR',
      transfer: 'Transfer',
      points: 'Points',
    },
    paymentShortCut: { lblPoints: '{{point}} Points' },
    merchant: { title: 'Featured Merchants' },
    featuredProducts: { title: 'Featured Products' },
    featuredGiftCards: { title: 'Featured Gift Cards' },
    featuredContents: {
      title: 'Explore {{name}}',
      images: 'Images',
      videos: { title: 'Videos' },
    },
    video: { fit: 'Show all of it', fill: 'Fill the screen' },
    featuredStories: { title: 'Featured Stories', more: 'Show more', less: 'Show less' },
  },
  special: { title: 'Specials' },
  weeklySpecials: { title: 'Weekly Specials' },
  rewardOptions: { one_point: 'pt', many_points: 'pts' },
});

export type TextKey = KeyOf<typeof translate>;
