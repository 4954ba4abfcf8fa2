import { money, mutation, query, texts, values } from '../registry';
import { chosenOptions } from './records/carts';

export const ProductPriceGQL = {
  getProductPriceByOptionQuery: query('calculateProductOptions', {
    input: 'CalculateProductOptionsInput',
    inputFields: {
      price: 'money',
      discount: 'number',
      quantity: 'number',
      lstAttributeValue: [{ ...values('id', 'valueAttribute'), ...money('priceByAttribute') }],
    },
    envelope: ['status', 'statusCode'],
    result: money('price', 'discountPrice'),
  }),
  insertCartItemQuery: mutation('insertCartItem', {
    input: 'InsertCartItemInput',
    inputFields: {
      idProducts: 'number',
      quantity: 'number',
      /** Of the whole line, before discount. */
      orig_price: 'money',
      discountPrice: 'money',
      'taxPercent?': 'number',
      'idZoneG?': 'number',
      'locale?': texts('alpha2Code?', 'currency?', 'country?', 'alpha3Code?'),
      'productVariantId?': 'number',
      'listAttribute?': chosenOptions,
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'number',
  }),
};
