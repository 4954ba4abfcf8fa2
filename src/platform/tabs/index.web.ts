/**
 * Takes a step while no other tab takes the one of the same name. A tab that was duplicated remembers what
 * the first one does, and would do all of it too.
 */
export async function inOneTab<Result>(name: string, step: () => Promise<Result>): Promise<Result> {
  const locks = (globalThis.navigator as { locks?: LockManager } | undefined)?.locks;
  return locks ? locks.request(name, step) : step();
}
