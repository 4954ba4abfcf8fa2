import type { Input } from './operations';

/** However many are asked for. */
const mostInPage = 20;

const sizeOf = (items: unknown[], { pageSize }: Input, most: number) =>
  Math.min(Number(pageSize), most) || items.length;

/** Pages are counted from 1. */
export function pageOf<Item>(items: Item[], input: Input, most = mostInPage): Item[] {
  const size = sizeOf(items, input, most);
  const start = (Math.max(Number(input.pageIndex) || 1, 1) - 1) * size;
  return items.slice(start, start + size);
}

/** A page that tells where it stands. */
export function listPage<Item>(items: Item[], input: Input, most = mostInPage) {
  const pageSize = sizeOf(items, input, most);
  return {
    data: pageOf(items, input, most),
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
