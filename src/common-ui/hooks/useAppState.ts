import { useEffect, useState } from 'react';
import { appLifecycle, type AppState } from '@/platform/app-lifecycle';
import { useLatest } from './useLatest';

/** Hears of every change between the front and the back, with the state before it. */
export function useAppStateChange(onChange: (next: AppState, before?: AppState) => void) {
  const change = useLatest(onChange);
  useEffect(() => {
    let before = appLifecycle.current();
    return appLifecycle.subscribe((next) => {
      change(next, before);
      before = next;
    });
  }, [change]);
}

type Handler = (() => unknown) | null;

/** Takes a handler for the application's return to the front, and one for its leaving it. */
export function useAppState() {
  const [handlers] = useState(() => {
    const held: { resumed?: Handler; suspended?: Handler } = {};
    return {
      held,
      setAppResumedHandler: (handler?: Handler) => void (held.resumed = handler),
      setAppSuspendedHandler: (handler?: Handler) => void (held.suspended = handler),
    };
  });
  useAppStateChange((next, before) => {
    if (next === 'active') handlers.held.resumed?.();
    else if (before === 'active') handlers.held.suspended?.();
  });
  const { setAppResumedHandler, setAppSuspendedHandler } = handlers;
  return { setAppResumedHandler, setAppSuspendedHandler };
}
