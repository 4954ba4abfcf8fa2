import { numbers, texts, values } from '../../registry';
import { locale } from './locale';

/** A merchant that accepts a card. */
export const linkedMerchant = {
  ...texts('merchantName', 'mediumLogo', 'merchantEmail'),
  ...values('id', 'isIssuerMerchant'),
} as const;

export const storeAddress = {
  optionalLocation: 'text',
  latitude: 'value',
  longitude: 'value',
} as const;

/** A merchant's store. Payments name the merchant by `fkUser`. */
export const store = {
  ...texts('imageSmall', 'imageMedium', 'imageLarge', 'plimName', 'cityName', 'categoryName'),
  ...texts('phone', 'subCategoryName', 'paymentQrCode', 'kzImg', 'firstBannerUrl', 'terminalId'),
  ...numbers('fkUser', 'idPlims', 'latitude', 'longitude', 'storeDiscount', 'idZoneG'),
  ...values('layer3', 'linqoLabel', 'fkPlimType', 'distanceUser', 'starRank', 'knZone'),
  ...values('taxPercent', 'isTraded', 'defaultIdZoneG', 'idLinqos', 'openHour', 'closeHour'),
  ...values('type', 'classification', 'enableRavlo'),
  cashbackMax: 'money',
  connectZoneAddresses: [storeAddress],
  cashbackConfigs: [
    { ...values('id', 'merchantId', 'amount', 'enabled'), cashbackAmount: 'money' },
  ],
  locale,
  ticketConfig: { currency: 'text', exchangeRate: 'value' },
} as const;
