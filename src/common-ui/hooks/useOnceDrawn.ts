import { useCallback, useLayoutEffect, useReducer, useRef } from 'react';
import { useLatest } from './useLatest';

/**
 * Runs a step as soon as all that happened before it has been drawn. A busy phone hands over the last key, or a
 * choice, and what follows on it, such as the return key or a press elsewhere, at once: the step wouldn't know
 * of it yet.
 */
export function useOnceDrawn(run: () => unknown): () => void {
  const newest = useLatest(run);
  const isDue = useRef(false);
  const [, draw] = useReducer((count: number) => count + 1, 0);
  const runDue = useCallback(() => {
    if (!isDue.current) return;
    isDue.current = false;
    newest();
  }, [newest]);
  useLayoutEffect(runDue);
  // What goes in the same moment isn't drawn any more.
  useLayoutEffect(() => runDue, [runDue]);
  return useCallback(() => {
    isDue.current = true;
    draw();
  }, []);
}
