/*
 * Supplies what paying needs: a terminal code, a merchant as read from a code, and a card's
 * transactions grouped by month. Many keys of the merchant are present with the value undefined,
 * so `in` and `Object.keys` find them while `JSON.stringify` drops them; comparing it with a
 * parsed answer has to allow for that.
 */
import { drawn } from './pictures';

/** A terminal's code. */
export const allowQRCode = 'ABCDE';

/** A merchant, as the code that its customers scan tells it. */
export const QRCodeDataSample = {
  locationList: [],
  fkUser: 21,
  imageSmall: undefined,
  imageMedium: drawn('#6F4B2C'),
  imageLarge: undefined,
  layer3: undefined,
  idPlims: undefined,
  linqoLabel: undefined,
  fkPlimType: undefined,
  distanceUser: undefined,
  plimName: 'Harbour Coffee',
  cityName: undefined,
  latitude: undefined,
  longitude: undefined,
  starRank: undefined,
  knZone: undefined,
  storeDiscount: 2.276,
  taxPercent: undefined,
  categoryName: undefined,
  isTraded: 0,
  phone: undefined,
  subCategoryName: undefined,
  idZoneG: undefined,
  defaultIdZoneG: undefined,
  idLinqos: undefined,
  openHour: undefined,
  closeHour: undefined,
  paymentQrCode: 'HARBOURCOFFEE0001',
  terminalId: '5b0f3f0e-6a3c-4f51-9d0e-2f6c1a7b8c90',
  connectZoneAddresses: '12 Bay Street, Nassau',
  type: undefined,
  cashbackMax: undefined,
  cashBackConfigs: [],
  locale: {
    country: undefined,
    alpha2Code: 'BS',
    alpha3Code: undefined,
    currency: 'BSD',
    currencySymbol: undefined,
    fractionalLength: undefined,
  },
  kzImg: undefined,
  firstBannerUrl: undefined,
  classification: undefined,
  enableRavlo: true,
  ticketConfig: undefined,
};

/**
 * Ids start again at 1 in each month: October has 1 to 4 and November 1 to 6, so an id is unique
 * only together with its month. The third part of a row is taken as `name`, because `title` is
 * already the month's. Card, time and fee are the same text in each row, and a row belongs to a
 * month by where it is listed, not by its `time`.
 */
const month = (title: string, ...rows: [status: string, type: string, title: string][]) => ({
  title,
  data: rows.map(([status, type, name], index) => ({
    transactionID: index + 1,
    status,
    type,
    title: name,
    cardInfo: 'Cash Card *5526',
    time: 'Dec 30, 2022 07:00 PM',
    fee: '-BSD 10.00',
  })),
});

/** A card's latest transactions, by month. */
export const mockUpTransaction = [
  month(
    'October 2022',
    ['completed', 'AdminAccountAdjustment', 'Admin Account Adjustment'],
    ['pending', 'BillPay', 'Bill Pay'],
    ['pending', 'ExternalPayment', 'External Payment'],
    ['failed', 'GiftCardBuy', 'Gift Card Buy'],
  ),
  month(
    'November 2022',
    ['completed', 'GiftCardRedemption', 'Gift Card Redemption'],
    ['pending', 'GiftCardRefund', 'Gift Card Refund'],
    ['failed', 'CardLoad', 'Card Load'],
    ['completed', 'CardPurchase', 'Card Purchase'],
    ['pending', 'CashWithdraw', 'Cash Withdraw'],
    ['failed', 'ZubPurchase', 'Zub Purchase'],
  ),
];
