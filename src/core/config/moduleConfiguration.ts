import type { TextKey } from '../texts';

export const TabBarStatus = {
  in_development: 'in_development',
  /** The tab is shown, and ignores presses. */
  not_development: 'not_development',
  released: 'released',
} as const;

/** One part of a tab's layout; which settings it has depends on its key. */
export type LayoutEntry = {
  key: string;
  isHidden?: boolean;
  navBars?: TabEntry[];
  [setting: string]: unknown;
};

export type TabEntry = {
  key: string;
  /** The route name of a bottom tab. */
  name: string;
  textTranslate?: TextKey;
  type?: 'fixed' | 'dynamic';
  /** Icon sets and the names in them. Tabs without one are drawn by their key. */
  iconType?: string;
  icon?: string;
  iconSelectedType?: string;
  iconSelected?: string;
  status: keyof typeof TabBarStatus;
  layouts: LayoutEntry[];
};

export type AccountLimits = {
  walletLimit?: number;
  dailyTransactionLimit?: number;
  monthlyTransactionLimit?: number;
  yearlyTransactionLimit?: number;
  dailyLoadLimit?: number;
};

export type LimitTable = {
  cashCard?: AccountLimits;
  sandDollarCard?: AccountLimits;
  creditCard?: AccountLimits;
};

export type ModuleConfiguration = {
  tenant: string;
  kyc: {
    maxReviewingDays: number;
    limit: LimitTable;
    /** Of an account whose owner's identity isn't verified yet. */
    limitLV1: LimitTable;
    /** Guyanese dollars for a Bahamian one. */
    BSDtoGYD: number;
    limitGYD: LimitTable;
    limitLV1GYD: LimitTable;
    allowedDocuments: Record<string, boolean>;
    hasManualKYC: boolean;
    kycStep: number;
    /** The country whose identity documents are asked for, where members don't choose it. */
    defaultLocaleAlpha2Code: string;
  };
  navBars: TabEntry[];
  /** The tiles of the points screen. */
  point: { key: string; isHidden: boolean }[];
  auth: { requiredLogin: boolean };
};

const tab = (
  key: string,
  name: string,
  textTranslate: TextKey,
  status: TabEntry['status'],
  layouts: LayoutEntry[] = [],
): TabEntry => ({ key, name, textTranslate, type: 'dynamic', status, layouts });

const fixed = (entry: TabEntry, iconType: string, icon: string): TabEntry => ({
  ...entry,
  type: 'fixed',
  iconType,
  icon,
  iconSelectedType: iconType,
  iconSelected: icon,
});

const homeLayout: LayoutEntry[] = [
  {
    key: 'header',
    actions: ['nfc-device', 'notification'],
    position: 'right',
    isShowPoint: false,
    isHomeSocial: false,
  },
  { key: 'payment-shortcut', isHidden: false },
  { key: 'proximity', isHidden: true, limit: 15 },
  { key: 'global-search', isHidden: true },
  { key: 'services', columns: 5, isHidden: false },
  { key: 'feature-content', columns: 3, isCarousel: false },
  { key: 'featured-merchants', isCarousel: true, row: 1, limit: 10, isHidden: true },
  { key: 'featured-products', isCarousel: true, row: 2, limit: 10, isHidden: true },
  { key: 'featured-gift-cards', isCarousel: true, row: 2, limit: 10 },
  { key: 'featured-stories', isHidden: false },
  { key: 'featured-contents', isHidden: false },
];

const walletTabs = [
  tab('cards', 'CardsTab', 'wallet.topTab.cards', 'in_development'),
  tab('giftCards', 'GiftCardsTab', 'wallet.topTab.giftCards', 'in_development'),
  tab('walletCoupons', 'CouponsTab', 'wallet.topTab.coupons', 'in_development'),
  tab('tickets', 'TicketsTab', 'wallet.topTab.tickets', 'in_development'),
  tab('loyaltyCards', 'LoyaltyCardsTab', 'wallet.topTab.loyaltyCards', 'in_development'),
  tab('points', 'PointsTab', 'wallet.topTab.points', 'in_development'),
];

const rewardTabs = [
  tab(
    'rewardOptionGiftCards',
    'RewardOptionGiftCardsTab',
    'rewardOptions.topTab.giftCards',
    'released',
  ),
  tab(
    'rewardOptionProducts',
    'RewardOptionProductsTab',
    'rewardOptions.topTab.products',
    'released',
  ),
];

const sandDollarCard = { walletLimit: 20000, yearlyTransactionLimit: 100000 };
const sandDollarCardLV1 = { walletLimit: 500, monthlyTransactionLimit: 1500 };
const creditCard = { dailyTransactionLimit: 2500, monthlyTransactionLimit: 15000 };

const cashCard = (walletLimit: number, daily: number, monthly: number): AccountLimits => ({
  walletLimit,
  dailyTransactionLimit: daily,
  monthlyTransactionLimit: monthly,
  dailyLoadLimit: daily,
});

/** Which tabs there are and how each is laid out, the limits of accounts, and who must sign in. */
export const defaultModuleConfiguration: ModuleConfiguration = {
  tenant: 'ondalo',
  kyc: {
    maxReviewingDays: 5,
    limit: { cashCard: cashCard(15000, 2000, 5000), sandDollarCard, creditCard },
    limitLV1: { cashCard: cashCard(500, 300, 500), sandDollarCard: sandDollarCardLV1 },
    BSDtoGYD: 209.218517,
    limitGYD: { cashCard: cashCard(3100000, 418000, 1000000), sandDollarCard, creditCard },
    limitLV1GYD: { cashCard: cashCard(100000, 62000, 100000), sandDollarCard: sandDollarCardLV1 },
    allowedDocuments: {
      passport: true,
      driver_license: true,
      residence_permit: false,
      id: false,
      national_id: true,
    },
    hasManualKYC: false,
    kycStep: 3,
    defaultLocaleAlpha2Code: 'BS',
  },
  navBars: [
    fixed(tab('home', 'HomeTab', 'home.title', 'in_development', homeLayout), 'Octicons', 'home'),
    tab('shopping', 'shoppingScreen', 'shopping.title', 'released'),
    tab('wallet', 'WalletTab', 'wallet.title', 'in_development', [
      { key: 'wallet-tabs-bar', navBars: walletTabs },
    ]),
    tab('messages', 'MessageTab', 'messages.title', 'in_development'),
    fixed(
      tab('more', 'MoreTab', 'more.title', 'in_development'),
      'Ionicons',
      'reorder-three-outline',
    ),
    tab('rewardOptions', 'RewardOptionsScreen', 'rewardOptions.title', 'released', [
      { key: 'reward-options-tabs-bar', navBars: rewardTabs },
    ]),
  ],
  point: [
    { key: 'my_rewards', isHidden: false },
    { key: 'how_to_earn_points', isHidden: false },
    { key: 'point_redemption', isHidden: false },
    { key: 'reward_options', isHidden: true },
  ],
  auth: { requiredLogin: true },
};
