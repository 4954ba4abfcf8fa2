/**
 * What belongs to a member, or to the whole world, in one feature. It is made when it is first asked for,
 * and goes with its owner: `const cartOf = kept((member: Member) => ({ quantity: 2 }))`.
 */
export function kept<Owner extends object, Thing>(make: (owner: Owner) => Thing) {
  const things = new WeakMap<Owner, Thing>();
  return (owner: Owner): Thing => {
    if (!things.has(owner)) things.set(owner, make(owner));
    return things.get(owner)!;
  };
}
