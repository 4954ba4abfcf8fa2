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
