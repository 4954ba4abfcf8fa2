import { money, numbers, query, texts, values } from '../registry';
import {
  contentCoupon,
  contentGiftCard,
  contentImage,
  contentTile,
  contentVideo,
  story,
  wantedContent,
} from './records/content';
import { campaignCoupon, special } from './records/coupons';
import { listPage, wantedPage } from './records/lists';
import { locale } from './records/locale';
import { optionGroup, product, productExtras } from './records/products';

/** What the home tab features: the first zone's tiles, and its merchant as the default one. */
const contentZone = {
  ...texts('Name', 'merchantName', 'bannerUrl', 'bannerUrlLink', 'optionalLocation', 'thumbnail'),
  ...texts('bannerUrlSquare', 'bannerUrlLinkSquare', 'kzCode', 'kzName'),
  ...values('idZoneG', 'fkUser', 'fkPlim', 'linqoZoneCate', 'latitude', 'longitude'),
  ...values('distanceUser', 'arrLinqoType', 'isSelected', 'partnerID', 'selectPlim'),
  ...values('storeDiscount', 'taxPercent'),
  listLinqoCatgory: [{ ...contentTile, subCategory: contentTile }],
} as const;

const businessCard = {
  ...texts('imageSmall', 'imageMedium', 'imageLarge', 'plimName', 'nameCate', 'cityName', 'phone'),
  kzCode: 'text',
  ...values('latitude', 'longitude', 'icons'),
} as const;

const anonymousContent = query('getFeatureContentByAnonymous', {
  input: 'GetFeatureContentByAnonymousInput',
  inputFields: numbers('latitude', 'longitude'),
  envelope: ['statusCode', 'status', 'message', 'clientMessage', 'code', 'countRecord', 'trace'],
  result: [contentZone],
});

