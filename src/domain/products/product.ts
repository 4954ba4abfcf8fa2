import type { Selected } from '@/api/registry';
import type {
  optionGroup,
  product,
  productExtras,
  productParts,
} from '@/api/registries/records/products';
import { convertToNumberSafely } from '@/core';

export const ProductType = {
  /** Bought as it is; its option groups may add to the price. */
  SIMPLE: 'SIMPLE',
  /** Sold in variants, each with a price, a stock and pictures of its own. */
  VARIANT: 'VARIANT',
} as const;

/** A choice that a product offers, such as its size. */
export type AttributeGroup = Partial<Selected<typeof optionGroup>>;

/** What a merchant sells. Operations differ in how much of it they select. */
export type Product = Partial<Selected<typeof product> & Selected<typeof productExtras>> & {
  readonly listAttribute?: readonly AttributeGroup[] | null;
};

/** The same with everything that there is to choose and to look at. */
export type ProductDetail = Omit<Product, keyof typeof productParts> &
  Partial<Selected<typeof productParts>>;

/**
 * The one figure that stands for a range of prices: its lowest; without a range the product's own
 * price, even where it differs from the bounds.
 */
export const resolvePrice = (low: number, high: number, own: number): number =>
  low !== high ? low : own || low;

const resolve = (...prices: unknown[]) => {
  const [low = 0, high = 0, own = 0] = prices.map(convertToNumberSafely);
  return resolvePrice(low, high, own);
};

export const priceOf = ({ minPrice, maxPrice, orig_price }: Product) =>
  resolve(minPrice, maxPrice, orig_price);

export const discountedPriceOf = (product: Product) =>
  resolve(product.discountedMinPrice, product.discountedMaxPrice, product.discountPrice);
