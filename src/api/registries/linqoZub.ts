import { money, mutation, numbers, query, texts, values } from '../registry';
import { listPage, wantedPage } from './records/lists';

const bundleCurrency = {
  currencyCode: 'text',
  currencySymbol: 'text',
  fractionalLength: 'number',
} as const;

export const LinqoZubGQL = {
  GetLinqoZubListForMobile: mutation('getLinqoZubListForMobile', {
    input: 'LinqoZubListForMobileInput',
    inputFields: wantedPage,
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      ...listPage,
      posterUrl: 'text',
      title: 'text',
      data: [{ id: 'value', name: 'text', imageUrl: 'text', shortDescription: 'text' }],
      currency: bundleCurrency,
    },
  }),
  LinqoSubZubCheckout: mutation('linqoSubZubCheckout', {
    movesMoney: true,
    input: 'LinqoSubZubCheckoutInput',
    inputFields: {
      linqoSubZubId: 'value',
      ...numbers('pointRedeem', 'userId'),
      receiverPlimId: 'text',
      'sourceAccountToken?': 'text',
      'sourceGroupAccountType?': 'text',
    },
    envelope: ['statusCode', 'status', 'message', 'code'],
    result: { orderNumber: 'value', subZubName: 'text', transactionId: 'value' },
  }),
  GetLinqoSubZubListUserView: mutation('getLinqoSubZubListUserView', {
    input: 'LinqoSubZubListUserViewInput',
    inputFields: { linqoZubId: 'value', pagingModel: wantedPage },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      ...listPage,
      posterUrl: 'text',
      title: 'text',
      data: [
        {
          ...texts('name', 'imageUrl'),
          ...values('id'),
          ...money('originalPrice', 'discountPrice'),
        },
      ],
      currency: bundleCurrency,
    },
  }),
  GetLinqoSubZubMobileDetails: query('getLinqoSubZubMobileDetails', {
    input: 'LinqoSubZubMobileDetailsInput',
    inputFields: { linqoSubZubId: 'value', 'userId?': 'number' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      ...texts('name', 'imageUrl'),
      ...values('giftPlimNum', 'couponNum', 'ticketNum', 'linqoSubZubId', 'linqoZubStatus'),
      ...values('discount'),
      ...money('totalValue', 'totalPrice'),
      currency: bundleCurrency,
      assets: [
        {
          ...texts('assetType', 'assetName', 'thumbnailUrl', 'merchantName', 'offerDetail'),
          ...texts('voucherDetail', 'productName'),
          ...values('assetId', 'merchantId', 'legacyAssetId', 'expireDate', 'eventTime'),
          ...money('price', 'maxOff', 'voucherAmount'),
          ...numbers('couponType', 'percentOff'),
          location: { locationName: 'text', latitude: 'value', longitude: 'value' },
        },
      ],
      revenueSharings: [
        { id: 'value', feeName: 'text', percentSharing: 'value', merchantId: 'value' },
      ],
    },
  }),
};
