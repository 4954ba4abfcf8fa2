import { pictureAddress } from '../pictures';
import type { World } from '.';
import type { Merchant } from './merchants';
import { bahamas } from './money';

/** A merchant's store as the platform tells it. */
export function storeInfo(world: World, merchant: Merchant) {
  const picture = pictureAddress(world, merchant.name);
  const { latitude, longitude } = merchant;
  return {
    fkUser: merchant.fkUser,
    idPlims: merchant.idPlims,
    plimName: merchant.name,
    imageSmall: picture,
    imageMedium: picture,
    imageLarge: picture,
    kzImg: picture,
    firstBannerUrl: picture,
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
