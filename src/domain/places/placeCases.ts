import { defineCase, LocationGQL, MarketGQL } from '@/api';

const { GetSearchLocations, GetPlaceDetail } = MarketGQL;
type Suggestions = NonNullable<NonNullable<typeof GetSearchLocations.answer>['result']>;

/** A place that the server offers for what was typed. */
export type PlaceSuggestion = Partial<Suggestions[number]>;

/** What the platform looks among. */
const addresses = { types: 'geocode', sensor: false };

export const getLocations = defineCase(
  'Shopping/Nearby/SetLocation/getLocations',
  GetSearchLocations,
  {
    counts: 'latest',
    isCheckSessionLogin: false,
    input: ({ input }: { input: string }) => ({ input, ...addresses }),
    takes: ({ result }): readonly PlaceSuggestion[] => result ?? [],
  },
);

/** Where a suggested place lies; nothing where the platform doesn't know. */
export const getPlaceDetail = defineCase(
  'Shopping/Nearby/SetLocation/getPlaceDetail',
  GetPlaceDetail,
  {
    counts: 'latest',
    isCheckSessionLogin: false,
    input: ({ reference }: { reference: string }) => ({ reference, ...addresses }),
    takes({ result }) {
      const { lat, lng } = result?.geometry?.location ?? {};
      return lat == null || lng == null ? undefined : { lat, lng };
    },
  },
);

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
