import { query, texts, values } from '../registry';

export const MarketGQL = {
  GetSearchLocations: query('getPlaceAutocomplete', {
    input: 'GetPlaceAutocompleteInput',
    inputFields: { ...texts('input', 'types'), sensor: 'flag' },
    envelope: ['status', 'statusCode'],
    result: [texts('reference', 'place_id', 'description')],
  }),
  GetPlaceDetail: query('getPlaceDetail', {
    input: 'GetPlaceInput',
    inputFields: { ...texts('reference', 'types'), sensor: 'flag' },
    envelope: ['status', 'statusCode'],
    result: {
      formatted_address: 'text',
      geometry: { location: { lng: 'number', lat: 'number' } },
    },
  }),
  GetCategories: query('getCategories', {
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: [
      {
        ...texts('businessCategoryName', 'shortName', 'logo'),
        ...values('id', 'type', 'status', 'order'),
      },
    ],
  }),
};
