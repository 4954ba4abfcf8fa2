/** Runs it once the program has a moment to spare. Some browsers can't tell when that is. */
export function whenIdle(run: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(run, 50);
    return () => clearTimeout(timer);
  }
  const task = requestIdleCallback(run);
  return () => cancelIdleCallback(task);
}
