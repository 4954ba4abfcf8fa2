import { pictureAddress } from '../pictures';
import type { World } from '.';
import type { Merchant } from './merchants';
import { bahamas } from './money';

/** A merchant's store as the platform tells it. */
export function storeInfo(world: World, merchant: Merchant) {
  const logo = pictureAddress(world, merchant.name, 'logo');
  const { latitude, longitude } = merchant;
  return {
    fkUser: merchant.fkUser,
    idPlims: merchant.idPlims,
    plimName: merchant.name,
    imageSmall: logo,
    imageMedium: logo,
    imageLarge: logo,
    kzImg: logo,
    firstBannerUrl: pictureAddress(world, merchant.name, 'shop'),
    cityName: merchant.city,
    categoryName: merchant.category,
    latitude,
    longitude,
    starRank: merchant.stars,
    distanceUser: merchant.miles,
    storeDiscount: merchant.discountPercent,
    cashbackMax: merchant.cashbackPercent * 100,
    paymentQrCode: merchant.paymentCode,
    enableRavlo: true,
    phone: '+12425550100',
    openHour: '08:00',
    closeHour: '20:00',
    connectZoneAddresses: [
      { optionalLocation: `1 Main Street, ${merchant.city}`, latitude, longitude },
    ],
    locale: bahamas,
  };
}
