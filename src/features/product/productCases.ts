import { defineCase, ProductDetailGQL, ProductPriceGQL, recordOf } from '@/api';
import { convertToNumberSafely } from '@/core';

/** Everything about one product, for members and guests. */
export const getProductDetail = defineCase(
  'productDetail/getProductDetail',
  ProductDetailGQL.GetProductDetailQuery,
  { takes: recordOf },
);

/** What so many of a product cost with the options that are chosen, before and after its discount. */
export const getProductPriceOptions = defineCase(
  'productPriceOptions/getProductPriceOptions',
  ProductPriceGQL.getProductPriceByOptionQuery,
  {
    isCheckSessionLogin: false,
    takes({ result }) {
      if (!result) throw new Error('The product has no price');
      return {
        price: convertToNumberSafely(result.price),
        discountPrice: convertToNumberSafely(result.discountPrice),
      };
    },
  },
);
