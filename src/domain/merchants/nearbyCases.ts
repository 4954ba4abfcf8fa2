import { defineCase, HomeGQL } from '@/api';
import { store } from '@/core';
import { setMerchantList, withoutDoubles } from './nearbySlice';

const { GetFeatureMerchantsQuery } = HomeGQL.FeatureMerchant;
type Answer = NonNullable<typeof GetFeatureMerchantsQuery.answer>;

export type MerchantNearby = Partial<NonNullable<Answer['result']>[number]>;

/** Merchants near a place, for members and guests. `categoryId` -1 is every category. */
export const findMerchants = defineCase(
  'home/featuredMerchants/findMerchants',
  GetFeatureMerchantsQuery,
  {
    isCheckSessionLogin: false,
    takes: ({ result }) => withoutDoubles(result ?? []),
    applies: (merchantList) => void store.dispatch(setMerchantList({ merchantList })),
  },
);
