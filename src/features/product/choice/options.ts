import { OptionType, type OptionReport } from '@/common-ui';
import { convertToNumberSafely } from '@/core';
import type { AttributeGroup } from '@/domain/products/product';

export type Option = { id: number; valueAttribute: string; priceByAttribute: number };

/** A group of options as it is shown. Of another type than these two, it has nothing to choose. */
export type OptionGroup = { id: number; name: string; type: number; options: Option[] };

/** What is chosen, by the group's id. */
export type Ticked = Readonly<Partial<Record<number, Option[]>>>;

export const groupsOf = (listAttribute: readonly AttributeGroup[] | null | undefined) =>
  (listAttribute ?? []).map(({ id, name, type, lstAttributeValue }): OptionGroup => ({
    id: convertToNumberSafely(id),
    name: name ?? '',
    type: convertToNumberSafely(type),
    options: (lstAttributeValue ?? []).map((option) => ({
      id: convertToNumberSafely(option.id),
      valueAttribute: String(option.valueAttribute ?? ''),
      priceByAttribute: convertToNumberSafely(option.priceByAttribute),
    })),
  }));

export const tick = (
  ticked: Ticked,
  { id, listOptionsSelected }: OptionReport<Option>,
): Ticked => ({
  ...ticked,
  [Number(id)]: listOptionsSelected,
});

/** Every group with what is chosen of it, as the server takes them: those of a single choice first. */
export const chosenOptions = (groups: OptionGroup[], ticked: Ticked) =>
  [OptionType.radio, OptionType.checkbox].flatMap((wanted) =>
    groups
      .filter(({ type }) => type === wanted)
      .map(({ id, name }) => ({ id, name, lstAttributeValue: ticked[id] ?? [] })),
  );
