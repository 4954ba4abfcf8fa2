/**
 * Servers give several rows the same id, or an empty one. With a key of its own each is drawn: that id, and how
 * many before it have it.
 */
export function ownKeys<Item>(
  items: ArrayLike<Item> | null | undefined,
  keyOf: (item: Item, index: number) => string,
) {
  const times = new Map<string, number>();
  const keys = Array.from(items ?? [], (item, index) => {
    const key = keyOf(item, index);
    const before = times.get(key) ?? 0;
    times.set(key, before + 1);
    return `${key} ${before}`;
  });
  return (_item: Item, index: number) => keys[index] ?? String(index);
}
