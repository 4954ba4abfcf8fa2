import { defineCase, LocationGQL } from '@/api';

/** The address of a position as the platform words it; nothing where it knows none. */
export const getLocationAddress = defineCase(
  'location/getLocationAddress',
  LocationGQL.getFormattedAddressByLatLng,
  {
    counts: 'latest',
    isCheckSessionLogin: false,
    takes: ({ result }) => result?.formatted_address ?? undefined,
  },
);
