import { defineCase, HomeGQL } from '@/api';
import type { Product } from './product';

/** A page of what merchants sell, for members and guests. `page` counts from 1. */
export const featuredProducts = defineCase(
  'homeTab/featuredProduct',
  HomeGQL.FeatureProduct.GetFeatureProductsQuery,
  {
    isCheckSessionLogin: false,
    takes: ({ result }) => (result?.content ?? []) as readonly Product[],
  },
);
