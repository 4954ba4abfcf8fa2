import { query } from '../registry';

export const LocationGQL = {
  getFormattedAddressByLatLng: query('getPlaceDetailByLatLng', {
    input: 'GetPlaceByLatLngInput',
    inputFields: { lat: 'number', lng: 'number' },
    envelope: ['statusCode', 'status', 'clientMessage', 'trace'],
    result: { formatted_address: 'text' },
  }),
};
