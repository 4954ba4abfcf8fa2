/*
 * Provides sample cards in two ways: a class that makes a new card for each caller, and fixed
 * records for lists and single cards. The fixed ones are put together from shared pieces,
 * `holder`, `home` and `metadata`, with later keys winning over spread ones. A test that changes a
 * card should take a `MockCardData`, because the fixed records share one `metadata` object and a
 * change to it shows in all that use it.
 */
import type { CardRecord } from '../cards/cardRecord';
import { AcceptableMerchantOption } from '../cards/vocabulary';
import { drawn } from './pictures';

const holder = { firstName: 'Ann', lastName: 'Rolle' };
/**
 * Also the tail of `tokenValue`, so the token and the `timestamp` of a card that uses both agree.
 */
const started = '1667804482123';
/**
 * Shared by every `MockCardData` and the first card of `cardListSample`, so a search by token
 * cannot tell these apart.
 */
const tokenValue = `3f9a0c5d7e21b8464d1c9e02a7f56b38${started}`;

type Asked = Pick<CardRecord, 'accountType' | 'cardType' | 'balance' | 'currency'>;

/** A card of its own for each who asks, so that one can be changed. Its face has the balance asked for. */
export class MockCardData implements CardRecord {
  accountId = 528;
  /**
   * The right side is the constant of the module, not the field, which would need `this`.
   */
  tokenValue = tokenValue;
  accountType: CardRecord['accountType'];
  tokenStatus = '0';
  last4 = '0912';
  currency = 'COP';
  accountStatus = '0';
  velmoPlimType = 'personal_vp';
  firstName = holder.firstName;
  lastName = holder.lastName;
  /**
   * Year first here, month first in the fixed records (`12/2024`), and null for the cash card in
   * `cardListSample`.
   */
  cardExpiry = '2025-02';
  address1 = '';
  address2 = '';
  zipCode = '';
  state = '';
  city = '';
  country = 'Colombia';
  cardType: CardRecord['cardType'];
  /**
   * Stays at this figure whatever the constructor is given, and so does `currency`.
   */
  balance = 138930.52999999997;
  photo = '';
  timestamp = started;
  island = '';
  region = '';
  cardInfo: NonNullable<CardRecord['cardInfo']>;
  defaultCard = true;
  businessName = '';
  /**
   * Made anew for each instance, unlike the constant of the same name below, so changing it leaves
   * other cards alone.
   */
  metadata = {
    acceptedMerchants: [],
    acceptableMerchantOption: '',
    isLimitedFunctionality: false,
  };

  /**
   * `balance` and `currency` go only into `cardInfo`. Asked for 50 in BSD, the card has
   * `cardInfo.balance` 50 and `cardInfo.currency` BSD, while its own `balance` is still
   * 138930.52999999997 and its `currency` COP. If they are left out, those of `cardInfo` are
   * undefined.
   */
  constructor({ accountType, cardType, balance, currency }: Asked) {
    this.accountType = accountType;
    this.cardType = cardType;
    this.cardInfo = {
      code: 'VP1',
      name: 'Cash Card',
      bgImgUrl: drawn('#2E7D5B', ''),
      cardType: 'CASH_CARD',
      textColor: '#ffffff',
      lastFour: '5526',
      ...holder,
      balance,
      currency,
      accountType: 'personal_vp',
    } as NonNullable<CardRecord['cardInfo']>;
  }
}

/**
 * One object for all the fixed records that name it: it is referred to, not copied.
 */
const metadata = {
  acceptedMerchants: [
    {
      id: 25344,
      merchantName: 'Harbour Coffee',
      mediumLogo: drawn('#6F4B2C'),
      merchantEmail: 'hello@harbour-coffee.example',
      isIssuerMerchant: true,
    },
  ],
  acceptableMerchantOption: AcceptableMerchantOption.INCLUDE,
  isLimitedFunctionality: true,
};
/**
 * Spread first in a record, so that the keys after it can replace its values. It has no
 * `address2`, which each user gives for itself.
 */
const home = {
  address1: '12 Bay Street',
  state: 'Florida',
  city: 'Miami',
  country: 'United States',
  zipCode: '',
  island: '',
  businessName: '',
  defaultCard: false,
};

/** A cash card and two credit cards. */
export const cardListSample: CardRecord[] = [
  {
    accountId: 6609,
    tokenValue,
    accountType: 'VP',
    tokenStatus: '0',
    last4: '8960',
    currency: 'BSD',
    accountStatus: '0',
    ...holder,
    cardExpiry: null,
    address1: '',
    address2: '',
    zipCode: '',
    state: '',
    defaultCard: true,
    city: '',
    country: '',
    balance: 11.2,
    timestamp: started,
    island: '',
    businessName: '',
    metadata,
    cardInfo: { name: 'Cash Card', logo: drawn('#2E7D5B') } as CardRecord['cardInfo'],
  },
  {
    ...home,
    ...holder,
    accountId: 12345,
    tokenValue: 'visa8468',
    accountType: 'CC',
    last4: '8468',
    currency: 'USD',
    cardType: 'VISA',
    velmoPlimType: 'VISA',
    balance: 8725.49,
    cardExpiry: '12/2024',
    address2: '',
    timestamp: '1626547890',
    metadata,
  },
  {
    ...home,
    ...holder,
    accountId: 854261555,
    tokenValue: 'mast0912',
    accountType: 'CC',
    last4: '0912',
    currency: 'USD',
    cardType: 'MASTER CARD',
    velmoPlimType: 'MASTER CARD',
    balance: 8515675.545,
    cardExpiry: '09/2023',
    address2: 'Apartment 4',
    timestamp: '1626547900',
    metadata,
  },
];

/**
 * Has no `cardType`, so it is told from the credit cards by its `accountType`, `SD`.
 */
export const sandDollarCardSample: CardRecord = {
  ...home,
  ...holder,
  accountId: 98765.7,
  tokenValue: 'sand526',
  last4: '5526',
  currency: 'BSD',
  balance: 0,
  cardExpiry: '09/2023',
  address2: 'Apartment 4',
  accountType: 'SD',
  timestamp: '1626547900',
  metadata,
};

/** One card of each kind that pays. */
export const sampleCards: CardRecord[] = [
  {
    accountId: 1,
    tokenValue: 'cash',
    accountType: 'VP',
    last4: '5526',
    balance: 1234.5,
    currency: 'BSD',
    defaultCard: true,
  },
  { accountId: 2, tokenValue: 'credit', accountType: 'CC', cardType: 'VISA', last4: '4242' },
  {
    accountId: 3,
    tokenValue: 'sand',
    accountType: 'SD',
    last4: '0017',
    balance: 20,
    currency: 'BSD',
  },
  { accountId: 4, tokenValue: 'bank', accountType: 'BA', last4: '1234' },
];
