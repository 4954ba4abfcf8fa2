import isDeepEqual from 'fast-deep-equal';

/** The items of a group stand together, wherever they came. Groups follow in the order of their first. */
export function inGroups<Item>(items: readonly Item[], groupOf: (item: Item) => string) {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const group = groupOf(item);
    const others = groups.get(group);
    if (others) others.push(item);
    else groups.set(group, [item]);
  }
  return [...groups.values()].flat();
}

/**
 * Each item once. What is new to the server moves the others on: the last of a page then comes with the
 * next one, too.
 */
export function withoutRepeats<Item>(
  items: readonly Item[],
  keyOf: (item: Item, index: number) => string,
) {
  const known = new Map<string, Item>();
  return items.filter((item, index) => {
    const key = keyOf(item, index);
    const isRepeated = known.has(key) && isDeepEqual(known.get(key), item);
    known.set(key, item);
    return !isRepeated;
  });
}
