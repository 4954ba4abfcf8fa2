import { money, numbers, query, texts, values } from '../registry';
import { wantedPage } from './records/lists';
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
import { store, storeAddress } from './records/merchants';
import { optionGroup, product } from './records/products';

const storeCategory = { ...contentTile, dateCreated: 'value', rank: 'value' } as const;

export const StoreDetailGQL = {
  GetInfoMerchantQuery: query('getInfoMerchant', {
    input: 'GetInfoMerchantInput',
    inputFields: {
      ...numbers('fkUser', 'idPlimMerchant?', 'idUser?', 'latitude?', 'longitude?'),
      'kzCode?': 'text',
    },
    envelope: [
      'clientMessage',
      'countRecord',
      'statusCode',
      'status',
      'code',
      'description',
      'message',
    ],
    result: { ...store, connectZoneAddresses: [{ ...storeAddress, distance: 'value' }] },
  }),
  GetPromotions: query('getPromotions', {
    input: 'GetPromotionsInput',
    inputFields: { ...wantedPage, ...numbers('fkUser', 'idPlimMerchant') },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status'],
    result: [story],
  }),
  GetCampaignsQuery: query('getCampaigns', {
    input: 'GetCampaignsInput',
    inputFields: numbers('displayLevel', 'fkUser', 'idPlimMerchant'),
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status'],
    result: [campaignCoupon],
  }),
  CategoriesQuery: {
    GetLinqoCategoriesQuery: query('getLinqoCategories', {
      input: 'GetLinqoCategoriesInput',
      inputFields: { idKz: 'number' },
      envelope: ['status', 'trace', 'clientMessage', 'countRecord', 'statusCode'],
      result: [{ ...storeCategory, subCategory: storeCategory }],
    }),
    GetCategoryDetailGiftcardQuery: query('getCategoryDetail', {
      input: 'GetCategoryDetailInput',
      inputFields: wantedContent,
      envelope: ['clientMessage', 'countRecord', 'status', 'statusCode', 'trace'],
      result: [contentGiftCard],
    }),
    GetCategoryDetailCouponsQuery: query('getCategoryDetail', {
      input: 'GetCategoryDetailInput',
      inputFields: wantedContent,
      envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
      result: [contentCoupon],
    }),
    GetCategoryDetailSpecialsQuery: query('getCategoryDetail', {
      input: 'GetCategoryDetailInput',
      inputFields: wantedContent,
      envelope: ['clientMessage', 'countRecord', 'status', 'statusCode'],
      result: [special],
    }),
    GetCategoryDetailImagesQuery: query('getCategoryDetail', {
      input: 'GetCategoryDetailInput',
      inputFields: wantedContent,
      envelope: ['clientMessage', 'countRecord', 'status', 'statusCode', 'trace'],
      result: [contentImage],
    }),
    GetCategoryDetailVideosQuery: query('getCategoryDetail', {
      input: 'GetCategoryDetailInput',
      inputFields: wantedContent,
      envelope: ['clientMessage', 'countRecord', 'status', 'statusCode', 'trace'],
      result: [contentVideo],
    }),
    GetTicketsListQuery: query('getCategoryDetail', {
      input: 'GetCategoryDetailInput',
      inputFields: wantedContent,
      envelope: ['clientMessage', 'countRecord', 'statusCode', 'status'],
      result: [
        {
          ...texts('title', 'imageUrl', 'termAndCondition', 'description'),
          ...values('id', 'maxQuantity', 'remainingQuantity', 'soldQuantity', 'startDate'),
          ...values('endDate', 'status', 'type'),
          ...money('price'),
          ticketLocation: { location: 'text', latitude: 'value', longitude: 'value' },
        },
      ],
    }),
  },
  GetProductListByMerchant: query('getCategoryDetail', {
    input: 'GetCategoryDetailInput',
    inputFields: wantedContent,
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status'],
    result: [{ ...product, listAttribute: [optionGroup] }],
  }),
};
