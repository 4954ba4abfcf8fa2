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
    idZoneG: merchant.fkUser,
    cashbackConfigs: merchant.cashbackPercent
      ? [50, 100, 500].map((amount, id) => ({
          id,
          merchantId: merchant.fkUser,
          amount,
          cashbackAmount: amount * merchant.cashbackPercent,
          enabled: true,
        }))
      : [],
    connectZoneAddresses: ['1 Main Street', '12 Bay Street', 'Airport Road']
      .slice(0, merchant.stars < 5 ? 1 : 3)
      .map((street, index) => ({
        optionalLocation: `${street}, ${merchant.city}`,
        latitude: latitude + index / 100,
        longitude,
      })),
    locale: bahamas,
  };
}

// The numbers are the platform's kinds of content.
const groups: [name: string, linqoType: number][] = [
  ['Gift Cards', 1],
  ['Coupons', 2],
  ['Products', 3],
  ['Weekly Specials', 8],
  ['Specials', 9],
  ['Photos', 101],
  ['Videos', 100],
  ['Business Card', 0],
  ['Tickets', 15],
];

/** The tiles of a merchant's content. */
export const contentGroups = (world: World, { fkUser, idPlims }: Merchant) =>
  groups.map(([name, linqoType], index) => ({
    name,
    linqoType,
    linqogroup: linqoType,
    groupID: index + 1,
    imageUrl: pictureAddress(world, name, 'tile'),
    fkUser,
    idPlims,
  }));
