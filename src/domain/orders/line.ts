import type { ImageSourcePropType } from 'react-native';

type Option = { readonly valueAttribute?: unknown; readonly value?: unknown };
type OptionGroup = {
  readonly lstAttributeValue?: readonly Option[] | null;
  readonly attributeValues?: readonly Option[] | null;
};

/** Something bought or about to be, as carts and orders tell it. */
export type Line = {
  readonly title?: string | null;
  readonly imagePreview?: string | null;
  readonly urlImage?: string | null;
  /** Of the application's own, where the line has no address. */
  readonly imageSource?: ImageSourcePropType;
  readonly productVariantAttributes?:
    readonly { readonly value?: { readonly value?: unknown } | null }[] | null;
  /** What was chosen: the groups of an order, or one text. */
  readonly listSelectedOption?: string | readonly OptionGroup[] | null;
  /** The same as a cart tells it. */
  readonly listAttribute?: readonly OptionGroup[] | null;
  /** Of one. */
  readonly discountPrice?: unknown;
  readonly priceWithoutDiscount?: unknown;
  readonly quantity?: unknown;
  readonly isGift?: boolean;
};

const isText = (value: unknown): value is string | number => !!value || value === 0;

/** "Blue, M" */
export const variantOf = ({ productVariantAttributes }: Line): string =>
  (productVariantAttributes ?? [])
    .map(({ value }) => value?.value)
    .filter(isText)
    .join(', ');

/** A text for each option that was chosen, with the place of its group. */
export function optionsOf(line: Line): { text: string; group?: number }[] {
  const { listSelectedOption, listAttribute } = line;
  if (typeof listSelectedOption === 'string')
    return listSelectedOption ? [{ text: listSelectedOption }] : [];
  return (listSelectedOption ?? listAttribute ?? []).flatMap((chosen, group) =>
    (chosen.attributeValues ?? chosen.lstAttributeValue ?? [])
      .map(({ value, valueAttribute }) => value ?? valueAttribute)
      .filter(isText)
      .map((text) => ({ text: String(text), group })),
  );
}
