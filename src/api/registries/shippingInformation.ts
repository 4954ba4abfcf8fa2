import { money, numbers, query } from '../registry';

export const ShippingInformationGQL = {
  getListStoreLocationQuery: query('getBusinessLocation', {
    input: 'BusinessLocationInput',
    inputFields: { 'idZoneGroup?': 'number' },
    envelope: ['trace', 'statusCode', 'status', 'message', 'countRecord', 'clientMessage'],
    result: [{ businessLocationId: 'number', businessLocation: 'text' }],
  }),
  getDeliveryOptionConfigQuery: query('getDeliveryOptionConfig', {
    input: 'DeliveryOptionConfigInput',
    inputFields: { merchantId: 'number' },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'message', 'status', 'trace'],
    result: { isDelivery: 'flag', isPickup: 'flag' },
  }),
  getCashbackAmountQuery: query('getCashbackAmount', {
    operation: 'FindProductsById',
    input: 'CashbackAmountByMerchantIdInput',
    inputFields: { ...numbers('merchantId'), ...money('amount') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'number',
  }),
};
