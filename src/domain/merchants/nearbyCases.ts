import isDeepEqual from 'fast-deep-equal';
import { defineCase, HomeGQL } from '@/api';

const { GetFeatureMerchantsQuery } = HomeGQL.FeatureMerchant;
type Answer = NonNullable<typeof GetFeatureMerchantsQuery.answer>;

export type MerchantNearby = Partial<NonNullable<Answer['result']>[number]>;

/** A record that is the same in every field is shown once. */
const withoutDoubles = (rows: readonly MerchantNearby[]): readonly MerchantNearby[] =>
  rows.filter((row, index) => rows.findIndex((other) => isDeepEqual(other, row)) === index);

/** Merchants near a place, for members and guests. `categoryId` -1 is every category. */
export const findMerchants = defineCase(
  'home/featuredMerchants/findMerchants',
  GetFeatureMerchantsQuery,
  { isCheckSessionLogin: false, takes: ({ result }) => withoutDoubles(result ?? []) },
);
