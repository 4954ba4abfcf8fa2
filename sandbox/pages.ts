import type { Input } from './operations';

/** Pages are counted from 1. */
export function pageOf<Item>(items: Item[], { pageIndex, pageSize }: Input): Item[] {
  const size = Number(pageSize) || items.length;
  const start = (Math.max(Number(pageIndex) || 1, 1) - 1) * size;
  return items.slice(start, start + size);
}

/** A page that tells where it stands. */
export function listPage<Item>(items: Item[], input: Input) {
  const pageSize = Number(input.pageSize) || items.length;
  return {
    data: pageOf(items, input),
    total: items.length,
    pageIndex: Number(input.pageIndex) || 1,
    pageSize,
    totalPages: Math.ceil(items.length / (pageSize || 1)),
  };
}

/** The same, as other operations of the platform tell it. */
export function contentPage<Item>(items: Item[], input: Input) {
  const { data, total, pageIndex, pageSize, totalPages } = listPage(items, input);
  return {
    content: data,
    totalElements: total,
    totalPages,
    size: pageSize,
    number: pageIndex,
    numberOfElements: data.length,
    first: pageIndex === 1,
    last: pageIndex >= totalPages,
    empty: !data.length,
  };
}

export const holds = (text: string, keyword: unknown) =>
  text.toLowerCase().includes(String(keyword ?? '').toLowerCase());