export const HomeGQL = {
  PaymentShortCut: {
    GetAccountBalanceQuery: query('getAccountBalance', {
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: { balance: 'money', currency: 'text' },
    }),
    getAllPointUserQuery: query('getAllPointUser1', {
      input: 'GetAllPointUser1Input!',
      inputFields: { fkUser: 'number' },
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [{ ...money('totalPoint', 'currentPoint'), ...values('levelUser', 'ranks') }],
    }),
  },
  Services: {
    GetServicesQuery: query('getBillPayCategories', {
      envelope: ['statusCode', 'status', 'message'],
      result: [
        {
          ...texts('name', 'token', 'currency', 'businessName', 'accountNumber', 'urlPhoto'),
          provider: 'text',
          ...values('isFavorite', 'isCourtPay', 'merchantId'),
        },
      ],
    }),
  },
  FeatureMerchant: {
    GetFeatureMerchantsQuery: query('getStoreNearBy', {
      input: 'GetStoreNearByInput!',
      inputFields: {
        ...wantedPage,
        ...numbers('latitude?', 'longitude?', 'radius', 'categoryId'),
        'keyword?': 'text',
      },
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [
        {
          ...texts('kzImg', 'plimName', 'address', 'kzName', 'kzCode', 'nameCategory'),
          ...values('distanceUser', 'starRank', 'storeDiscount', 'idZoneG', 'latitude'),
          ...values('longitude', 'idPlims', 'fkUser'),
          cashbackMax: 'money',
        },
      ],
    }),
  },
  FeatureProduct: {
    GetFeatureProductsQuery: query('loadShoppingTabs', {
      input: 'LoadShoppingTabsInput!',
      inputFields: {
        ...numbers('page', 'perPage'),
        ...texts('sortField', 'sortDirection', 'categories', 'alpha2Code', 'q?'),
      },
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: {
        totalPages: 'number',
        totalElements: 'number',
        size: 'number',
        number: 'number',
        message: 'text',
        numberOfElements: 'number',
        first: 'value',
        empty: 'value',
        content: [{ ...product, ...productExtras, listAttribute: [optionGroup] }],
        pageable: {
          ...values('offset', 'pageNumber', 'pageSize', 'paged', 'unpaged'),
          sort: values('sorted', 'unsorted', 'empty'),
        },
        trace: { appPlatform: 'value', traceId: 'text', appVersion: 'text', ipAddress: 'text' },
      },
    }),
  },
  FeatureGiftCards: {
    GetFeatureGiftCardsQuery: query('getMerchantsHavingOnlineGiftCards', {
      input: 'GetMerchantsHavingOnlineGiftCardsInput!',
      inputFields: { ...wantedPage, categoryId: 'number', keyword: 'text' },
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: {
        ...listPage,
        data: [
          { ...texts('merchantName', 'mediumLogo', 'category'), ...values('id', 'subCategory') },
        ],
      },
    }),
    GetListGiftCardQuery: query('getListGiftCard', {
      input: 'GetListGiftCardInput',
      inputFields: { ...wantedPage, ...texts('categoryId', 'keyword?'), 'merchantId?': 'number' },
      envelope: ['statusCode', 'status', 'clientMessage'],
      result: {
        ...listPage,
        data: [
          {
            ...texts('nameGiftCard', 'imageGiftCard', 'termandCondition', 'brand', 'description'),
            ...values('minValue', 'maxValue', 'storeDiscount'),
            ...values('idGiftPlim', 'merchantId', 'isPointRedeem'),
            ...money('price', 'minPoint', 'maxPoint'),
            locale,
          },
        ],
      },
    }),
    GetGiftCardRedemptionQuery: query('getGiftCardRedemption', {
      input: 'GetGiftCardRedemptionInput',
      inputFields: values('id'),
      envelope: ['statusCode', 'status', 'message'],
      result: {
        ...texts('name', 'imageUrl', 'currency', 'redemptionCode', 'barcode', 'barcodeFormat'),
        ...texts('giftCardPin', 'termConditions', 'howToUse', 'about'),
        ...values('uid', 'Float', 'expiryDate'),
      },
    }),
    GetListRedeemableLocationsQuery: query('getListRedeemableLocations', {
      input: 'GetListRedeemableLocationsInput',
      inputFields: {
        ...wantedPage,
        ...numbers('giftCardId', 'giftCardType', 'latitude', 'longitude'),
        redeemOption: 'text',
      },
      envelope: ['statusCode', 'status', 'message'],
      result: {
        ...listPage,
        data: [
          {
            ...texts('merchantName', 'merchantLogo', 'merchantLocation', 'kzName'),
            merchantId: 'value',
          },
        ],
      },
    }),
    GetNumberOfRedeemableLocationsQuery: query('getNumberOfRedeemableLocations', {
      input: 'GetNumberOfRedeemableLocationsInput',
      inputFields: { ...numbers('giftCardId', 'giftCardType'), redeemOption: 'text' },
      envelope: ['statusCode', 'status', 'message'],
      result: 'number',
    }),
  },
  FeatureStories: {
    GetFeatureStoriesQuery: query('getNewsFeedADVForUserScreenActive4', {
      input: 'GetNewsFeedADVForUserScreenActive4Input!',
      inputFields: {
        ...wantedPage,
        fkUser: 'number',
        ...texts('countryName', 'cityname', 'state', 'zipcode', 'sessionID'),
        ...texts('latitude', 'longitude'),
      },
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [story],
    }),
  },
  ProximityBar: {
    GetHomeProximityBarQuery: query('getPeopleAndBusiness', {
      input: 'GetPeopleAndBusinessInput',
      inputFields: {
        ...wantedPage,
        ...numbers('activePlim', 'fkUser', 'filter', 'radius'),
        ...texts('plimName', 'latitude', 'longitude'),
      },
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [
        {
          ...texts('imageSmall', 'imageMedium', 'imageLarge', 'plimName', 'cityName', 'phone'),
          ...texts('nameCate', 'nameSubCate', 'kzName', 'kzCode'),
          ...values('fkUser', 'idPlims', 'fkPlimType', 'distanceUser', 'linqoLabel', 'latitude'),
          ...values('longitude', 'idLinqos', 'isTraded', 'approved', 'isOnline', 'countRating'),
          ...values('starRank', 'icons', 'isMute', 'lastUpdate', 'timeServer', 'categoryId'),
          ...values('countSpecial', 'storeDiscount', 'taxPercent', 'isKnZone', 'idZoneG'),
          ...values('openHour', 'closeHour', 'categoryType'),
          cashbackMax: 'money',
        },
      ],
    }),
  },
  HomeContent: {
    GetHomeContentQuery: query('getLinqoZoneAtHomeUser', {
      input: 'GetLinqoZoneAtHomeUserInput',
      inputFields: numbers('latitude', 'longitude'),
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [contentZone],
    }),
    GetHomeAnonymousContentQuery: anonymousContent,
    GetHomeContentGiftcardQuery: query('getLinqoGroupCategory', {
      input: 'GetLinqoGroupCategoryInput',
      inputFields: wantedContent,
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [{ ...contentGiftCard, idGiftItem: 'value' }],
    }),
    GetHomeContentBusinessCardQuery: query('getLinqoGroupCategory', {
      input: 'GetLinqoGroupCategoryInput',
      inputFields: wantedContent,
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [businessCard],
    }),
    GetCategoryDetailBusinessCardQuery: query('getCategoryDetail', {
      input: 'GetCategoryDetailInput',
      inputFields: wantedContent,
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [businessCard],
    }),
    GetLinqoGroupCategoryQuery: query('getLinqoGroupCategory', {
      input: 'GetLinqoGroupCategoryInput',
      inputFields: wantedContent,
      envelope: ['statusCode', 'status', 'clientMessage'],
      result: [contentCoupon],
    }),
    GetHomeContentVideosQuery: query('getLinqoGroupCategory', {
      input: 'GetLinqoGroupCategoryInput',
      inputFields: wantedContent,
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [contentVideo],
    }),
    GetHomeImagesContentQuery: query('getLinqoGroupCategory', {
      input: 'GetLinqoGroupCategoryInput',
      inputFields: wantedContent,
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [contentImage],
    }),
    GetWeeklySpecialQuery: query('viewMerchantActivityFeedofPlim', {
      input: 'ViewMerchantActivityFeedofPlimInput',
      inputFields: {
        ...numbers('fkPlim?', 'fkUser?', 'latitude', 'longitude'),
        isWeeklySpecial: 'flag',
      },
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord'],
      result: [campaignCoupon],
    }),
    GetSpecialsQuery: query('getLinqoGroupCategory', {
      input: 'GetLinqoGroupCategoryInput',
      inputFields: wantedContent,
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord'],
      result: [special],
    }),
    GetFeatureContentByAnonymousQuery: anonymousContent,
  },
};
