import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  more: {
    welcomeMessage: 'Welcome to {{appName}}!',
    btnSignInOrSignUp: 'Sign In/Sign Up',
    titlePayment: 'Payment',
    wallet: 'Wallet',
    transactionHistory: 'Transaction History',
    titleMarketplace: 'Marketplace',
    shoppingCard: 'Shopping',
    myOrders: 'My Orders',
    quorra: 'Quorra',
    titleSocialNetwork: 'Social Network',
    messages: 'Messages',
    inviteFriends: { title: 'Invite Friends' },
    findBusinessAndPeople: 'Find Business & People',
    myConnections: 'My Connections',
    titleSettings: 'Settings',
    profileDetail: 'Profile Details',
    security: 'Security',
    titleHelpCenter: 'Help Center',
    contactInformation: 'Contact Information',
    about: 'About',
    faqs: 'FAQs',
    howToVideo: 'How-To Videos',
    btnSignOut: 'Sign Out',
    titleSignOut: 'Sign out',
    messageSignOut: 'Are you sure you want to sign out?',
    messageSignOutUnsent:
      'Some of your messages haven’t been sent, and will be lost. Are you sure you want to sign out?',
  },
});

export type TextKey = KeyOf<typeof translate>;
