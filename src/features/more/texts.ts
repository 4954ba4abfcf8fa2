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
    lblLevelOneVerified: 'KYC Unverified',
    lblLevelOneVerifiedDescription: 'Get KYC to enjoy many benefits!',
    lblKycPending: 'KYC Pending',
    lblKycPendingDescription: 'Your documents are being reviewed.',
    lblLevelTwoVerified: 'KYC Verified',
    lblKycFailed: 'KYC Failed',
    lblKycFailedDescription: 'The KYC process failed!',
    btnSignOut: 'Sign Out',
    titleSignOut: 'Sign out',
    messageSignOut: 'Are you sure you want to sign out?',
  },
  kyc: {
    kycResult: {
      reviewingInfo:
        'Your documents are being reviewed. This process can take up to {{day}} days for your documents to be approved.',
    },
  },
});

export type TextKey = KeyOf<typeof translate>;
