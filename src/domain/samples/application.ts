/*
 * Builds sample settings for an app: its bottom tabs with their layouts, the services on offer,
 * the languages and the data read from an identity document. Wallet tabs and services are written
 * as short rows and mapped to full records, so a new one needs only a row. `homeLayout` and
 * `walletTabs` must stand above `MockNavBarList`, which puts them into its home and wallet tabs
 * while the module loads. The records are made once, so whoever imports them shares the same
 * objects.
 */
import { drawn } from './pictures';

/**
 * All four icon keys are present though empty, so a tab without an icon has the same shape as one
 * that spreads `both`.
 */
const none = { iconType: '', icon: '', iconSelectedType: '', iconSelected: '' };
/**
 * One icon serves for both states of a tab: `both('Octicons', 'home')` gives `home` from
 * `Octicons` whether the tab is selected or not.
 */
const both = (type: string, name: string) => ({
  iconType: type,
  icon: name,
  iconSelectedType: type,
  iconSelected: name,
});

/**
 * `as const` keeps each row a tuple of literals, so `key` and `status` keep their exact types
 * through the mapping. The coupons row alone gets the extra `//` key, which is a note carried as
 * data; for the other rows the condition is `false`, and spreading that adds nothing. Code that
 * walks over the keys of a tab must expect it.
 */
const walletTabs = (
  [
    ['cards', 'CardsTab', 'Cards', 'in_development'],
    ['giftCards', 'GiftCardsTab', 'Gift Cards', 'in_development'],
    ['tickets', 'TicketsTab', 'Tickets', 'not_development'],
    ['coupons', 'CouponsTab', 'Coupons', 'not_development'],
    ['punchCards', 'PunchCardsTab', 'Punch Cards', 'not_development'],
    ['points', 'PointsTab', 'Points', 'not_development'],
  ] as const
).map(([key, name, textTranslate, status]) => ({
  key,
  name,
  textTranslate,
  type: 'dynamic' as const,
  ...none,
  ...(key === 'coupons' && { '//': 'iconType includes: svg | image | vector icon' }),
  layouts: [],
  status,
}));

/**
 * Blocks of the home tab, in list order. `isHidden` may be true, false or left out, as for
 * `header` and `featured-products`, so a test for `=== false` would miss those without it.
 * `limit`, `row` and `columns` likewise stand only on some blocks.
 */
const homeLayout = [
  {
    key: 'header',
    actions: ['notification', 'scan-qrcode'],
    position: 'right',
    isShowPoint: true,
    isHomeSocial: true,
  },
  { key: 'payment-shortcut', isHidden: true },
  { key: 'proximity', isHidden: false, limit: 15 },
  { key: 'global-search', isHidden: false },
  { key: 'services', isHidden: true, columns: 5 },
  { key: 'feature-content', columns: 3, isCarousel: false },
  { key: 'featured-merchants', isCarousel: true, row: 1, limit: 10, isHidden: true },
  { key: 'featured-products', isCarousel: true, row: 2, limit: 10 },
  { key: 'featured-gift-cards', isCarousel: true, row: 2, limit: 10 },
  { key: 'featured-stories', isHidden: false },
  { key: 'featured-contents', isHidden: false },
];

/** The bottom tabs, with the words that they show in place of text keys. */
export const MockNavBarList = [
  {
    key: 'home',
    name: 'HomeTab',
    textTranslate: 'Home',
    type: 'fixed',
    ...both('Octicons', 'home'),
    layouts: homeLayout,
    status: 'released',
  },
  {
    key: 'shopping',
    name: 'shoppingScreen',
    textTranslate: 'Shopping',
    type: 'dynamic',
    ...none,
    layouts: [],
    status: 'released',
  },
  {
    key: 'wallet',
    name: 'WalletTab',
    textTranslate: 'Wallet',
    type: 'dynamic',
    ...none,
    layouts: [{ key: 'wallet-tabs-bar', navBars: walletTabs }],
    status: 'released',
  },
  {
    key: 'messages',
    name: 'MessageTab',
    textTranslate: 'Messages',
    type: 'dynamic',
    ...none,
    layouts: [],
    status: 'not_development',
  },
  {
    key: 'more',
    name: 'MoreTab',
    textTranslate: 'More',
    type: 'fixed',
    ...both('Ionicons', 'reorder-three-outline'),
    layouts: [],
    status: 'released',
  },
] as const;

/** What the home screen offers. */
export const dataServices = (
  [
    ['Shopping', 'shopping', '#C9502C', 'M2.5 4h4l-.5 3H3zM3.5 4V3h2v1z'],
    ['Food', 'food', '#2E7D5B', 'M2 5h5q0 2-2.5 2T2 5zM4 2h1v2H4z'],
    ['Ride', 'ride', '#177F90', 'M2 5l1-2h3l1 2v1.5H2z'],
    ['Linqo Zub', 'linqo-zub', '#6B4BA3', 'M2.5 2.5h4v4h-4z'],
    ['Pay Bills', 'pay-bills', '#8A6437', 'M3 2h3v5H3z'],
    ['Ticket', 'ticket', '#B9853A', 'M2 3.5h5v2H2z'],
    ['Quorra', 'quorra', '#4A90A8', 'M4.5 2l2.5 5H2z'],
    ['Best Deals', 'best-deals', '#C2185B', 'M2 4.5L4.5 2 7 4.5 4.5 7z'],
    ['Top Up', 'topup', '#455A9C', 'M3.5 2h2v5h-2z'],
    ['Gift Card', 'gift-card', '#6F4B2C', 'M2 3h5v3H2z'],
  ] as const
).map(([name, provider, color, thing]) => ({
  __typename: 'BillPay',
  name,
  urlPhoto: drawn(color, thing),
  provider,
}));

/** The tenant's languages. */
export const localizationList = {
  result: [
    { code: 'en', language: 'English', isBase: true },
    { code: 'es', language: 'Spanish', isBase: false },
    { code: 'pt', language: 'Portuguese', isBase: false },
  ],
};

/** What the vendor that checks identities has read from a document. */
export const IJMSampleResult = {
  accountId: '123456789',
  workflowId: 'workflow-123',
  selectedCountry: 'USA',
  selectedDocumentType: 'DL',
  idNumber: 'A1234567',
  personalNumber: 'P567890',
  issuingDate: '2023-01-15',
  expiryDate: '2030-01-15',
  issuingCountry: 'USA',
  optionalData1: 'Optional Data 1',
  optionalData2: 'Optional Data 2',
  lastName: 'Rolle',
  firstName: 'Ann',
  dateOfBirth: '1990-05-15',
  gender: 'Male',
  nationality: 'US',
  placeOfBirth: 'Albany',
  addressLine: '12 Bay Street',
  city: 'Albany',
  subdivision: 'NY',
  postCode: '10001',
  mrzLine1: 'MRZ Line 1',
  mrzLine2: 'MRZ Line 2',
  mrzLine3: 'MRZ Line 3',
};
