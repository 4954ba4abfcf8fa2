import { money, numbers, texts, values } from '../../registry';
import { wantedPage } from './lists';
import { locale } from './locale';

/** A tile that leads to a group of content; `linqoType` says of which kind. */
export const contentTile = {
  ...texts('name', 'imageUrl', 'url'),
  ...numbers('linqoType', 'fkUser', 'idPlims'),
  // Keys of any kind, which are sent back as they came.
  ...values('groupID', 'linqogroup'),
  ...values('linkApplication', 'listPlim'),
} as const;

/** The content of a tile, named by what the tile tells of itself. */
export const wantedContent = {
  ...numbers('fkUser', 'linqoType', 'activePlim?'),
  ...values('groupID?', 'linqogroup?'),
  ...numbers('latitude?', 'longitude?'),
  ...texts('orderBy?', 'orderDirection?'),
  ...wantedPage,
} as const;

export const contentGiftCard = {
  ...texts('displayName', 'imgThumbnail', 'imgCard'),
  ...values('discount', 'prices', 'isPointRedeem'),
  ...money('discountPrice', 'orig_price', 'price', 'minPrice', 'minValue', 'maxPrice', 'maxValue'),
  cashbackMax: 'money',
  locale,
} as const;

export const contentCoupon = {
  ...texts('couponName', 'imageUrl', 'merchantName'),
  ...numbers('idCoupon', 'idCoupons', 'fkUser', 'fkPlim', 'couponType', 'percentOff'),
  voucherAmount: 'money',
  ...values('fkPlimType', 'expireDate'),
} as const;

export const contentVideo = {
  ...texts('title', 'merchantName', 'thumbnail', 'imageUrl', 'fileMp4', 'fileM3u8'),
  ...values('id', 'fkUser', 'dateCreated', 'mediaType', 'countLikes', 'countComments', 'listPlim'),
  ...values('isLink', 'isLike'),
} as const;

export const contentImage = { id: 'value', imageUrl: 'text' } as const;

export const story = {
  ...texts('title', 'comment', 'fullName', 'imageSmall', 'timeAgo', 'thumbMedia'),
  ...texts('blurethumbMedia', 'imageUrl1', 'imageUrl2', 'imageUrl3', 'imageUrl4'),
  ...texts('optionalLocation', 'rawFile', 'videoThumbnail', 'videoUrl'),
  ...values('idNews', 'fkUser', 'fkPlim', 'fkMePlim', 'mediaType', 'datecreated', 'countResponse'),
  ...values('countLike', 'isLike', 'countRepost', 'flgRead', 'isPrivate', 'timeServer', 'key_type'),
  repostPlim: 'value',
} as const;
