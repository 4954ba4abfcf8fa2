import { __isQwvTenant, type Place } from '@/core';
import type { IconPath } from '@/icons';
import type { TextKey } from './texts';

export type MenuItem = {
  /** Also names what waits behind it, for its badge. */
  key: string;
  title: TextKey;
  icon: IconPath;
  /** A guest opens it without signing in first. */
  isPublic?: boolean;
} & Place;
type MenuSection = { title: TextKey; items: MenuItem[] };

const isTab = { isNeedNavigate: true };

const messages: MenuItem = {
  key: 'messages',
  title: 'more.messages',
  icon: 'moreScreen.messages',
  opens: 'MessageTab',
  params: isTab,
};

const payment: MenuSection = {
  title: 'more.titlePayment',
  items: [
    {
      key: 'wallet',
      title: 'more.wallet',
      icon: 'moreScreen.wallet',
      opens: 'WalletTab',
      params: isTab,
    },
    {
      key: 'transactionHistory',
      title: 'more.transactionHistory',
      icon: 'moreScreen.transactionHistory',
      opens: 'transactionHistoryScreen',
    },
  ],
};

const marketplace: MenuSection = {
  title: 'more.titleMarketplace',
  items: [
    {
      key: 'shoppingCard',
      title: 'more.shoppingCard',
      icon: 'moreScreen.shoppingCard',
      opens: 'shoppingScreen',
      params: { ...isTab, initialTab: 'nearby' },
    },
    {
      key: 'myOrders',
      title: 'more.myOrders',
      icon: 'moreScreen.myOrders',
      opens: 'myOrdersScreen',
    },
  ],
};

const quorra: MenuSection = {
  title: 'more.quorra',
  items: [
    { key: 'quorra', title: 'more.quorra', icon: 'donate', opens: 'quorraScreen', isPublic: true },
  ],
};

const invitations: MenuSection = {
  title: 'more.titleSocialNetwork',
  items: [
    messages,
    {
      key: 'inviteFriends',
      title: 'more.inviteFriends.title',
      icon: 'moreScreen.inviteFriends',
      opens: 'userGroupListScreen',
    },
  ],
};

const connections: MenuSection = {
  title: 'more.titleSocialNetwork',
  items: [
    {
      key: 'findBusinessAndPeople',
      title: 'more.findBusinessAndPeople',
      icon: 'moreScreen.findBusinessAndPeople',
      opens: 'findBusinessAndPeopleScreen',
    },
    {
      key: 'myConnections',
      title: 'more.myConnections',
      icon: 'moreScreen.myConnections',
      opens: 'myConnectionsScreen',
    },
    messages,
  ],
};

const settings: MenuSection = {
  title: 'more.titleSettings',
  items: [
    {
      key: 'profileDetail',
      title: 'more.profileDetail',
      icon: 'moreScreen.profileDetail',
      opens: 'profileDetailsScreen',
    },
    {
      key: 'security',
      title: 'more.security',
      icon: 'moreScreen.security',
      opens: 'securityScreen',
    },
  ],
};

const help: MenuSection = {
  title: 'more.titleHelpCenter',
  items: [
    {
      key: 'contactInformation',
      title: 'more.contactInformation',
      icon: 'moreScreen.customerSupport',
      opens: 'contactInformationScreen',
      isPublic: true,
    },
    {
      key: 'about',
      title: 'more.about',
      icon: 'moreScreen.about',
      opens: 'aboutScreen',
      isPublic: true,
    },
    {
      key: 'faqs',
      title: 'more.faqs',
      icon: 'moreScreen.faqs',
      opens: 'faqsScreen',
      isPublic: true,
    },
    {
      key: 'howToVideo',
      title: 'more.howToVideo',
      icon: 'moreScreen.howToVideo',
      opens: 'howToVideosScreen',
      isPublic: true,
    },
  ],
};

/** The menu of the More tab. */
export const menu: MenuSection[] = [
  payment,
  marketplace,
  ...(__isQwvTenant ? [quorra, invitations] : [connections]),
  settings,
  help,
];
