import { cloneElement, isValidElement, type ReactNode } from 'react';
import isDeepEqual from 'fast-deep-equal';

export const last = <Item>(list: readonly Item[]): Item | undefined => list[list.length - 1];

export const first = <Item>(list: readonly Item[]): Item | undefined => list[0] || undefined;

/** The elements with a copy of the separator between each two, all with keys of their own. */
export const insertBetweenElement = (
  list: readonly ReactNode[],
  separator: ReactNode,
): ReactNode[] =>
  list.flatMap((element, index) => {
    const own = withKey(element, index);
    return index < list.length - 1 ? [own, withKey(separator, index + 1 + list.length)] : [own];
  });

const withKey = (node: ReactNode, key: number) =>
  isValidElement(node) ? cloneElement(node, { key }) : node;

/** The values without the given one, or with it where it was missing. */
export const toggled = <Value>(values: readonly Value[], value: Value): Value[] =>
  values.includes(value) ? values.filter((other) => other !== value) : [...values, value];

export const ArrayUtils = {
  /** [0, 1, …, length − 1] */
  fillIndex: (length: number): number[] => Array.from({ length }, (_, index) => index),
};

type PageAsked = { pageIndex: number; pageSize: number };

export const ArrayPaginationUtils = {
  /** A page that came full may have another one behind it. */
  canLoadMoreWhenTotalItemsUnknown: (page: { sectionItemsCount: number; pageSize: number }) =>
    page.sectionItemsCount >= page.pageSize,
  /** One page, counted from 1, of what is there as a whole. */
  filterItems: <Item>(items: readonly Item[] | null | undefined, asked: PageAsked): Item[] =>
    Array.isArray(items)
      ? items.slice((asked.pageIndex - 1) * asked.pageSize, asked.pageIndex * asked.pageSize)
      : [],
};

/** All that a record says. Some tell the platform's clock too, which makes no other record of one. */
export const recordText = (record: unknown): string | undefined =>
  JSON.stringify(typeof record === 'object' ? { ...record, timeServer: undefined } : record);

/** What is told again as it was stays the same object: nobody has to draw it, or save it, anew. */
export const renewed = <Value>(known: Value, told: Value) =>
  isDeepEqual(known, told) ? known : told;

/** Whether both lists hold the same values, in whatever order. */
export function isArrayEqual(a: readonly unknown[], b: readonly unknown[]): boolean {
  const [sortedA, sortedB] = [[...a].sort(), [...b].sort()];
  return a.length === b.length && sortedA.every((value, index) => value === sortedB[index]);
}
