import { convertToNumberSafely } from '@/core';
import { discountedPriceOf, priceOf, type ProductDetail } from '@/domain/products/product';
import { pictureOf } from '../media';

type Variant = NonNullable<ProductDetail['variants']>[number];
type Id = Variant['id'];

/** The value chosen in each group, by their ids. */
export type Choice = Readonly<Partial<Record<string, string>>>;

const has = ({ attributes }: Variant, group: string, value: string) =>
  !!attributes?.some(({ id, value: own }) => String(id) === group && String(own?.id) === value);

/** The same value chosen again is taken back. */
export function choose(choice: Choice, group: Id, value: Id): Choice {
  const { [String(group)]: before, ...others } = choice;
  return before === String(value) ? others : { ...others, [String(group)]: String(value) };
}

/** Whether a value exists together with each single one that is chosen in another group. */
export function isOffered({ variants }: ProductDetail, choice: Choice, group: Id, value: Id) {
  const [own, wanted] = [String(group), String(value)];
  return Object.entries(choice).every(
    ([other, chosen]) =>
      other === own ||
      choice[own] === wanted ||
      variants?.some((variant) => has(variant, own, wanted) && has(variant, other, chosen!)),
  );
}

export const lacksValue = (choice: Choice, group: Id) => !choice[String(group)];

/** The variant that the choice leaves, as soon as it leaves one. */
export const chosenVariant = ({ variants }: ProductDetail, choice: Choice): Variant | undefined =>
  variants?.find(
    ({ attributes }) =>
      !!attributes?.length &&
      attributes.every(({ id, value }) => choice[String(id)] === String(value?.id)),
  );

/** What one of them costs and how many there are; until there is a variant, what the product starts at. */
export function figuresOf(product: ProductDetail, variant: Variant | undefined) {
  const { minPrice, discountedMinPrice, urlImage, options } = product;
  const atFirst = options?.length
    ? [minPrice, discountedMinPrice]
    : [priceOf(product), discountedPriceOf(product)];
  const [price, discountPrice] = variant ? [variant.price, variant.discountedPrice] : atFirst;
  const picture = variant && pictureOf(variant);
  const full = convertToNumberSafely(price);
  return {
    price: full,
    // What isn't reduced may come without a reduced price.
    discountPrice: convertToNumberSafely(discountPrice) || full,
    stock: convertToNumberSafely((variant ?? product).stockInUse),
    picture: picture || (urlImage ?? ''),
  };
}
