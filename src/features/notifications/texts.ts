import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  notification: {
    title: 'Notifications',
    unread: 'unread',
    markAllRead: 'Mark all as read',
    grantPermissionConfirmationMessage:
      "Allow {{tenant}} to send you notifications so you don't miss out on exciting offers and services!",
    filter: {
      title: 'Filter by Category',
      all_noti: 'All Notifications',
      payment: 'Payment',
      money_received: 'Money Received',
      gift_card: 'Gift Card',
      received_coupon: 'Received Coupon',
      point_awarded: 'Point Awarded',
      kyc: 'KYC',
      connection_requests: 'Connection Requests',
      search_noti: 'Search notifications',
    },
    category: {
      all: 'All',
      transactions: 'Transactions',
      orders: 'Orders',
      connections: 'Connections',
      promotions: 'Promotions',
      updates: 'Updates',
    },
    settings: {
      title: 'Notification Settings',
      permissionTitle: 'On/Off Notifications',
      permissionDescription: 'Allow {{tenant}} send you notifications',
      notificationCategory: 'Notification category',
      category: {
        message: 'New Messages',
        messageSubTitle: 'Notifies you of new messages',
        connections: 'Connections',
        connectionsSubTitle: 'Requests to connect from your friends',
        offer: 'Offer',
        offerSubTitle: 'Gift card, coupon, and promotion campaigns from merchants',
        reward: 'Reward',
        rewardSubTitle: 'Get notified about new rewards from your activities',
      },
    },
  },
});

export type TextKey = KeyOf<typeof translate>;
