import { numbers, query, texts, values } from '../registry';
import { wantedPage } from './records/lists';
import { locale } from './records/locale';
import { product, productExtras } from './records/products';

const promotedGiftCard = {
  ...texts('merchantName', 'securityToken', 'mainTermsAndConditions', 'footerTermsAndConditions'),
  ...texts('usageInstructions', 'imgHeader', 'imgCertBarCode', 'giftDescription', 'imgCard'),
  ...texts('imgThumbnail', 'imgMerchantLogo', 'currency', 'imgFolder', 'displayName'),
  description: 'text',
  ...values('idGiftItem', 'fkUser', 'storeId', 'storeCategory', 'giftangoSolutionId'),
  ...values('partnerCertId', 'fixedPrice', 'pointsToPrice', 'fixedPoints', 'isOnlineRedemption'),
  ...values('price', 'points', 'useListPrice', 'isStoreRedemption', 'isMobileRedemption'),
  ...values('isPointRedeem', 'isGiftPlim', 'originalDiscount', 'discount', 'taxPercent'),
  ...values('redeemTypeSupport', 'minValue', 'maxValue'),
  locale,
} as const;

export const RewardsAccountInfoGQL = {
  GetUserPointHistoryWithTimeZone: query('getUserPointHistoryWithTimeZone', {
    input: 'GetUserPointHistoryWithTimeZoneInput!',
    inputFields: { ...numbers('page', 'size', 'type', 'userId'), ...texts('lang', 'timeZone') },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: [
      {
        day: 'text',
        data: [
          {
            ...texts('pointTypeName', 'pointTypeImage', 'cardImage', 'pointTypeNameLocale'),
            timeZone: 'text',
            ...values('id', 'userId', 'pointType', 'money', 'moneyUnit', 'merchant'),
            ...values('createdDate', 'status'),
            point: 'money',
          },
        ],
      },
    ],
  }),
  GetAllEnablePointType: query('getAllEnablePointType', {
    input: 'GetAllEnablePointTypeInput!',
    inputFields: { lang: 'text' },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: [
      {
        ...texts('name', 'description', 'descriptionLocale', 'nameLocale'),
        ...values('id', 'type', 'enable', 'maxAction', 'images'),
        points: 'money',
      },
    ],
  }),
  GetRewardInfo: query('getRewardInfo', {
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: { total: 'number', read: 'number', unread: 'number' },
    // What was new has been seen a moment later.
    isAlwaysSent: 'token',
  }),
  GetAllPromoGiftplimsByLocation: query('getAllPromoGiftplimsByLocation', {
    input: 'GetAllPromoGiftplimsByLocationInput!',
    inputFields: { ...wantedPage, ...numbers('latitude', 'longitude') },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: [promotedGiftCard],
  }),
  GetProductionBuyPoint: query('getProductionBuyPoint', {
    input: 'GetProductionBuyPointInput!',
    inputFields: { ...wantedPage, ...numbers('latitude', 'longitude') },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: [{ ...product, ...productExtras }],
  }),
};
