import { money, numbers, texts, values } from '../../registry';
import { locale } from './locale';

export const couponLocation = {
  ...texts('optionLocation', 'logo', 'imagePlim'),
  ...values('latitude', 'longitude'),
} as const;

export const special = {
  ...texts('logos', 'merchantName', 'imageSpecial', 'campaignDetail', 'specailDetail'),
  ...texts('textImage1', 'textImage2', 'imagePlim', 'address', 'conditions', 'aboutBusiness'),
  ...texts('offerInfo', 'offerDetail', 'couponName', 'imageProduct', 'imageProductPreview'),
  ...numbers('idCampaignSpecail', 'idCoupon', 'fkUser', 'fkPlim', 'campaignType', 'couponType'),
  ...numbers('percentOff'),
  ...money('maxOff', 'voucherAmount'),
  ...values('icons', 'categoryCard', 'expireDate', 'endDate', 'latitude', 'longitude'),
  ...values('isGiftPlim', 'isOffer', 'idProduct', 'voucherFees', 'voucherFeeCost', 'cost'),
  ...values('idProductGet', 'userProduct', 'quantityBuy'),
  location: couponLocation,
} as const;

/** A coupon or special of a merchant's campaign. */
export const campaignCoupon = {
  ...special,
  ...texts('imageShow', 'description', 'couponCode'),
  ...values('quantitygift', 'isInWallet', 'createdDate'),
  locale,
} as const;
