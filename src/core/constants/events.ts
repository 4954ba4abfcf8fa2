/**
 * What can change behind a screen, by the event that says so. Who changes it names it: a use case in its
 * `changes`, others with `changed`. Who shows it names it, too: a list in its `renewOn`, others with
 * `useRenewal`.
 */
export const EventKeys = {
  homeScreenRefresh: 'HomeTab/homeScreenRefresh',
  /** The member was paid, or has paid, at a till. */
  walletScreenRefresh: 'WalletTab/walletScreenRefresh',
  storeDetailScreenFetching: 'storeDetailScreenFetching',
  /** How far an order is. */
  orderDetailScreenFetching: 'orderDetailScreenFetching',
  /** An order was handed over. */
  orderListScreenFetching: 'orderListScreenFetching',
  /** A merchant has redeemed a gift card. */
  giftCardDetailListFetching: 'giftCardDetailListFetching',
  /** The cart isn't the one that the member was shown. */
  cartListFetching: 'cartListFetching',
  /** Money has moved. */
  getCardList: 'get_list_card',
  /** A project was given to. */
  getCauseList: 'get_cause_list',
  /** A payment's answer is lost: balances and transactions are worth asking for anew. */
  moneyUnconfirmed: 'moneyUnconfirmed',
  updateUserProfile: 'updateUserProfile',
  /** The member has another number, name or address, given on another phone. */
  ownRecord: 'ownRecord',
  /** The wallet has one card more than it shows. */
  cardAdded: 'add-sanddollar-card-success',
  getKYCMethod: 'getKYCMethod',
  handleAutoBiometricOnResume: 'handleAutoBiometricOnResume',
  deleteConnectionGroupSuccess: 'deleteConnectionGroupSuccess',
  /** With whom the member is connected, or in which groups. */
  refreshConnectionList: 'refreshConnectionList',
  refreshNfcDevicesList: 'refreshNfcDevicesList',
  /** A merchant has punched a card. */
  refreshPunchCardList: 'refreshPunchCardList',
} as const;

export type Change = keyof typeof EventKeys;

/** What is told of a change, where that is more than that it happened. */
export interface ToldOfChange {
  orderDetailScreenFetching: { orderNumber: string };
  orderListScreenFetching: { orderNumber: string };
  refreshPunchCardList: {
    allStar: string;
    /** How many there are on it now. */
    countBuy: string;
    merchantLogo: string;
    merchantName: string;
  };
}
